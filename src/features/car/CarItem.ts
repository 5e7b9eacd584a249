import type { Track } from '@/features/audio/player/Track'
import { lockScreenPicture } from '@/platform/audio/lockScreenPicture'
import { secured } from '@/platform/requests/secured'

/** What a car offers to be heard, in this order. */
export const carLists = ['home', 'threeMin', 'playlist'] as const
export type CarList = (typeof carLists)[number]

/** One entry: the player's own, with the summary that may be heard in its place. */
export interface CarItem extends Track {
  readonly newsId: number
  readonly fullAudioUrl: string
  /** Empty without one. */
  readonly summaryUrl: string
}

/** Cars load it by themselves, and show it small. */
export const pictureOf = ({ image }: Pick<Track, 'image'>): string =>
  image ? secured(lockScreenPicture(image)) : ''
