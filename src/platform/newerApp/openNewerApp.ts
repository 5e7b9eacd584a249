/**
 * A page that stays open for days asks for code that the newspaper has replaced since. Then it begins anew at the same
 * address, and this is true.
 */
export async function openNewerApp(): Promise<boolean> {
  const running = [...document.scripts].map(({ src }) => src && new URL(src).pathname).filter(Boolean)
  try {
    const response = await fetch(location.href, { cache: 'no-cache' })
    const page = response.ok ? await response.text() : ''
    // Of the scripts that run, the page names the first ones; none of them is in a newer one.
    if (!page.includes('<script') || running.some((script) => page.includes(script))) return false
  } catch {
    return false
  }
  location.reload()
  return true
}
