import { AdsDesk } from '@/features/ads/AdsDesk'
import type { Ads } from '@/features/ads/AdsScope'
import { BannerAdPlace } from '@/features/ads/BannerAdPlace'
import { newsroomAds } from '@/features/ads/newsroom/newsroomAds'
import { expressAlias } from '@/features/menu/model/MenuItem'
import { locationOf } from '@/navigation/location'
import { openAdsSdk } from '@/platform/ads/openAdsSdk'
import type { Services } from './Services'

/** Advertising, by whoever this build has it from. */
export function openAds(app: Services): Ads {
  const { api, config, errorReporter: reporter, performance } = app
  const sdk = openAdsSdk() ?? newsroomAds(api)
  return {
    desk: new AdsDesk({ sdk, config, performance, reporter }),
    Place: BannerAdPlace,
    isSignedIn: () => app.isSignedIn,
    bulletin: () =>
      config.isHomeExpressVideoEnabled
        ? locationOf('home', {}, { section: expressAlias })
        : locationOf('home-express'),
  }
}
