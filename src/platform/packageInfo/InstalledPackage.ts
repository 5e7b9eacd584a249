/** What the installed app says about itself; a part that the device doesn't tell is absent. */
export interface InstalledPackage {
  readonly applicationId?: string
  readonly version?: string
  readonly buildNumber?: string
  readonly releaseChannel?: string
}
