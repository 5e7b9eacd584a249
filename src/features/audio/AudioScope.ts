import type { SystemUiController } from '@/ui/layout/SystemUiController'
import { serviceScope } from '@/ui/serviceScope'
import type { AudioEvents } from './AudioEvents'
import type { GlobalAudioService } from './player/GlobalAudioService'
import type { Track } from './player/Track'
import type { SummaryService } from './summary/SummaryService'

/** The reader's list of articles to hear, as far as a player needs it. Observable. */
export interface PlaylistShelf {
  /** Brings it up to date, quietly. */
  refresh(): void
  contains(newsId: number): boolean
  /** Asks whoever isn't signed in to do so first. Gives what to tell a reader whose audio was not saved. */
  add(track: Track): Promise<'added' | 'notSignedIn' | { failure: string }>
  open(): void
}

export interface AudioServices {
  player: GlobalAudioService
  events: AudioEvents
  summary: SummaryService
  playlist: PlaylistShelf
  screen: Pick<SystemUiController, 'holdUpright'>
}

export const [AudioScope, useAudio] = serviceScope<AudioServices>('Audio')
