import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import { bannerSize } from '@/platform/ads/AdsSdk'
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
export const BannerAdPlace = observer(function BannerAdPlace({ desk, ...slotOf }: BannerAdPlaceProps) {
  const room = useRef<ViewInstance>(null)
  const slot = useBannerAdSlot(desk, room, slotOf)
  return (
    <View ref={room} style={bannerSize}>
      {slot?.ad}
      {!slot?.shownAd && (
        <AdBox>{slot?.isWaiting === false ? <HouseAd adUnitId={slotOf.adUnitId} /> : undefined}</AdBox>
      )}
    </View>
  )
})
