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
    // At some addresses whoever isn't navigating gets a page of the newspaper's site, which has no app in it.
    const response = await fetch('/home', { cache: 'no-cache' })
    const page = response.ok ? await response.text() : ''
    if (!first || !/\/index-\w+\.js/.test(page) || page.includes(new URL(first).pathname)) return false
  } catch {
    return false
  }
  location.reload()
  return true
}
