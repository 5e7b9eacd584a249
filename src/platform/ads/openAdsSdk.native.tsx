import { hasNativeSide } from '../nativeSdk/nativeSdk'
import type { AdsSdk } from './AdsSdk'

type GoogleSdk = typeof import('react-native-google-mobile-ads')

/** Google's banners; nothing in a build that Google doesn't know. Its code is large: it waits for the first slot. */
export function openAdsSdk(): AdsSdk | undefined {
  if (!hasNativeSide('RNGoogleMobileAdsModule')) return undefined
  const sdk = () => require('react-native-google-mobile-ads') as GoogleSdk
  return {
    initialise: async () => sdk().MobileAds().initialize(),
    createBanner(adUnitId, { onLoaded, onFailedToLoad }) {
      const { BannerAd, BannerAdSize } = sdk()
      return {
        // It loads by being drawn, and is gone with its view.
        load() {},
        dispose() {},
        view: (
          <BannerAd
            unitId={adUnitId}
            size={BannerAdSize.MEDIUM_RECTANGLE}
            onAdLoaded={onLoaded}
            onAdFailedToLoad={({ message, reason }) =>
              onFailedToLoad({ code: codes[reason ?? ''] ?? 0, domain: 'google', message })
            }
          />
        ),
      }
    },
  }
}

/** The numbers by which reports know them. */
const codes: Record<string, number> = {
  'invalid-request': 1,
  'network-error': 2,
  'no-fill': 3,
  'mediation-no-fill': 3,
}
