import { View } from 'react-native'
import { HomeBottomBar } from '@/features/menu/frame/HomeBottomBar'
import { useMenu } from '@/features/menu/MenuScope'
import { tabs } from '@/features/menu/model/tabs'
import { VideoAnalytics } from '@/features/video/analytics/videoAnalytics'
import { VerticalVideosDatasource } from '@/features/video/feed/VerticalVideosDatasource'
import type { VideoServices } from '@/features/video/VideoScope'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useTheme } from '@/ui/theme'
import type { LateServices } from './LateServices'

/** What films get from the app. */
export function videoServices({ app, articles, audio }: LateServices): VideoServices {
  const { analytics, api, config, connectivity, environment, filmOverlay, site, systemUi } = app
  return {
    floor: audio.floor,
    overlay: filmOverlay,
    playerOrigin: environment.get('VIDEO_PLAYER') ?? site.origin,
    home: site.origin,
    connectivity,
    screen: systemUi,
    openOutside: (address) => void outsideApps.open(address),
    feed: new VerticalVideosDatasource(api, environment.get('API_URL_YOUTUBE_FEED')),
    config,
    analytics: new VideoAnalytics(analytics),
    findArticle: async (id) => (id > 0 ? articles.lookUp(id) : undefined),
    get saving() {
      return app.saving
    },
    BottomBar,
  }
}

function BottomBar() {
  const { menu } = useMenu()
  const { roles } = useTheme()
  const { bottom } = useSafeInsets()
  return (
    <View style={{ paddingBottom: bottom, backgroundColor: roles.bar }}>
      <HomeBottomBar selected={tabs.home} onSelect={(tab) => menu.onNavigate(tab)} />
    </View>
  )
}
