import { View } from 'react-native'
import { HomeBottomBar } from '@/features/menu/frame/HomeBottomBar'
import { useMenu } from '@/features/menu/MenuScope'
import { tabs } from '@/features/menu/model/tabs'
import { VideoAnalytics } from '@/features/video/analytics/videoAnalytics'
import { VerticalVideosDatasource } from '@/features/video/feed/VerticalVideosDatasource'
import { GlobalVideoOverlay } from '@/features/video/overlay/GlobalVideoOverlay'
import type { SavedVideo, VideoServices } from '@/features/video/VideoScope'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { openPhoneWindow } from '@/platform/phoneWindow/openPhoneWindow'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { useTheme } from '@/ui/theme'
import type { Services } from './Services'

/** What films get from the app. */
export function videoServices(services: Services): VideoServices {
  const { analytics, api, articles, config, connectivity, environment, session, site, soundFloor, systemUi } =
    services
  return {
    floor: soundFloor,
    overlay: new GlobalVideoOverlay({ phoneWindow: openPhoneWindow(), screen: systemUi }),
    playerOrigin: environment.get('VIDEO_PLAYER') ?? site.origin,
    home: site.origin,
    connectivity,
    screen: systemUi,
    openOutside: (address) => void outsideApps.open(address),
    feed: new VerticalVideosDatasource(api, environment.get('API_URL_YOUTUBE_FEED')),
    config,
    analytics: new VideoAnalytics(analytics),
    findArticle: (id) => articles.fetchArticleCached(id),
    get saving() {
      const { saving, saved } = services
      return (
        saving && {
          isSaved: saving.isSaved,
          async save({ image: thumbnail, ...video }: SavedVideo) {
            const isSaved = await saved.saveArticle({ ...video, thumbnail, lead: '', savedAt: new Date() })
            return isSaved ? undefined : saved.errorMessage
          },
        }
      )
    },
    ensureSignedIn: () => session.ensureSignedIn(),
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
