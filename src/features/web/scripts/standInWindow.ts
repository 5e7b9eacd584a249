/** Stands for a window that a page has opened empty: `lead` gets the address that the page gives it later. */
export function standInWindow(lead: (address: string) => void): Window {
  const go = (address: unknown) => lead(`${address}`)
  const place = {
    assign: go,
    replace: go,
    get href() {
      return 'about:blank'
    },
    set href(address: string) {
      go(address)
    },
  }
  const standIn = {
    closed: false,
    opener: null,
    // Pages write "one moment" into it.
    document: document.implementation.createHTMLDocument(),
    focus() {},
    blur() {},
    postMessage() {},
    close() {
      standIn.closed = true
    },
    get location() {
      return place
    },
    set location(address: unknown) {
      go(address)
    },
  }
  return standIn as unknown as Window
}
