import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { articleAddress } from '@/features/news/model/articleAddress'
import { holds, useColumn } from '@/ui/layout/columns'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { useHint } from '@/ui/text/useHint'
import { radius, space, useTheme } from '@/ui/theme'
import type { CardProps } from './CardProps'
import { Headline } from './parts/Headline'
import { storyHeadline } from './parts/headlineStyles'

/** A game to play inside the app. */
export const GameCard = memo(function GameCard({ article, width, onPress }: CardProps) {
  const { roles } = useTheme()
  const isNarrow = !holds(useColumn(width), 'slim')
  return (
    <LinkPressable
      address={articleAddress(article)}
      accessibilityLabel={useTranslatedLabel(article.title ? `Juego: ${article.title}` : 'Juego interactivo')}
      accessibilityHint={useHint('Doble toque para jugar')}
      onPress={() => onPress(article)}
      style={({ pressed }) => [styles.card, isNarrow && styles.upright, pressed && styles.pressed]}
    >
      <View style={styles.words}>
        <Headline text={article.title} style={storyHeadline('quarter')} />
        {article.text !== '' && article.text !== article.title && (
          <AppTranslatableText variant="summary" numberOfLines={3}>
            {article.text}
          </AppTranslatableText>
        )}
        <View style={[styles.play, { borderColor: roles.text }]}>
          <AppTranslatableText variant="label" tone="text" style={styles.playText}>
            JUEGA
          </AppTranslatableText>
        </View>
      </View>
      <NetworkPicture
        url={article.image}
        alt={article.imageIa}
        aspectRatio={1}
        width={100}
        style={styles.picture}
      />
    </LinkPressable>
  )
})

const styles = StyleSheet.create({
  // No frame: words and picture are in line with the cards above and below, and its text is set as theirs.
  card: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: 10 },
  upright: { flexDirection: 'column-reverse' },
  picture: { width: 100 },
  words: { flexShrink: 1, gap: space.xs },
  /** Looks like a button; the whole card is one. */
  play: {
    alignSelf: 'flex-start',
    alignItems: 'center',
    minWidth: 100,
    marginTop: 6,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  playText: font('IBMPlexSans', 700),
  pressed: { opacity: 0.6 },
})
