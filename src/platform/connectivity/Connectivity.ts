/** What the device knows about its own network; whether that leads anywhere, only a request can tell. */
export interface Connectivity {
  /** False only when the device is sure that it has no network at all. */
  hasNetwork(): Promise<boolean>
  /** Ends with the returned function. */
  subscribe(listener: (hasNetwork: boolean) => void): () => void
  /** A page in a browser may ask its own servers only. */
  readonly mayAskForeignHosts: boolean
}
