import { StyleSheet, View } from 'react-native'
import { LocalPicture, type PictureAsset } from '@/ui/pictures/LocalPicture'
import { AppText } from '@/ui/text/AppText'
import { publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { useScreen, useTheme } from '@/ui/theme'
import { tourImages, walkthroughImages } from './tourImages'

/**
 * Fetches the pictures that the reader is about to see, and the typefaces of the guide, so that no page opens without
 * them. Shows nothing.
 */
export function PicturesToCome({ of }: { of: 'tourStart' | 'tour' | 'walkthrough' }) {
  const { isTablet } = useScreen()
  const { isDark } = useTheme()
  const tour = Object.values(tourImages).map((image) => image[isTablet ? 'landscape' : 'upright'])
  const walkthrough = Object.values(walkthroughImages).map((image) => image[isDark ? 'dark' : 'light'])
  const pictures: PictureAsset[] = {
    tourStart: tour.slice(0, 1),
    // A guest goes on to the walkthrough.
    tour: [...tour.slice(1), ...walkthrough.slice(0, 1)],
    walkthrough: walkthrough.slice(1),
  }[of]
  return (
    <View aria-hidden style={styles.hidden}>
      {pictures.map((picture, place) => (
        <LocalPicture key={place} source={picture} style={styles.speck} />
      ))}
      <AppText style={publicoHeadlineExtraBoldStyle('#FFFFFF', 1)}>K</AppText>
      <AppText variant="button">K</AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  hidden: {
    position: 'absolute',
    width: 1,
    height: 1,
    opacity: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  speck: { width: 1, height: 1 },
})
