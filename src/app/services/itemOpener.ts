import { BoardItemOpener } from '@/features/boards/opening/BoardItemOpener'
import { isOpinionSectionUrl, isOwnSiteNonTvLink } from '@/navigation/links/ownSite'
import type { Services } from './Services'

/** Opens whatever stands on a card, on the front page and in the sections. */
export function itemOpener({ analytics, links, navigation, router, sectionLinks, site }: Services) {
  return new BoardItemOpener({
    router,
    coordinator: navigation,
    links: {
      openSectionLink: (url) => sectionLinks.openLink(url),
      isOwnSiteNonTvLink: (url) => isOwnSiteNonTvLink(url, site),
      isOpinionSectionUrl: (url) => isOpinionSectionUrl(url, site),
      handleUrl: (url) => links.handleUrl(url),
    },
    analytics,
  })
}
