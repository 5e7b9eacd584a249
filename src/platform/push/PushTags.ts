/** What the push service may choose readers by: short texts by name. */
export interface PushTags {
  /** Notifications can reach this device, and the reader wants them. */
  isSubscribed(): Promise<boolean>
  add(tags: Readonly<Record<string, string>>): Promise<void>
  remove(names: readonly string[]): Promise<void>
  read(): Promise<Record<string, string>>
}
