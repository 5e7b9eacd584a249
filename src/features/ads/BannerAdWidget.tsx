import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { whenIdle } from '@/core/async/whenIdle'
import { bannerSize } from '@/platform/ads/AdsSdk'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { AdBox } from './AdBox'
import { useAds } from './AdsScope'

interface BannerAdWidgetProps {
  adUnitId: string
  showTopDivider?: boolean
  showLabel?: boolean
  /** For slots further down: the page comes first. */
  deferLoad?: boolean
}

/** The one advertising slot of the app. It has its full size before, while and after there is something in it. */
export const BannerAdWidget = observer(function BannerAdWidget({
  adUnitId,
  showTopDivider = false,
  showLabel = false,
  deferLoad = false,
}: BannerAdWidgetProps) {
  const { roles } = useTheme()
  const ads = useAds()
  useEffect(() => whenIdle(() => ads.do(() => {}), 1000), [ads])
  const { desk, Place } = ads.value ?? {}
  return (
    <View role="group" aria-label={useTranslated('Publicidad')} style={styles.slot}>
      {showTopDivider && <View style={[styles.divider, { backgroundColor: roles.divider }]} />}
      {showLabel && (
        <AppTranslatableText variant="label" aria-hidden style={styles.label}>
          Publicidad
        </AppTranslatableText>
      )}
      <View style={[styles.box, showLabel && styles.labelled]}>
        {desk && Place ? <Place desk={desk} adUnitId={adUnitId} deferLoad={deferLoad} /> : <AdBox />}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  slot: { width: '100%', alignItems: 'center' },
  divider: { width: '100%', height: 2, opacity: 0.5 },
  label: { marginVertical: space.xl, textAlign: 'center', fontSize: 15, opacity: 0.6 },
  box: bannerSize,
  labelled: { marginBottom: space.xl },
})
