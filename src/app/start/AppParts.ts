/** What the start asks of the features, in its own order. What a device has no use for is missing. */
export interface AppParts {
  /** Takes over the session of the earlier app. */
  restoreEarlierSession?(): Promise<void>
  /** What of that could wait until the first screen. */
  finishEarlierSession(): Promise<void>
  startInAppMessaging?(): Promise<void>
  scheduleWebCacheCleanup?(): Promise<void>
  /** Listens for links that open the app; resolves when the first has been read. */
  startDeepLinks?(): Promise<void>
  /** What links need is there: the one that started the app is opened. */
  openWaitingLink?(): Promise<void>
  /** Android has made another window for the running app: a link may have asked for it. */
  openLinkOfNewWindow?(): Promise<void>
  /** A link or a notification is opening its own screen: nothing else may move the reader. */
  isOpeningLink(caller: string): boolean
  /** Outside services that start behind the splash, by the name that their log lines carry. */
  outsideServices?: Readonly<Record<string, () => Promise<unknown>>>
  /** True when this version may not go on. */
  isBlockedByUpdate?(): Promise<boolean>
}
