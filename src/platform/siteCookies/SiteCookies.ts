export interface SiteCookie {
  name: string
  value: string
  /** The host itself when it is left out. */
  domain?: string
  /** Scripts of the page can't read it. */
  isHidden?: boolean
  /** Until the app ends when it is left out. */
  expires?: Date
}

/** The cookies that pages inside the app send and see. Every operation resolves; what can't be done is left undone. */
export interface SiteCookies {
  /** The pages share their store with the app itself, as in browsers: what they keep is not the app's to clear. */
  readonly isShared: boolean
  read(address: string): Promise<readonly Pick<SiteCookie, 'name' | 'value'>[]>
  set(address: string, cookie: SiteCookie): Promise<void>
  remove(address: string, name: string): Promise<void>
  /**
   * With them goes what pages have kept in files, and in their own storage unless that may stay. False when something is
   * left.
   */
  removeAll(options?: { keepsStorage?: boolean }): Promise<boolean>
}
