/**
 * A page that stays open for days asks for code that the newspaper has replaced since. Then it begins anew at the same
 * address, and this is true.
 */
export async function openNewerApp(): Promise<boolean> {
  // Other scripts may be the same in both.
  const first = [...document.scripts]
    .map(({ src }) => src)
    .find((address) => /\/index-\w+\.js$/.test(address))
  try {
    const response = await fetch(location.href, { cache: 'no-cache' })
    const page = response.ok ? await response.text() : ''
    if (!first || !page.includes('<script') || page.includes(new URL(first).pathname)) return false
  } catch {
    return false
  }
  location.reload()
  return true
}
