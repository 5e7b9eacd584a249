/** Plays visits back, without what readers type. False when it refuses. */
export interface ClaritySdk {
  start(projectId: string): void
  setCurrentScreenName(name: string): Promise<boolean>
  setCustomTag(name: string, value: string): Promise<boolean>
}
