import { StyleSheet, View } from 'react-native'
import { placeName } from '@/features/news/model/placeName'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space, useIsLow, useTheme } from '@/ui/theme'
import type { Source } from './readMarkdown'
import { usePictureHeight } from './usePictureHeight'

interface SourceCardsProps {
  sources: readonly Source[]
  onOpen: (address: string) => void
}

/** The articles that an answer comes from, one below the other. */
export function SourceCards({ sources, onOpen }: SourceCardsProps) {
  const { roles } = useTheme()
  const height = usePictureHeight()
  // There a picture as wide as the answer would fill the window.
  const isLow = useIsLow()
  if (sources.length === 0) return null
  return (
    <View style={styles.cards}>
      <AppTranslatableText variant="kicker" tone="textSecondary" role="heading">
        {sources.length === 1 ? 'Fuente' : 'Fuentes'}
      </AppTranslatableText>
      {sources.map(({ title, address, imageUrl, section, date }, index) => (
        <LinkPressable
          key={`${index} ${address}`}
          address={address}
          onPress={() => onOpen(address)}
          style={({ pressed }) => [styles.card, isLow && styles.beside, pressed && styles.pressed]}
        >
          <NetworkPicture
            url={imageUrl || undefined}
            alt=""
            style={[styles.picture, isLow ? styles.low : { height }]}
          />
          <View style={[styles.words, isLow && styles.half]}>
            <AppTranslatableText variant="title">{title || address}</AppTranslatableText>
            <View style={styles.foot}>
              <AppText
                variant="caption"
                aria-hidden
                style={[styles.number, { color: roles.onAccentSoft, backgroundColor: roles.accentSoft }]}
              >
                {index + 1}
              </AppText>
              <View style={styles.origin}>
                {[placeName(section), date].map(
                  (line, index) =>
                    line !== '' && (
                      <AppTranslatableText
                        key={index}
                        variant="label"
                        tone="textSecondary"
                        style={styles.line}
                      >
                        {line}
                      </AppTranslatableText>
                    ),
                )}
              </View>
            </View>
          </View>
        </LinkPressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  cards: { gap: space.m },
  card: { gap: space.m, marginBottom: space.m },
  beside: { flexDirection: 'row' },
  pressed: { opacity: 0.7 },
  picture: { borderRadius: radius.m, overflow: 'hidden' },
  low: { flex: 1, height: 150 },
  words: { gap: space.s },
  half: { flex: 1 },
  foot: { flexDirection: 'row', alignItems: 'flex-start', gap: space.s },
  number: {
    ...font('IBMPlexSans', 600),
    minWidth: 20,
    marginTop: 2,
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
    overflow: 'hidden',
    textAlign: 'center',
  },
  origin: { flex: 1 },
  line: font('IBMPlexSans', 400, true),
})
