import { StyleSheet, Text, View } from 'react-native'
import { clamp } from '@/core/numbers/clamp'
import { joinSentences } from '@/core/text/joinSentences'
import type { SuggestedLinkCard } from '@/features/news/model/SuggestedLinkCard'
import { holds, useColumn } from '@/ui/layout/columns'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { font } from '@/ui/text/fonts'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslations } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, readingWidth, space, useScreen, useTheme } from '@/ui/theme'
import { useArticleText } from '../blocks/articleType'

interface SideModuleItemCardProps {
  card: SuggestedLinkCard
  onPress: (card: SuggestedLinkCard) => void
}

/** A newsletter, a channel or a special that the newsroom recommends. */
export function SideModuleItemCard({ card, onPress }: SideModuleItemCardProps) {
  const { roles } = useTheme()
  const { width, shortestSide } = useScreen()
  const column = Math.min(width - 2 * space.xl, readingWidth)
  const picture = shortestSide < 600 ? clamp(column * 0.45, 140, 220) : clamp(column * 0.28, 180, 300)
  // Large letters need the whole line, and as many as there are words.
  const isBeside = holds(useColumn(column - picture - space.m), 'half')
  const growth = useGrowth()
  const title = useArticleText('cardTitle')
  const text = useArticleText('note')
  const said = [card.title, card.text]
  // Logos are shown whole; photographs fill their frame.
  const isLogo = /kovarelo|[^a-z\d]logo|\.svg$/i.test(card.image.replace(/^https?:\/\/[^/]+/, ''))
  return (
    <LinkPressable
      address={card.url}
      accessibilityLabel={joinSentences(useTranslations(said) ?? said)}
      onPress={() => onPress(card)}
      style={({ pressed }) => [styles.card, !isBeside && styles.stack, pressed && styles.pressed]}
    >
      {card.image !== '' && (
        <NetworkPicture
          url={card.image}
          alt=""
          fit={isLogo ? 'contain' : 'cover'}
          style={
            isBeside ? [styles.picture, { width: picture, height: picture / (16 / 9) }] : styles.widePicture
          }
        />
      )}
      <View style={isBeside ? styles.words : styles.below}>
        <Text
          // As many as the other lists below an article give a headline: four would cut off its last words.
          numberOfLines={growth > 1 ? undefined : 6}
          style={[title, font('IBMPlexSans', 600), { color: roles.text }]}
        >
          <TranslatableTextBuilder text={card.title} />
        </Text>
        {card.text !== '' && (
          <Text numberOfLines={growth > 1 ? undefined : 8} style={[text, { color: roles.textSecondary }]}>
            <TranslatableTextBuilder text={card.text} />
          </Text>
        )}
      </View>
    </LinkPressable>
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.m, paddingVertical: 18 },
  stack: { flexDirection: 'column' },
  below: { gap: 6 },
  picture: { borderRadius: radius.s },
  widePicture: { width: '100%', aspectRatio: 16 / 9, borderRadius: radius.s },
  words: { flex: 1, gap: 6 },
  pressed: { opacity: 0.7 },
})
