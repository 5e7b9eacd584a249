import { StyleSheet, View } from 'react-native'
import { BannerAdWidget } from '@/features/ads/BannerAdWidget'
import { bannerSize } from '@/platform/ads/AdsSdk'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

interface TitleBandProps {
  title: string
  /** The advertisement below the title; without one the title stands alone. */
  adUnitId: string | undefined
}

/** Below the bar: what the reader has opened. */
export function TitleBand({ title, adUnitId }: TitleBandProps) {
  const { roles } = useTheme()
  // Held sideways, a phone may have its camera and its own buttons there.
  const { left, right } = useSafeInsets()
  return (
    <View style={[styles.band, { paddingLeft: left, paddingRight: right, borderBottomColor: roles.divider }]}>
      <AppTranslatableText variant="caption" tone="textSecondary" numberOfLines={1} style={styles.title}>
        {title}
      </AppTranslatableText>
      {adUnitId && (
        <View style={styles.ad}>
          <BannerAdWidget adUnitId={adUnitId} />
        </View>
      )}
    </View>
  )
}

/** What the advertisement takes away from the page, and gives back when it goes. */
export const adRoom = bannerSize.height + space.l

const styles = StyleSheet.create({
  ad: { paddingBottom: space.l },
  band: { borderBottomWidth: StyleSheet.hairlineWidth },
  title: { paddingHorizontal: space.xl, paddingVertical: 10, fontSize: 12, lineHeight: 16 },
})
