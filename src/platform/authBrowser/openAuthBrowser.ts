/** The same in a window of the browser, which comes back to an address of our own. */
export function openAuthBrowser(page: string, redirectUri: string): Promise<string | undefined> {
  const place = `popup,width=480,height=720,left=${screenX + 80},top=${screenY + 40}`
  const popup = open(page, 'kovarelo-sign-in', place)
  if (!popup) return Promise.reject(new Error('The browser allows no window'))
  return new Promise((resolve) => {
    const timer = setInterval(() => {
      const address = addressOf(popup)
      const isBack = address?.startsWith(redirectUri)
      if (!isBack && !popup.closed) return
      clearInterval(timer)
      popup.close()
      resolve(isBack ? address : undefined)
    }, 200)
  })
}

/** While the window shows a foreign page, its address is none of our business. */
function addressOf(popup: Window): string | undefined {
  try {
    return popup.location.href
  } catch {
    return undefined
  }
}
