/** What browsers and phones do differently with web pages inside the app. */
export const thisDevice = {
  /**
   * Each page that a reader follows a link to is a page of the app, with its own address: so the browser's own buttons, a
   * reload and a copied address find it, and the page before stays as it was left.
   */
  eachPageIsOwn: true,
  /** Files that can't be shown are saved without the app's doing. */
  savesFiles: true,
  /** Nobody hears of the links in a page of another origin. */
  seesAllLinks: false,
  /** A page that never came has left the one before as it was, and no step behind it. */
  keepsPageUnderFailure: false,
  /** Its own bars lie over what reaches the edges of the window. */
  coversEdges: false,
  /** What the page with the results of the congress takes its browser for, where that needs help. */
  nameOnResults: undefined,
}
