import { StyleSheet, View } from 'react-native'
import { Entrance } from '@/ui/layout/Entrance'
import { Fade } from '@/ui/layout/Fade'
import { LocalPicture } from '@/ui/pictures/LocalPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTextStyles, publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { useScreen } from '@/ui/theme'
import { tourColor } from './tourColor'
import { tourImages } from './tourImages'
import type { TourPage } from './tourPages'

export function TourPageView({ page }: { page: TourPage }) {
  const { width, height, isTablet, isLandscapeTablet } = useScreen()
  const image = tourImages[page.image]
  const anchor = isTablet && !isLandscapeTablet ? 'top' : 'center'
  return (
    <View style={styles.page}>
      <Entrance duration={500} style={StyleSheet.absoluteFill}>
        <LocalPicture
          source={isLandscapeTablet ? image.landscape : image.upright}
          anchor={anchor}
          style={{
            position: 'absolute',
            width: width * 1.1,
            height: height * 1.2,
            left: -width * 0.05,
            top: anchor === 'top' ? 0 : -height * 0.1,
          }}
        />
      </Entrance>
      <Fade
        colors={[tourColor(0), tourColor(143 / 255), tourColor(185 / 255), tourColor(1)]}
        style={{ ...styles.veil, height: height * 0.6 }}
      />
      <View
        style={[
          styles.texts,
          { marginHorizontal: isTablet ? 150 : 20, bottom: height * (isTablet ? 0.35 : 0.32) },
        ]}
      >
        <Entrance duration={500}>
          <AppText role="heading" style={publicoHeadlineExtraBoldStyle('#FFFFFF', isTablet ? 50 : 33, 1.12)}>
            {page.title}
          </AppText>
        </Entrance>
        <Entrance duration={500} style={styles.description}>
          <AppText style={AppTextStyles.ibmPlexSansRegular({ size: isTablet ? 19 : 15, color: '#FFFFFF' })}>
            {page.description}
          </AppText>
        </Entrance>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  veil: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  texts: { position: 'absolute', left: 0, right: 0 },
  description: { marginTop: 9 },
})
