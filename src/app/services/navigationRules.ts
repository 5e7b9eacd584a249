import { todayAlias } from '@/features/menu/model/MenuItem'
import { embeddedOwnPage } from '@/navigation/links/embeddedAddress'
import type { OwnSite } from '@/navigation/links/ownSite'
import { locationOf } from '@/navigation/location'
import { home, type RouterRules } from '@/navigation/placeRules'

interface Circumstances {
  site: OwnSite
  isSignedIn: () => boolean
  recover: (location: string) => string
}

export function navigationRules({ site, isSignedIn, recover }: Circumstances): RouterRules {
  return {
    redirect({ route, location, query }) {
      // The front page goes by its bare address: there a phone's back button leaves the app.
      if (query.section === todayAlias) return home
      // "/?path=mapa-interactivo": some links say in their query where they lead.
      if (route.name === 'splash' && location.includes('?')) {
        const target = recover(location)
        return target === home ? '/' : target
      }
      // Without its number a mission is one of those that the club lists.
      if (route.name === 'detail-challenge-view') return '/home-club'
      if (route.for === 'readers' && !isSignedIn()) {
        // The profile is where a sign-in leads anyway.
        const isWish = route.name !== 'home-profile' && !route.isAccount
        return locationOf('anonymous-user', {}, { next: isWish ? location : undefined })
      }
      if (route.for !== 'guests' || !isSignedIn()) return undefined
      return route.isEntrance ? home : '/home-profile'
    },
    recover,
    // Whoever sends an address must not be able to show a page of his own inside the app.
    mayShowFromOutside: (embedded) => embeddedOwnPage(embedded, site) !== undefined,
  }
}
