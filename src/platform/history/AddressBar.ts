/** What the address bar of a browser does for the router. Phones have none: there it keeps nothing. */
export interface AddressBar {
  /** The address with which the app was opened. */
  readonly openedAt: string
  /** What was kept beside the current address before a reload. */
  restore(): unknown
  push(location: string, kept: unknown): void
  replace(location: string, kept: unknown): void
  /** Goes back by one address or more. Nobody is told: the caller knows where that leads, and says so. */
  back(location: string, kept: unknown, by?: number): void
  /** The reader used the back or forward button, or typed an address of the app. */
  listen(listener: (location: string, kept: unknown) => void): () => void
  /**
   * Something lies over the page, such as a sheet: the browser's next step back takes that away and the page stays.
   * The returned function says that it is gone.
   */
  cover(onBack: () => void): () => void
}
