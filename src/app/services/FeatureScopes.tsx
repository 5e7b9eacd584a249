import { type ComponentType, type Provider, type ReactNode, useMemo } from 'react'
import { AccountScope } from '@/features/account/AccountScope'
import { AdsScope } from '@/features/ads/AdsScope'
import { ArticlesScope } from '@/features/articles/ArticlesScope'
import { AudioScope } from '@/features/audio/AudioScope'
import { BoardsScope } from '@/features/boards/BoardsScope'
import { ExpressScope } from '@/features/express/ExpressScope'
import { HomeScope } from '@/features/home/HomeScope'
import { MenuScope } from '@/features/menu/MenuScope'
import { OpinionScope } from '@/features/opinion/OpinionScope'
import { PlaylistScope } from '@/features/playlist/PlaylistScope'
import { SavedScope } from '@/features/saved/SavedScope'
import { SectionsScope } from '@/features/sections/SectionsScope'
import { VideoScope } from '@/features/video/VideoScope'
import { WebScope } from '@/features/web/WebScope'
import { WelcomeScope } from '@/features/welcome/WelcomeScope'
import { hrefOf } from '@/navigation/links/hrefOf'
import { LinkAddresses } from '@/ui/links/LinkAddresses'
import { ConnectionScope } from '@/ui/loading/useReloadOnReturn'
import { PictureOrigins } from '@/ui/pictures/PictureOrigins'
import { accountServices } from './accountServices'
import { articleServices } from './articleServices'
import { expressServices } from './expressServices'
import { homeServices } from './homeServices'
import { menuServices } from './menuServices'
import { playlistServices, playlistShelf } from './playlistServices'
import type { Services } from './Services'
import { useServices } from './ServicesScope'
import { sectionServices } from './sectionServices'
import { videoServices } from './videoServices'
import { webServices } from './webServices'
import { welcomeServices } from './welcomeServices'

type Wrap = (inside: ReactNode) => ReactNode

/** Every feature, and the common parts, with what they get from the app. They don't need each other's, so the order doesn't matter. */
function featureScopes(services: Services): Wrap[] {
  const { home, boards, ads } = homeServices(services)
  const { sections, opinion } = sectionServices(services, home.openArticle)
  return [
    scope(AccountScope, accountServices(services)),
    scope(AdsScope, ads),
    scope(ArticlesScope, articleServices(services)),
    scope(AudioScope, {
      ...services.audio,
      playlist: playlistShelf(services),
      screen: services.systemUi,
    }),
    scope(BoardsScope, boards),
    scope(ExpressScope, expressServices(services)),
    scope(HomeScope, home),
    scope(MenuScope, menuServices(services)),
    scope(OpinionScope, opinion),
    scope(PlaylistScope, playlistServices(services)),
    scope(SavedScope, services),
    scope(SectionsScope, sections),
    scope(VideoScope, videoServices(services)),
    scope(WebScope, webServices(services)),
    scope(WelcomeScope, welcomeServices(services)),
    value(ConnectionScope, services.connection),
    value(LinkAddresses, (address: string) => hrefOf(address, services.site)),
    value(PictureOrigins, [services.site.origin]),
  ]
}

function scope<Value>(Scope: ComponentType<{ services: Value; children: ReactNode }>, value: Value): Wrap {
  return (inside) => <Scope services={value}>{inside}</Scope>
}

function value<Value>(Scope: Provider<Value>, given: Value): Wrap {
  return (inside) => <Scope value={given}>{inside}</Scope>
}

export function FeatureScopes({ children }: { children: ReactNode }) {
  const services = useServices()
  const scopes = useMemo(() => featureScopes(services), [services])
  return scopes.reduceRight((inside, wrap) => wrap(inside), children)
}
