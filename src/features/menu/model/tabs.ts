import { type Place, placeOf } from '@/navigation/location'
import type { RouteName } from '@/navigation/routes'
import { electionsAlias } from './MenuItem'

/** The places that the bars lead to. The bottom bar shows the first five. */
export const tabs = {
  home: 0,
  express: 1,
  club: 2,
  games: 3,
  profile: 4,
  sections: 5,
  personalization: 6,
} as const

const routesOfTabs: readonly RouteName[] = [
  'home',
  'home-express',
  'home-club',
  'home-game-view',
  'home-profile',
  'menu-sections',
  'personalization-menu',
]

export function routeOfTab(tab: number, isMapTabEnabled: boolean): RouteName {
  if (tab === tabs.games && isMapTabEnabled) return 'home-interactive-map'
  return routesOfTabs[tab] ?? 'home'
}

const tabsOfPaths: Readonly<Record<string, number>> = {
  '/home-express': tabs.express,
  '/home-club': tabs.club,
  '/home-club/search-benefit-view': tabs.club,
  '/club-savings': tabs.club,
  '/club-preferences': tabs.club,
  '/club-profile': tabs.club,
  '/home-game-view': tabs.games,
  '/home-profile': tabs.profile,
  '/anonymous-user': tabs.profile,
  '/menu-sections': tabs.sections,
  '/personalization-menu': tabs.personalization,
}

/** The tab that a place belongs to; the front page for everything that has none. */
export function selectedTabForLocation(location: string, isMapTabEnabled: boolean): number {
  const place: Pick<Place, 'path' | 'query'> | undefined = placeOf(location)
  if (!place) return tabs.home
  const isElections =
    place.path === '/home-interactive-map' ||
    (place.path === '/home' && place.query.section === electionsAlias)
  if (isMapTabEnabled && isElections) return tabs.games
  return tabsOfPaths[place.path] ?? tabs.home
}

export const isFooterVisibleFor = (path: string) =>
  !path.includes('detail-product-view') && !path.includes('article-detail')

const withoutHeader = new Set(['/home-express', '/home-interactive-map', '/anonymous-user'])

export const isHeaderVisibleFor = (path: string) => !path.includes('club') && !withoutHeader.has(path)
