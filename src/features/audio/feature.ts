import { feature } from '@/navigation/feature'

/** Articles read aloud, podcasts and the radio. */
export const audio = feature({
  screens: {
    'audio-player-article': async () => (await import('./screen/AudioPlayerRoutePage')).AudioPlayerRoutePage,
    'express-media-player': async () => (await import('./screen/AudioPlayerRoutePage')).AudioPlayerRoutePage,
  },
  ahead: ['audio-player-article'],
})
