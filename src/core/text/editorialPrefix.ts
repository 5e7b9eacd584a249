/** The paper's leading articles carry their kind in the title: "Editorial: …". */
export function stripEditorialPrefix(title: string): string {
  return title.replace(/^\s*editorial:/i, '').trim()
}
