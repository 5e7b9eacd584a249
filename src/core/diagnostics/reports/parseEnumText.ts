/**
 * The member whose wire text or member name the value holds, in any mix of cases: "breadcrumb_only"
 * and "BreadcrumbOnly" are the same member.
 */
export function parseEnumText<T extends string>(
  value: unknown,
  members: Readonly<Record<string, T>>,
): T | undefined {
  if (value === undefined || value === null) return undefined
  const text = String(value).trim().toLowerCase()
  return Object.entries(members).find(
    ([name, wireText]) => wireText.toLowerCase() === text || name.toLowerCase() === text,
  )?.[1]
}
