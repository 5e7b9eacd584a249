/**
 * The parts of the start that belong to features which this build does not have yet. The start calls them in
 * its order all the same; a feature that arrives puts its own in place of the empty one.
 */
export interface AppParts {
  /** Takes over the session of the earlier app. */
  restoreEarlierSession(): Promise<void>
  /** What of that could wait until the first screen. */
  finishEarlierSession(): Promise<void>
  startBackgroundAudio(): Promise<void>
  startInAppMessaging(): Promise<void>
  scheduleWebCacheCleanup(): Promise<void>
  /** Listens for links that open the app; resolves when the first has been read. */
  startDeepLinks(): Promise<void>
  /** What links need is there: the one that started the app is opened. */
  openWaitingLink(): Promise<void>
  /** Android has made another window for the running app: a link may have asked for it. */
  openLinkOfNewWindow(): Promise<void>
  /** A link or a notification is opening its own screen: nothing else may move the reader. */
  isOpeningLink(caller: string): boolean
  askForTracking(): Promise<boolean>
  /** Outside services that start behind the splash, by the name that their log lines carry. */
  outsideServices: Readonly<Record<string, () => Promise<unknown>>>
  /** True when this version may not go on. */
  isBlockedByUpdate(): Promise<boolean>
}

const nothing = async () => {}

export const partsToCome: AppParts = {
  restoreEarlierSession: nothing,
  finishEarlierSession: nothing,
  startBackgroundAudio: nothing,
  startInAppMessaging: nothing,
  scheduleWebCacheCleanup: nothing,
  startDeepLinks: nothing,
  openWaitingLink: nothing,
  openLinkOfNewWindow: nothing,
  isOpeningLink: () => false,
  askForTracking: async () => false,
  outsideServices: {
    OneSignal: nothing,
  },
  isBlockedByUpdate: async () => false,
}
