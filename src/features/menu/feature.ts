import { feature } from '@/navigation/feature'

/** All sections, and which of them stand on the front page. */
export const menu = feature({
  screens: {
    'menu-sections': async () => (await import('./sections/SectionsMenuView')).SectionsMenuView,
    'personalization-menu': async () =>
      (await import('./personalization/SectionBarPersonalizationView')).SectionBarPersonalizationView,
  },
  ahead: ['menu-sections', 'personalization-menu'],
})
