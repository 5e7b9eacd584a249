import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ActivityIndicator, StyleSheet, View, type ViewInstance } from 'react-native'
import { bannerSize } from '@/platform/ads/AdsSdk'
import { AppText } from '@/ui/text/AppText'
import { radius, space, useTheme } from '@/ui/theme'
import { useBannerAdSlot } from './useBannerAdSlot'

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
  const room = useRef<ViewInstance>(null)
  const slot = useBannerAdSlot(room, { adUnitId, deferLoad })
  const placeholder = { backgroundColor: roles.surfaceMuted, borderColor: roles.divider }
  return (
    <View role="group" aria-label="Publicidad" style={styles.slot}>
      {showTopDivider && <View style={[styles.divider, { backgroundColor: roles.divider }]} />}
      {showLabel && (
        <AppText variant="label" aria-hidden style={styles.label}>
          Publicidad
        </AppText>
      )}
      <View ref={room} style={[styles.box, showLabel && styles.labelled]}>
        {slot?.ad}
        {!slot?.shownAd && (
          <View style={[StyleSheet.absoluteFill, styles.placeholder, placeholder]} aria-hidden>
            {slot?.isWaiting && <ActivityIndicator size={32} color={roles.textTertiary} />}
          </View>
        )}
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
  placeholder: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: radius.m },
})
