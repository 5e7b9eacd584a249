import { feature } from '@/navigation/feature'

/** What readers want to hear later. */
export const playlist = feature({
  screens: {
    playlist: async () => (await import('./screen/PlaylistView')).PlaylistView,
    playlist_onboarding: async () => (await import('./onboarding/PlaylistOnboarding')).PlaylistOnboarding,
  },
  ahead: ['playlist', 'playlist_onboarding'],
})
