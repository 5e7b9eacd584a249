/** The links with which other apps open this one. Browsers open the address itself: there none ever comes this way. */
export interface OpeningLinks {
  /** The link that started the app, or for which the phone has made the running app another window. */
  ofWindow(): Promise<string | undefined>
  /** Those that arrive later; ends with the returned function. */
  listen(onLink: (link: string) => void): () => void
}
