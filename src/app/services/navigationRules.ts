import { embeddedOwnPage } from '@/navigation/links/embeddedAddress'
import type { OwnSite } from '@/navigation/links/ownSite'
import { home, type RouterRules } from '@/navigation/placeRules'
import type { RouteName } from '@/navigation/routes'

interface Circumstances {
  site: OwnSite
  isSignedIn: () => boolean
  recover: (location: string) => string
}

const forReaders = new Set<RouteName>(['home-profile', 'saved-articles', 'complete-register'])
/** A reader who is signed in has no use for them, nor a way out of them. */
const forGuests = new Set<RouteName>(['anonymous-user', 'login', 'set-password', 'register'])

export function navigationRules({ site, isSignedIn, recover }: Circumstances): RouterRules {
  return {
    redirect({ route, location }) {
      // "/?path=mapa-interactivo": some links say in their query where they lead.
      if (route.name === 'splash' && location.includes('?')) {
        const target = recover(location)
        return target === home ? '/' : target
      }
      // Without its number a mission is one of those that the club lists.
      if (route.name === 'detail-challenge-view') return '/home-club'
      if (forReaders.has(route.name) && !isSignedIn()) return '/anonymous-user'
      return forGuests.has(route.name) && isSignedIn() ? '/home-profile' : undefined
    },
    recover,
    // Whoever sends an address must not be able to show a page of his own inside the app.
    mayShowFromOutside: (embedded) => embeddedOwnPage(embedded, site) !== undefined,
  }
}
