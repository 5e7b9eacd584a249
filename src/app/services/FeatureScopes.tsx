import type { ReactNode } from 'react'
import { AdsScope } from '@/features/ads/AdsScope'
import { BoardsScope } from '@/features/boards/BoardsScope'
import { HomeScope } from '@/features/home/HomeScope'
import { MenuScope } from '@/features/menu/MenuScope'
import { hrefOf } from '@/navigation/links/hrefOf'
import { LateSurroundings } from '@/ui/late/LateScreen'
import { LinkAddresses } from '@/ui/links/LinkAddresses'
import { ConnectionScope } from '@/ui/loading/useReloadOnReturn'
import { PictureOrigins } from '@/ui/pictures/PictureOrigins'
import { homeServices } from './homeServices'
import { menuServices } from './menuServices'
import { onceFor } from './onceFor'
import type { Services } from './Services'
import { useServices } from './ServicesScope'
import { nest, scope, value, type Wrap } from './scopes'

/** The features of the front page, and the common parts, with what they get from the app. All others: `lateScopes`. */
const featureScopes = onceFor((services: Services): Wrap[] => {
  const { home, boards, ads } = homeServices(services)
  return [
    scope(AdsScope, ads),
    scope(BoardsScope, boards),
    scope(HomeScope, home),
    scope(MenuScope, menuServices(services)),
    value(ConnectionScope, services.connection),
    value(LinkAddresses, (address: string) => hrefOf(address, services.site)),
    value(PictureOrigins, [services.site.origin]),
    value(LateSurroundings, services.late),
  ]
})

export function FeatureScopes({ children }: { children: ReactNode }) {
  return nest(featureScopes(useServices()), children)
}
