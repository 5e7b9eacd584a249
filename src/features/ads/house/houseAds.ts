import type { ReactNode } from 'react'
import type { AdsSdk } from '@/platform/ads/AdsSdk'

const nothingToShow = { code: 3, domain: 'house', message: 'No poster for this unit' }

/** Until an advertising service comes, the newspaper fills its slots itself. The posters come when a slot is near. */
export const houseAds = (isSignedIn: () => boolean): AdsSdk => ({
  initialise: async () => {},
  createBanner(adUnitId, listener) {
    let view: ReactNode
    return {
      load: () =>
        void import('./HouseAd').then(
          ({ houseAd }) => {
            view = houseAd(adUnitId, isSignedIn())
            if (view) listener.onLoaded()
            else listener.onFailedToLoad(nothingToShow)
          },
          (error) => listener.onFailedToLoad({ code: 2, domain: 'house', message: String(error) }),
        ),
      dispose() {},
      get view() {
        return view
      },
    }
  },
})
