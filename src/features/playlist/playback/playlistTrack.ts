import { type Track, untitled } from '@/features/audio/player/Track'
import type { SavedAudio } from '../data/SavedAudio'

/** Where the recordings of an article are. */
export interface Recordings {
  articleUrlOf(id: number): string
  summaryUrlOf(id: number): string
  /** The newspaper begins to record what it is asked for. */
  prepare(url: string): void
}

export function playlistTrack(audio: SavedAudio, recordings: Recordings, isSummary: boolean): Track {
  const { id, title, thumbnail, url } = audio
  const fullAudioUrl = recordings.articleUrlOf(id)
  return {
    url: isSummary ? recordings.summaryUrlOf(id) : fullAudioUrl,
    title: title || untitled,
    album: 'Lista de Reproducción',
    image: thumbnail || undefined,
    newsId: id,
    source: 'playlist',
    section: 'Playlist',
    articleUrl: url,
    fullAudioUrl,
  }
}
