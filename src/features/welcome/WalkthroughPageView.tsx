import { StyleSheet, View } from 'react-native'
import { Entrance } from '@/ui/layout/Entrance'
import { Fade } from '@/ui/layout/Fade'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LocalPicture, type PictureAsset } from '@/ui/pictures/LocalPicture'
import { publicoHeadlineBoldStyle, publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useScreen, useTheme } from '@/ui/theme'
import { evenLines } from './evenLines'
import { walkthroughImages } from './tourImages'
import { lowWelcome } from './tourLayout'
import type { WalkthroughPage } from './walkthroughPages'

interface WalkthroughPageViewProps {
  page: WalkthroughPage
  /** While the reader moves between two pages both take the layout of the one that counts. */
  isTall: boolean
}

export function WalkthroughPageView({ page, isTall }: WalkthroughPageViewProps) {
  const { isDark } = useTheme()
  const image = walkthroughImages[page.image][isDark ? 'dark' : 'light']
  return isTall ? <HeadlineFirst page={page} image={image} /> : <PictureFirst page={page} image={image} />
}

/** Smaller only on a page that the reader has enlarged, where there would be no room for the picture. */
const headlineSize = (cardWidth: number) => Math.min(24, Math.round((cardWidth - 40) / 6.2))

/** On low screens it shares the width with the words beside it and their margins. */
function useCardWidth() {
  const { width, height, isLandscape } = useScreen()
  return isLandscape && height < lowWelcome ? width / 2 - 20 : width
}

interface LayoutProps {
  page: WalkthroughPage
  image: PictureAsset
}

function HeadlineFirst({ page, image }: LayoutProps) {
  const { isDark, roles } = useTheme()
  const width = useCardWidth()
  const insets = useSafeInsets()
  return (
    // By day surfaces are as white as the page: the card would not be seen.
    <View style={[styles.card, { backgroundColor: isDark ? '#838383' : roles.accentSoft }]}>
      <Entrance duration={1300} rise={-16}>
        <AppTranslatableText
          role="heading"
          aria-level={1}
          numberOfLines={10}
          allowFontScaling={false}
          style={[
            styles.tallHeadline,
            { paddingTop: insets.top + 20 },
            publicoHeadlineExtraBoldStyle(isDark ? '#FFFFFF' : roles.text, headlineSize(width)),
            evenLines,
          ]}
        >
          {page.headline}
        </AppTranslatableText>
      </Entrance>
      <Entrance duration={1300} rise={24} style={styles.fill}>
        <LocalPicture source={image} fit="contain" anchor="bottom" style={styles.picture} />
      </Entrance>
    </View>
  )
}

function PictureFirst({ page, image }: LayoutProps) {
  const { isDark, roles } = useTheme()
  const { isTablet, isLow } = useScreen()
  // A phone on its side needs its height for the picture.
  const marginTop = isTablet && !isLow ? 50 : 15
  const width = useCardWidth()
  const insets = useSafeInsets()
  const [first = '', second] = page.headline.split('\n').map((line) => line.trim())
  const ground = isDark ? '54, 54, 54' : '255, 255, 255'
  return (
    // As dark as the page at night: into a lighter ground the picture couldn't fade.
    <View style={[styles.card, { backgroundColor: roles.background, paddingTop: insets.top }]}>
      <Entrance duration={1300} style={styles.fill}>
        <LocalPicture source={image} fit="contain" anchor="top" style={styles.picture} />
        {/* Towards the words the picture goes over into the page. */}
        <Fade
          colors={[`rgba(${ground}, 0)`, `rgba(${ground}, 0.25)`, `rgba(${ground}, 0.8)`]}
          style={styles.veil}
        />
      </Entrance>
      <Entrance duration={1300} rise={24} style={[styles.headlines, { marginTop }]}>
        <AppTranslatableText
          role="heading"
          aria-level={1}
          numberOfLines={6}
          maxFontSizeMultiplier={1.3}
          style={[styles.centred, evenLines, publicoHeadlineExtraBoldStyle(roles.text, headlineSize(width))]}
        >
          {first}
        </AppTranslatableText>
        {second ? (
          <AppTranslatableText
            numberOfLines={6}
            maxFontSizeMultiplier={1.3}
            style={[
              styles.centred,
              evenLines,
              publicoHeadlineBoldStyle(roles.text, headlineSize(width) - 2),
              styles.secondLine,
            ]}
          >
            {second}
          </AppTranslatableText>
        ) : null}
      </Entrance>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1, borderBottomLeftRadius: 35, borderBottomRightRadius: 35, overflow: 'hidden' },
  fill: { flex: 1, minHeight: 0 },
  tallHeadline: { padding: 20, textAlign: 'center' },
  picture: { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' },
  veil: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 160 },
  headlines: { paddingHorizontal: 20, paddingTop: 10, paddingBottom: 20 },
  centred: { textAlign: 'center' },
  secondLine: { lineHeight: 26 },
})
