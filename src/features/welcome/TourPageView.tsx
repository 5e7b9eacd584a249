import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Entrance } from '@/ui/layout/Entrance'
import { Fade } from '@/ui/layout/Fade'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LocalPicture } from '@/ui/pictures/LocalPicture'
import { AppTextStyles, publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useGrowth } from '@/ui/text/useGrowth'
import { useScreen } from '@/ui/theme'
import { evenLines } from './evenLines'
import { tourColor } from './tourColor'
import { tourImages } from './tourImages'
import { tourLayout } from './tourLayout'
import type { TourPage } from './tourPages'

/** Behind the words themselves, which must be readable on any picture and with letters of any size. */
const textVeil = [tourColor(0), tourColor(0.52), tourColor(0.66), tourColor(0.45), tourColor(0)] as const
const veil = [tourColor(0), tourColor(143 / 255), tourColor(185 / 255), tourColor(1)] as const

interface TourPageViewProps {
  page: TourPage
  /** What dots and buttons below the words take. */
  controlsHeight: number
}

export function TourPageView({ page, controlsHeight }: TourPageViewProps) {
  const screen = useScreen()
  const { width, height, isTablet, isLandscapeTablet } = screen
  const insets = useSafeInsets()
  const layout = tourLayout({ ...screen, growth: useGrowth() })
  const textBottom = Math.max(layout.textBottom, controlsHeight + 16)
  // Held sideways, a phone may have its camera and its own buttons there.
  const sideMargin = Math.max(layout.sideMargin, insets.left, insets.right)
  const [textHeight, setTextHeight] = useState(0)
  const image = tourImages[page.image]
  // An upright tablet has room for the picture above the words. One that fills the screen would have its people behind them.
  const isAbove = isTablet && !isLandscapeTablet
  return (
    <View style={styles.page}>
      <Entrance duration={500} style={StyleSheet.absoluteFill}>
        <LocalPicture
          source={isTablet ? image.landscape : image.upright}
          style={{
            position: 'absolute',
            width: width * 1.1,
            height: height * (isAbove ? 0.6 : 1.2),
            left: -width * 0.05,
            top: isAbove ? 0 : -height * 0.1,
          }}
        />
        {isAbove && (
          <Fade
            colors={[tourColor(0), tourColor()]}
            style={{ ...styles.veil, top: height * 0.3, height: height * 0.3 }}
          />
        )}
      </Entrance>
      <Fade colors={veil} style={{ ...styles.veil, height: height * 0.6 }} />
      <Fade
        colors={textVeil}
        style={{ ...styles.veil, bottom: textBottom - 60, height: textHeight * 1.3 + 80 }}
      />
      <ScrollView
        style={[styles.texts, { top: insets.top, bottom: textBottom }]}
        contentContainerStyle={[styles.lowered, { paddingHorizontal: sideMargin }]}
        alwaysBounceVertical={false}
      >
        <View onLayout={(event) => setTextHeight(event.nativeEvent.layout.height)}>
          <Entrance duration={500}>
            <AppTranslatableText
              role="heading"
              aria-level={1}
              style={[publicoHeadlineExtraBoldStyle('#FFFFFF', layout.title, 1.12), evenLines]}
            >
              {page.title}
            </AppTranslatableText>
          </Entrance>
          <Entrance duration={500} style={styles.description}>
            <AppTranslatableText
              style={AppTextStyles.ibmPlexSansRegular({ size: layout.description, color: '#FFFFFF' })}
            >
              {page.description}
            </AppTranslatableText>
          </Entrance>
        </View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  veil: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  texts: { position: 'absolute', left: 0, right: 0 },
  lowered: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 20 },
  description: { marginTop: 9 },
})
