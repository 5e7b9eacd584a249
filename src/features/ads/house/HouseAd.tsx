import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { bannerSize } from '@/platform/ads/AdsSdk'
import { Icon } from '@/ui/icons/Icon'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { AppText } from '@/ui/text/AppText'
import { radius, space } from '@/ui/theme'
import { type Poster, type PosterShape, posterForGuests, posterForReaders, posters } from './posters'

/** The newspaper's own advertisement for a slot; nothing for slots that it has none for. */
export function houseAd(adUnitId: string, isSignedIn: boolean) {
  const poster = posters[isSignedIn && adUnitId === posterForGuests ? posterForReaders : adUnitId]
  return poster && <HouseAd poster={poster} />
}

/** A poster has its own colours, by day and by night. */
function HouseAd({ poster }: { poster: Poster }) {
  const router = useRouter()
  const { headline, text, action, ground, ink } = poster
  return (
    <LinkPressable
      address={poster.location}
      aria-label={`${headline.replace('\n', ' ')}. ${text} ${action}`}
      onPress={() => router.push(poster.location)}
      style={({ pressed }) => [styles.poster, { backgroundColor: ground }, pressed && styles.pressed]}
    >
      {poster.shapes.map((shape) => (
        <View key={`${shape.left} ${shape.top} ${shape.width}`} style={[styles.shape, shapeStyle(shape)]} />
      ))}
      <AppText variant="kicker" style={{ color: ink }}>
        Kovarelo
      </AppText>
      <View style={styles.space} />
      <AppText variant="headline" numberOfLines={3} style={{ color: ink }}>
        {headline}
      </AppText>
      <AppText variant="summary" numberOfLines={2} style={[styles.text, { color: ink }]}>
        {text}
      </AppText>
      <View style={styles.action}>
        <AppText variant="label" style={{ color: ink }}>
          {action}
        </AppText>
        <Icon name="forward" size={16} color={ink} />
      </View>
    </LinkPressable>
  )
}

function shapeStyle({ color, ring, radius: borderRadius = 0, ...place }: PosterShape) {
  const look = ring ? { borderWidth: ring, borderColor: color } : { backgroundColor: color }
  return { ...place, ...look, borderRadius }
}

const styles = StyleSheet.create({
  poster: { ...bannerSize, padding: space.xl, borderRadius: radius.m, overflow: 'hidden' },
  pressed: { opacity: 0.9 },
  shape: { position: 'absolute' },
  space: { flex: 1 },
  text: { marginTop: space.s, fontSize: 14, lineHeight: 19, opacity: 0.85 },
  action: { flexDirection: 'row', alignItems: 'center', gap: space.s, marginTop: space.m },
})
