import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import { useAds } from '../AdsScope'

interface Offer {
  text: string
  /** That of the bulletin when left out. */
  location?: string
  /** Guests would be asked to sign in. */
  isForReaders?: boolean
}

const offers: readonly Offer[] = [
  { text: 'El día, contado en tres minutos' },
  { text: 'Crucigrama, sudoku y otros juegos', location: '/home-game-view' },
  { text: 'Los artículos que guardaste', location: '/saved-articles', isForReaders: true },
  { text: 'Tu lista para escuchar', location: '/playlist' },
]

/** A line of the newspaper's own, where an advertisement was meant to be. It doesn't speak as loud as that. */
export const HouseAd = observer(function HouseAd({ adUnitId }: { adUnitId: string }) {
  const ads = useAds().value!
  const router = useRouter()
  const { roles } = useTheme()
  const isSignedIn = ads.isSignedIn()
  const known = offers.filter(({ isForReaders }) => isSignedIn || !isForReaders)
  const { text, location = ads.bulletin() } = known[adUnitId.charCodeAt(adUnitId.length - 1) % known.length]!
  return (
    <LinkPressable address={location} onPress={() => router.push(location)} style={styles.line}>
      <AppTranslatableText variant="label" tone="textSecondary" style={styles.text}>
        {text}
      </AppTranslatableText>
      <Icon name="forward" size={16} color={roles.textSecondary} />
    </LinkPressable>
  )
})

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: 48,
    paddingHorizontal: space.l,
  },
  text: { flexShrink: 1, textAlign: 'center' },
})
