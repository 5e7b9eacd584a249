/** What a store says of a newer version of the app. */
export interface AppUpdateInfo {
  /** One store says whether there is a newer version, the other only which one it has. */
  readonly updateAvailable?: boolean
  readonly storeVersion?: string
  /** The store can replace the app while it runs: one question, then a new start. */
  readonly immediateUpdateAllowed: boolean
}

export interface AppUpdates {
  /** Nothing where the store says nothing. Rejects where it can't be asked. */
  checkForUpdate(appId: string): Promise<AppUpdateInfo | undefined>
  /** True when the update is under way. */
  startImmediateUpdate(): Promise<boolean>
  /** Nothing on systems that let no app close itself. */
  readonly closeApp?: () => void
}
