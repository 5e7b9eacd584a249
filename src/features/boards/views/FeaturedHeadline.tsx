import { StyleSheet } from 'react-native'
import { articleAddress } from '@/features/news/model/articleAddress'
import { holds, useColumn } from '@/ui/layout/columns'
import { LinkPressable } from '@/ui/links/LinkPressable'
import { useTranslatedParts } from '@/ui/text/translation/useTranslated'
import { useHint } from '@/ui/text/useHint'
import { Headline } from '../cards/parts/Headline'
import { balanced, leadHeadline } from '../cards/parts/headlineStyles'
import { featuredTitleOf } from '../model/featuredTitle'
import type { BoardViewProps } from './BoardViewProps'

/** One story as nothing but a line of large type. */
export function FeaturedHeadline({ board, width, onPress }: BoardViewProps) {
  const article = board.articles[0]!
  const column = useColumn(width)
  const { kicker, headline } = featuredTitleOf(board)
  const label = useTranslatedParts([kicker.trim(), headline], ' ')
  const hint = useHint('Doble toque para abrir la noticia')
  if (kicker === '' && headline === '') return null
  return (
    <LinkPressable
      address={articleAddress(article)}
      accessibilityLabel={label}
      accessibilityHint={hint}
      onPress={() => onPress(article)}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <Headline
        text={headline}
        mark={kicker.trim()}
        style={[styles.text, leadHeadline(holds(column, 'phone') ? 'phone' : column, false), balanced]}
      />
    </LinkPressable>
  )
}

const styles = StyleSheet.create({ text: { maxWidth: 760 }, pressed: { opacity: 0.6 } })
