import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ActivityIndicator, View, type ViewInstance } from 'react-native'
import { bannerSize } from '@/platform/ads/AdsSdk'
import { useTheme } from '@/ui/theme'
import { AdBox } from './AdBox'
import type { AdsDesk } from './AdsDesk'
import { HouseAd } from './house/HouseAd'
import { useBannerAdSlot } from './useBannerAdSlot'

export interface BannerAdPlaceProps {
  desk: AdsDesk
  adUnitId: string
  /** For slots further down: the page comes first. */
  deferLoad: boolean
}

/** The box of a slot: an advertisement, or the newspaper's own line where none came. */
export const BannerAdPlace = observer(function BannerAdPlace(props: BannerAdPlaceProps) {
  const { roles } = useTheme()
  const room = useRef<ViewInstance>(null)
  const { banner, isLoaded, isWaiting = true } = useBannerAdSlot(room, props) ?? {}
  return (
    <View ref={room} style={bannerSize}>
      {banner?.view}
      {!isLoaded && (
        <AdBox>
          {isWaiting ? (
            // Nothing turns in a place that nobody has come to yet.
            banner && <ActivityIndicator aria-hidden size={32} color={roles.textTertiary} />
          ) : (
            <HouseAd adUnitId={props.adUnitId} />
          )}
        </AdBox>
      )}
    </View>
  )
})
