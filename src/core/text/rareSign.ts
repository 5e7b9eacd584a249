/** The signs that HTML names and feeds seldom use. Browsers know them all. */
export function rareSign(name: string): string | undefined {
  const field = globalThis.document?.createElement('textarea')
  if (!field) return undefined
  field.innerHTML = `&${name};`
  return field.value
}
