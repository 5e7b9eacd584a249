import { placeOf } from '@/navigation/location'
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

/** The tab that a place belongs to; the front page for everything that has none. */
export function selectedTabForLocation(location: string, isMapTabEnabled: boolean): number {
  const { route, query } = placeOf(location) ?? {}
  const isElections =
    route?.name === 'home-interactive-map' || (route?.name === 'home' && query?.section === electionsAlias)
  if (isMapTabEnabled && isElections) return tabs.games
  return tabs[route?.tab ?? 'home']
}
