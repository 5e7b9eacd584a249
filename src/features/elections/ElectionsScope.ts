import type { PositionQuestionNeeds } from '@/core/position/PositionQuestion'
import { serviceScope } from '@/ui/serviceScope'
import type { ElectionsSettings } from './ElectionsSettings'
import type { FollowedResults } from './store/FollowedResults'

/** What the screens of the elections, and their pieces on the pages of others, get from the app. */
export interface ElectionsServices {
  /** The same results for the front page, articles and the map. Keep what this gives for as long as the place is there. */
  followResults(): FollowedResults
  settings: ElectionsSettings
  /** Follows a link by the app's rules: to a page inside the app or another app. */
  openLink(address: string): void
  /** All of the paper's coverage. */
  openSection(): void
  /** The map of the departments; nothing while this build has none. */
  openMap?: () => void
  logEvent(name: string, parameters: Record<string, string>): void
  logScreenView(name: string, screenClass: string): void
  /** For asking the reader where they are. */
  position: PositionQuestionNeeds
}

export const [ElectionsScope, useElections] = serviceScope<ElectionsServices>('Elections')
