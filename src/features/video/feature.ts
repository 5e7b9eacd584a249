import { feature } from '@/navigation/feature'

/** Films, upright and wide. */
export const video = feature({
  screens: {
    'board-videos-player': async () => (await import('./BoardVideosPlayerView')).BoardVideosPlayerView,
  },
  ahead: ['board-videos-player'],
})
