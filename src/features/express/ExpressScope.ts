import { serviceScope } from '@/ui/serviceScope'
import type { ExpressNewsItem } from './data/ExpressNewsItem'
import type { ExpressNewsProvider } from './store/ExpressNewsProvider'

/** What the bulletin needs of the rest of the app. What a build doesn't have, its pages don't offer. */
export interface ExpressServices {
  express: ExpressNewsProvider
  listen?: {
    /** Some kinds of news are never read aloud. */
    isAllowed(item: ExpressNewsItem): boolean
    isAvailable(item: ExpressNewsItem): Promise<boolean>
    /** The whole bulletin, from this item on. */
    openAudio(item: ExpressNewsItem): void
    /** The item that was heard last. */
    heardId(): number | undefined
  }
  openSummary(item: ExpressNewsItem, position: number): void
  /** Observable. */
  saved?: {
    isSaved(id: number): boolean
    toggle(item: ExpressNewsItem): void
  }
  /** `isInHome` when the bulletin is a page of the home. */
  openArticle(item: ExpressNewsItem, position: number, isInHome: boolean): void
  /** Tells the analytics what was opened, seen and shared. */
  events: {
    opened(): void
    viewed(item: ExpressNewsItem): void
    shared(item: ExpressNewsItem): void
  }
}

export const [ExpressScope, useExpress] = serviceScope<ExpressServices>('Express')
