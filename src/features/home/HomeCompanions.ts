import type { Board } from '@/features/boards/model/Board'

/** What other parts of the app do when the front page is used. */
export interface HomeCompanions {
  /** Tells the audience services that the front page was opened. */
  trackAudience(title: string, url: string): Promise<void>
  trackHomeAddress(): Promise<void>
  /** Renews a reader's session, so that it never ends while they come now and then. */
  refreshSession(): Promise<unknown>
  /** For a signed-in reader, behind the front page. */
  loadPersonalisedNews(): Promise<void>
  /** Fetches a section's news before its page asks for them. */
  warmUpSection(alias: string): void
  /** Makes the pages ready that editors embedded in the front page. */
  preloadPages(boards: readonly Board[]): void
  /** Hands the front page to the screen of the car. */
  syncVehicle(boards: readonly Board[], options: { force: boolean }): Promise<void>
}

/** A build without them. */
export const noCompanions: HomeCompanions = {
  trackAudience: async () => {},
  trackHomeAddress: async () => {},
  refreshSession: async () => {},
  loadPersonalisedNews: async () => {},
  warmUpSection() {},
  preloadPages() {},
  syncVehicle: async () => {},
}
