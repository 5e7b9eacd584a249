import { createContext, useContext, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { BannerAdWidget } from '@/features/ads/BannerAdWidget'
import { space } from '@/ui/theme'

/** Tabs beside the chosen one are without advertising. Told past the rows, which stay as they are meanwhile. */
export const AdsAllowed = createContext(true)

interface AdPlaceProps {
  adUnitId: string
  /** The page opens with it: it loads at once, and the rule above it is that of the bar. */
  isOnTop: boolean
}

/** Room for advertising. It stays when the advertising goes, so that the page is found as it was left. */
export function AdPlace({ adUnitId, isOnTop }: AdPlaceProps) {
  const isAllowed = useContext(AdsAllowed)
  const [height, setHeight] = useState<number>()
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (isAllowed && nativeEvent.layout.height > 0) setHeight(nativeEvent.layout.height)
  }
  return (
    <View onLayout={measure} style={[styles.place, !isAllowed && { height }]}>
      {isAllowed && (
        <BannerAdWidget adUnitId={adUnitId} deferLoad={!isOnTop} showTopDivider={!isOnTop} showLabel />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ place: { marginBottom: space.xl } })
