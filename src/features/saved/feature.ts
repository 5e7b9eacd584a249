import { feature } from '@/navigation/feature'

/** What readers want to read later. */
export const saved = feature({
  screens: {
    'saved-articles': async () => (await import('./screen/SavedArticlesView')).SavedArticlesView,
  },
  ahead: ['saved-articles'],
})
