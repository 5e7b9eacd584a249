/** What `public/index.html` tells the page that has opened its window, when the sign-in has come back there. */
const signInBack = 'kovarelo-sign-in'
/** Where it finds the pages that the reader came from, if that page is gone. */
const originKey = 'kovarelo.sign-in'

/**
 * The same in a window of the browser, which comes back to an address of our own. Where only one window can be had, the
 * sign-in takes the place of the app, which goes on with it at its next start.
 */
export function openAuthBrowser(page: string, _redirectUri: string): Promise<string | undefined> {
  const place = `popup,width=480,height=720,left=${screenX + 80},top=${screenY + 40}`
  try {
    // In the browser's history the sign-in's own pages will lie behind them.
    sessionStorage.setItem(originKey, JSON.stringify({ ...history.state, behind: [] }))
  } catch {
    // Then the reader goes on from the front page.
  }
  const popup = open(page, 'kovarelo-sign-in', place)
  if (!popup) location.assign(page)
  return new Promise((resolve) => {
    const over = new AbortController()
    const end = (address?: string) => {
      over.abort()
      clearInterval(timer)
      resolve(address)
    }
    const timer = setInterval(() => popup?.closed && end(), 200)
    // The reader has changed their mind and comes back to a page that was kept.
    addEventListener('pageshow', ({ persisted }) => persisted && end(), over)
    const onBack = (event: Event) => {
      event.preventDefault()
      popup?.close()
      end((event as CustomEvent<string>).detail)
    }
    addEventListener(signInBack, onBack, over)
  })
}
