import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import type { GlobalBannerStore } from '@/core/network/banner/GlobalBannerStore'
import { tellsChanges } from '@/platform/screenReader/spoken'
import { TopBannerCard } from './TopBannerCard'

interface LastingBannerProps {
  banners: Pick<GlobalBannerStore, 'banner' | 'hideBanner'>
}

/** A banner that stays, such as that of a lost connection, covers nothing: the app moves down to make room for it. */
export const LastingBanner = observer(function LastingBanner({ banners }: LastingBannerProps) {
  const banner = banners.banner?.autoDismiss === false ? banners.banner : undefined
  return (
    <View {...tellsChanges}>
      {banner && (
        <TopBannerCard message={banner} isStrip onClose={banner.closable ? banners.hideBanner : undefined} />
      )}
    </View>
  )
})
