import type { Recording } from '@/platform/audio/AudioOutput'

/** By which way a listener has come to a recording. What campaigns don't ask about has none, such as a podcast's card. */
export type Entrance =
  | 'home_footer'
  | 'home_footer_inline'
  | 'home_columnist'
  | 'home_editorial'
  | 'section'
  | 'three_minutes'
  | 'car'

/** One entry of the queue: a recording, and by what its screens and the car know it. */
export interface Track extends Recording {
  /** The article that is read aloud; 0 or missing for everything else. */
  readonly newsId?: number
  readonly source?: 'home' | 'threeMin' | 'playlist'
  readonly section?: string
  readonly entrance?: Entrance
  /** The reader has begun it on the article's own page. */
  readonly isFromDetail?: boolean
  /** In the bulletin, of which not everything is read aloud: so it may differ from that in the queue. */
  readonly place?: number
  /** Its picture is its writer's portrait, too small for a whole screen. */
  readonly hasPortrait?: boolean
  /** Who wrote it. */
  readonly byline?: string
  /** The article's own address, for the playlist. */
  readonly articleUrl?: string
  /** The whole article, where the recording is only its summary. */
  readonly fullAudioUrl?: string
  /** Heard in its place where this recording can't be had. */
  readonly otherwise?: string
}

/** What stands where an article has no title. */
export const untitled = 'Audio Kovarelo'

/** Lists and pages may know the recording of an article by different addresses. */
export function isSameRecording(one: Track, other: Track): boolean {
  return (
    one.url === other.url || (one.newsId === other.newsId && isWholeArticle(one) && isWholeArticle(other))
  )
}

/** Neither its summary nor what the bulletin says of it. */
const isWholeArticle = ({ newsId, url, fullAudioUrl }: Track) => Boolean(newsId) && url === fullAudioUrl
