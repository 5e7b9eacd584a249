import { StyleSheet, Text, View } from 'react-native'
import { joinSentences } from '@/core/text/joinSentences'
import type { SuggestedLinkCard } from '@/features/news/model/SuggestedLinkCard'
import { holds, useColumn } from '@/ui/layout/columns'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { useTranslations } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, space, useScreen, useTheme } from '@/ui/theme'
import { useArticleText } from '../blocks/articleType'

interface SideModuleItemCardProps {
  card: SuggestedLinkCard
  onPress: (card: SuggestedLinkCard) => void
}

/** The picture and what is white beside the words. */
const beside = 96 + 3 * space.l + 2 * space.xl

/** A newsletter, a channel or a special that the newsroom recommends. */
export function SideModuleItemCard({ card, onPress }: SideModuleItemCardProps) {
  const { roles } = useTheme()
  // Large letters need the whole line, and as many as there are words.
  const isBeside = holds(useColumn(useScreen().width - beside), 'half')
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
      style={({ pressed }) => [
        styles.card,
        !isBeside && styles.stack,
        { backgroundColor: roles.surfaceMuted },
        pressed && styles.pressed,
      ]}
    >
      {card.image !== '' && (
        <NetworkPicture url={card.image} alt="" fit={isLogo ? 'contain' : 'cover'} style={styles.picture} />
      )}
      <View style={isBeside ? styles.words : styles.below}>
        <Text numberOfLines={growth > 1 ? undefined : 4} style={[title, { color: roles.text }]}>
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
  card: {
    flexDirection: 'row',
    gap: space.l,
    padding: space.l,
    borderRadius: radius.m,
    marginVertical: space.s,
  },
  stack: { flexDirection: 'column' },
  below: { gap: space.xs },
  picture: { width: 96, height: 96, borderRadius: radius.s },
  words: { flex: 1, gap: space.xs, justifyContent: 'center' },
  pressed: { opacity: 0.7 },
})
