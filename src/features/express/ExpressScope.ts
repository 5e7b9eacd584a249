import { serviceScope } from '@/ui/serviceScope'
import type { ExpressNewsItem } from './data/ExpressNewsItem'
import type { ExpressEvents } from './ExpressEvents'
import type { ExpressNewsProvider } from './store/ExpressNewsProvider'

/** What the bulletin needs of the rest of the app. */
export interface ExpressServices {
  express: ExpressNewsProvider
  listen: {
    /** Some kinds of news are never read aloud. */
    isAllowed(item: ExpressNewsItem): boolean
    /** Tells whether its recording exists, as soon as anybody can say so. Called off with the returned function. */
    whenKnown(item: ExpressNewsItem, tell: (isAvailable: boolean) => void): () => void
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
  events: Pick<ExpressEvents, 'opened' | 'viewed' | 'shared'>
}

export const [ExpressScope, useExpress] = serviceScope<ExpressServices>('Express')
