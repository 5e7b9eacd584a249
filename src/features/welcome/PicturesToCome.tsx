import { StyleSheet, View } from 'react-native'
import { LocalPicture, type PictureAsset } from '@/ui/pictures/LocalPicture'
import { AppText } from '@/ui/text/AppText'
import { publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { useScreen, useTheme } from '@/ui/theme'
import { tourImages, walkthroughImages } from './tourImages'

interface PicturesToComeProps {
  of: 'tourStart' | 'tour' | 'walkthrough'
  /** The page that the reader sees. */
  page?: number
}

/**
 * Fetches the picture that the reader is about to see, and the typefaces of the guide, so that no page opens without
 * them. Shows nothing.
 */
export function PicturesToCome({ of, page = -1 }: PicturesToComeProps) {
  const { isTablet } = useScreen()
  const { isDark } = useTheme()
  const tour = Object.values(tourImages).map((image) => image[isTablet ? 'landscape' : 'upright'])
  const walkthrough = Object.values(walkthroughImages).map((image) => image[isDark ? 'dark' : 'light'])
  const next = (of === 'walkthrough' ? walkthrough : tour).slice(page + 1, page + 2)
  // A guest may go on to the walkthrough from every page.
  const pictures: PictureAsset[] = of === 'tour' ? [...next, ...walkthrough.slice(0, 1)] : next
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
