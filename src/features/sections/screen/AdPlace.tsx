import { createContext, useContext, useState } from 'react'
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { BannerAdWidget } from '@/features/ads/BannerAdWidget'
import { space } from '@/ui/theme'

/** Whether the reader looks at the page. Told past the rows, which stay as they are meanwhile. */
export const PageIsActive = createContext(true)

interface AdPlaceProps {
  adUnitId: string
  deferLoad: boolean
}

/** Advertising exists on the page that the reader looks at. Its room stays, so that the page is found as it was left. */
export function AdPlace({ adUnitId, deferLoad }: AdPlaceProps) {
  const isActive = useContext(PageIsActive)
  const [height, setHeight] = useState<number>()
  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    if (isActive && nativeEvent.layout.height > 0) setHeight(nativeEvent.layout.height)
  }
  return (
    <View onLayout={measure} style={[styles.place, !isActive && { height }]}>
      {isActive && <BannerAdWidget adUnitId={adUnitId} deferLoad={deferLoad} showTopDivider showLabel />}
    </View>
  )
}

const styles = StyleSheet.create({ place: { marginBottom: space.xl } })
