import { seconds } from '@/core/time/durations'
import type { CarSystem } from '@/platform/car/Car'
import type { CarItem, CarList } from './CarItem'

/** Where the two makers' cars differ. All that isn't here is the same for both. */
export interface CarProfile {
  /** By which name it asks for the lists. */
  readonly newsMethod: string
  readonly names: Record<CarList, string>
  /** For so long a car without any list waits for them. */
  readonly patience: number
  /** What a car shows without a network. */
  readonly kept: readonly CarList[]
  /** How many seconds are heard before the car is told the place anew. */
  readonly placeInterval: number
  audioUrlOf(item: CarItem, prefersSummary: boolean): string
  /** How it learns that the playlist waits for its reader. */
  tellLock(isLocked: boolean): [method: string, details: object]
}

const signInMessage = 'Ingresa en la app y guarda las noticias que quieres escuchar'

export const carProfiles: Record<CarSystem, CarProfile> = {
  android_auto: {
    newsMethod: 'getNewsForAndroidAuto',
    names: { home: 'home', threeMin: 'audios-3-min', playlist: 'playlist' },
    patience: 8 * seconds,
    kept: ['threeMin', 'playlist'],
    placeInterval: 1,
    audioUrlOf: ({ summaryUrl, fullAudioUrl, url }, prefersSummary) =>
      (prefersSummary && summaryUrl) || fullAudioUrl || summaryUrl || url,
    tellLock: (required) => ['setPlaylistLoginRequired', { required }],
  },
  carplay: {
    newsMethod: 'getNewsForCarPlay',
    names: { home: 'home', threeMin: 'threeMin', playlist: 'playlist' },
    patience: 3 * seconds,
    kept: ['home', 'threeMin', 'playlist'],
    placeInterval: 15,
    audioUrlOf: ({ summaryUrl, fullAudioUrl }, prefersSummary) =>
      (prefersSummary && summaryUrl) || fullAudioUrl,
    tellLock(locked) {
      const open = { locked: false, message: '' }
      const playlist = { locked, message: locked ? signInMessage : '' }
      return ['setSourceAccessStates', { states: { home: open, threeMin: open, playlist } }]
    },
  },
}
