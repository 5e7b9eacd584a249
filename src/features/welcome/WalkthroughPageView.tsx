import { StyleSheet, View } from 'react-native'
import { Entrance } from '@/ui/layout/Entrance'
import { Fade } from '@/ui/layout/Fade'
import { LocalPicture, type PictureAsset } from '@/ui/pictures/LocalPicture'
import { AppText } from '@/ui/text/AppText'
import { publicoHeadlineBoldStyle, publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { useScreen, useTheme } from '@/ui/theme'
import { walkthroughImages } from './tourImages'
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

interface LayoutProps {
  page: WalkthroughPage
  image: PictureAsset
}

function HeadlineFirst({ page, image }: LayoutProps) {
  const { isDark, roles } = useTheme()
  return (
    <View style={[styles.card, { backgroundColor: isDark ? '#838383' : roles.accentSoft }]}>
      <Entrance duration={1300} rise={-16}>
        <AppText
          role="heading"
          numberOfLines={10}
          style={[styles.tallHeadline, publicoHeadlineExtraBoldStyle(isDark ? '#FFFFFF' : roles.text, 24)]}
        >
          {page.headline}
        </AppText>
      </Entrance>
      <Entrance duration={1300} rise={24} style={styles.fill}>
        <LocalPicture source={image} fit="contain" anchor="bottom" style={styles.picture} />
      </Entrance>
    </View>
  )
}

function PictureFirst({ page, image }: LayoutProps) {
  const { isDark, roles } = useTheme()
  const { isTablet } = useScreen()
  const [first, second] = page.headline.split('\n')
  const ground = isDark ? '54, 54, 54' : '255, 255, 255'
  return (
    <View style={[styles.card, { backgroundColor: roles.background }]}>
      <Entrance duration={1300} style={styles.fill}>
        <LocalPicture source={image} fit="contain" anchor="top" style={styles.picture} />
        <Fade
          colors={[`rgba(${ground}, 0)`, `rgba(${ground}, 0.25)`, `rgba(${ground}, 0.8)`]}
          style={styles.veil}
        />
      </Entrance>
      <Entrance duration={1300} rise={24} style={[styles.headlines, { marginTop: isTablet ? 50 : 15 }]}>
        <AppText role="heading" numberOfLines={6} style={publicoHeadlineExtraBoldStyle(roles.text, 24)}>
          {first}
        </AppText>
        {second ? (
          <AppText numberOfLines={6} style={[publicoHeadlineBoldStyle(roles.text, 22), styles.secondLine]}>
            {second}
          </AppText>
        ) : null}
      </Entrance>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1, borderBottomLeftRadius: 35, borderBottomRightRadius: 35, overflow: 'hidden' },
  fill: { flex: 1, minHeight: 0 },
  tallHeadline: { padding: 20, paddingTop: 40, textAlign: 'center' },
  picture: { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' },
  veil: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 160 },
  headlines: { paddingHorizontal: 20, paddingBottom: 20 },
  secondLine: { lineHeight: 26 },
})
