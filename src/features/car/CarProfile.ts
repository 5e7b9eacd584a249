import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { minutes, seconds } from '@/core/time/durations'
import type { CarSystem } from '@/platform/car/Car'
import type { CarItem, CarList } from './CarItem'

type Config = Pick<RemoteConfigService, 'getClampedInt'>

export interface SnapshotContext {
  /** Changes with whoever reads. */
  readonly ownerFingerprint: string
  readonly savedAtMillis: number
}

/** Where the two makers' cars differ. All that isn't here is the same for both. */
export interface CarProfile {
  /** By which name it asks for the lists. */
  readonly newsMethod: string
  readonly names: Record<CarList, string>
  /** For so long a car that lacks one of these lists waits for it. */
  readonly patience: number
  readonly awaited: readonly CarList[]
  /** How many entries it shows without a network. */
  readonly kept: Partial<Record<CarList, number>>
  /** For how long a list is new enough. */
  lifetimeOf(list: CarList, isInUse: boolean, config: Config): number
  /** While a driver is there, newer lists come by themselves. */
  readonly renewsAfter?: number
  /** How many seconds are heard before the car is told the place anew. */
  readonly placeInterval: number
  /** Between two recordings it rings, so that a driver who doesn't look knows of the next one. */
  readonly ringsBetween: boolean
  audioUrlOf(item: CarItem, prefersSummary: boolean): string
  /** By which name it hears that a recording goes on or pauses. */
  readonly stateMethod?: string
  /** How it learns whose lists these are, and that the playlist waits for its reader. */
  tellAccess(isLocked: boolean, context: SnapshotContext): [method: string, details: object][]
}

const signInMessage = 'Inicia sesión en la app y guarda las noticias que quieres escuchar'

/** How the newspaper's settings call each list, and within which minutes it may set its lifetime for a car at rest. */
const settings = {
  home: ['home', 5, 60],
  threeMin: ['three_min', 60, 1440],
  playlist: ['playlist', 60, 1440],
} as const

export const carProfiles: Record<CarSystem, CarProfile> = {
  android_auto: {
    newsMethod: 'getNewsForAndroidAuto',
    names: { home: 'home', threeMin: 'audios-3-min', playlist: 'playlist' },
    patience: 8 * seconds,
    awaited: ['threeMin'],
    kept: { threeMin: 40, playlist: 80 },
    lifetimeOf(list, isInUse, config) {
      const [name, lowest, highest] = settings[list]
      const length = isInUse
        ? config.getClampedInt(`vehicle_android_auto_active_ttl_${name}_minutes`, 5, 60)
        : config.getClampedInt(`vehicle_android_auto_inactive_ttl_${name}_minutes`, lowest, highest)
      return length * minutes
    },
    placeInterval: 1,
    ringsBetween: true,
    audioUrlOf: ({ summaryUrl, fullAudioUrl, url }, prefersSummary) =>
      (prefersSummary && summaryUrl) || fullAudioUrl || summaryUrl || url,
    stateMethod: 'updatePlaybackState',
    tellAccess: (required, context) => [
      ['setVehicleSnapshotContext', context],
      ['setPlaylistLoginRequired', { required }],
    ],
  },
  carplay: {
    newsMethod: 'getNewsForCarPlay',
    names: { home: 'home', threeMin: 'threeMin', playlist: 'playlist' },
    patience: 3 * seconds,
    awaited: ['home', 'threeMin'],
    kept: { home: 40, threeMin: 40, playlist: 80 },
    lifetimeOf: () => 5 * minutes,
    renewsAfter: 5 * minutes,
    placeInterval: 15,
    ringsBetween: false,
    audioUrlOf: ({ summaryUrl, fullAudioUrl }, prefersSummary) =>
      (prefersSummary && summaryUrl) || fullAudioUrl,
    tellAccess(locked) {
      const open = { locked: false, message: '' }
      const playlist = { locked, message: locked ? signInMessage : '' }
      return [['setSourceAccessStates', { states: { home: open, threeMin: open, playlist } }]]
    },
  },
}
