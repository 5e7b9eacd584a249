/** Plays visits back, without what readers type. False when it refuses. */
export interface ClaritySdk {
  /** Done once a visit has begun: what is said before that is lost. `onVisit` hears of this one and of all later ones. */
  start(projectId: string, onVisit: () => void): Promise<void>
  /** What was said of the reader ends with the visit. Done once the next one has begun. */
  startNewSession(): Promise<void>
  setCurrentScreenName(name: string): Promise<boolean>
  setCustomTag(name: string, value: string): Promise<boolean>
}
