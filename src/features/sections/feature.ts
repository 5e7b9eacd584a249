import { feature } from '@/navigation/feature'

/** The news of one section. */
export const sections = feature({
  screens: {
    'subsection-news': async () => (await import('./SubsectionNewsView')).SubsectionNewsView,
  },
  ahead: ['subsection-news'],
})
