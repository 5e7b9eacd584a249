type Given = Readonly<Record<string, string>>

/** The phone's own side of the service that counts what is read on the newspaper's pages. */
export interface MarfeelChannel {
  initialize(given: Given): Promise<unknown>
  trackUrl(given: Given): Promise<unknown>
  trackLandingUrl(given: Given): Promise<unknown>
  setUserType(given: Given): Promise<unknown>
  setSiteUserId(given: Given): Promise<unknown>
}
