import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { type Column, holds, useColumn } from '@/ui/layout/columns'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useIsLow } from '@/ui/theme'
import { bylineOf, imageSemanticsLabel } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardPressable } from './parts/CardPressable'
import { Headline } from './parts/Headline'
import { storyHeadline } from './parts/headlineStyles'

const drawingShape = 9 / 7
/** Often it is the joke: letters to read, not those of a caption. */
const line = { fontSize: 14, lineHeight: 19 }

/** Of their height, on the average of a text. */
const letterWidth = 0.55
/** So many find no room at the end of a line, since the next word has none. */
const lettersLost = 2
/** Other languages may need that much more room for the same. */
const translationGrowth = 1.2

/** On the smallest tablets it leaves room for the longest word of a title. */
const drawingBesideWords = (width: number, isLow: boolean) =>
  Math.min((isLow ? 220 : 335) * drawingShape, width * 0.6)
const gapBeside = space.xl
const aroundWords = space.l

const headlineOf = (column: Column) => storyHeadline(holds(column, 'double') ? 'wide' : column)

/** The drawing and all its words, which are often the joke: the pages of a pager have one height. */
export function cartoonCardHeight(
  article: Article,
  width: number,
  {
    growth,
    isTranslated,
    isLow,
    column,
  }: { growth: number; isTranslated: boolean; isLow: boolean; column: Column },
): number {
  const isWide = holds(column, 'double')
  const drawingWidth = isWide ? drawingBesideWords(width, isLow) : width
  const room = isWide ? width - drawingWidth - gapBeside : width
  const heightOf = ({ length }: string, { fontSize, lineHeight }: typeof line) => {
    const lettersInLine = room / (letterWidth * fontSize * growth) - lettersLost
    const letters = isTranslated ? length * translationGrowth : length
    return Math.ceil(letters / lettersInLine) * lineHeight * growth
  }
  const { fontSize = 20, lineHeight = 24 } = headlineOf(column)
  const words =
    2 * aroundWords +
    space.xs +
    heightOf(article.title, { fontSize, lineHeight }) +
    heightOf(bylineOf(article), line)
  const drawing = drawingWidth / drawingShape
  return Math.ceil(isWide ? Math.max(drawing, words) : drawing + words)
}

interface CartoonCardProps extends CardProps {
  isWide?: boolean
}

/** A cartoon is never cut: its frame belongs to the drawing. */
export const CartoonCard = memo(function CartoonCard({ article, width, onPress, isWide }: CartoonCardProps) {
  const words = bylineOf(article)
  // Without words of its own it has its artist's name, which is the same in every language.
  const Words = words === article.author ? AppText : AppTranslatableText
  const column = useColumn(width)
  const isLow = useIsLow()
  const drawingWidth = isWide ? drawingBesideWords(width, isLow) : width
  return (
    <CardPressable
      article={article}
      onPress={onPress}
      hint="Doble toque para abrir la caricatura"
      style={[styles.card, isWide && styles.wide]}
    >
      <NetworkPicture
        url={article.image}
        alt={imageSemanticsLabel(article)}
        width={drawingWidth}
        aspectRatio={drawingShape}
        fit="contain"
        style={[styles.drawing, { width: drawingWidth }]}
      />
      <View style={[styles.words, isWide && styles.beside]}>
        <Headline text={article.title} style={headlineOf(column)} />
        <Words variant="summary" style={line}>
          {words}
        </Words>
      </View>
    </CardPressable>
  )
})

/** On tablets the words stand beside the drawing. */
export const CartoonCardWide = (props: CardProps) => <CartoonCard {...props} isWide />

const styles = StyleSheet.create({
  card: { flex: 1 },
  wide: { flexDirection: 'row', alignItems: 'flex-start', gap: gapBeside },
  drawing: { backgroundColor: 'transparent' },
  words: { gap: space.xs, paddingVertical: aroundWords },
  beside: { flex: 1 },
})
