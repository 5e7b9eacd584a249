import type { AdsSdk } from '../AdsSdk'
import { HouseAd } from './HouseAd'
import { posters } from './posters'

const nothingToShow = { code: 3, domain: 'house', message: 'No poster for this unit' }

/** Until an advertising service comes, the newspaper fills its slots itself. */
export const houseAds: AdsSdk = {
  initialise: async () => {},
  createBanner: (adUnitId, listener) => {
    const poster = posters[adUnitId]
    return {
      load: () => (poster ? listener.onLoaded() : listener.onFailedToLoad(nothingToShow)),
      dispose() {},
      view: poster && <HouseAd poster={poster} />,
    }
  },
}
