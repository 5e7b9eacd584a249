import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppText, textVariants } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { bylineOf, imageSemanticsLabel } from '../model/itemTexts'
import type { CardProps } from './CardProps'
import { CardPressable } from './parts/CardPressable'
import { Headline } from './parts/Headline'
import { storyHeadline } from './parts/headlineStyles'

const drawingShape = 9 / 7
const line = { fontSize: 14, lineHeight: 19 }

/** Of their height, on the average of a text. */
const letterWidth = 0.55
/** So many find no room at the end of a line, since the next word has none. */
const lettersLost = 2
/** Other languages may need that much more room for the same. */
const translationGrowth = 1.2

/** On the smallest tablets it leaves room for the longest word of a title. */
const widestDrawing = 420
const drawingBesideWords = (width: number) => Math.min(widestDrawing, width * 0.6)
const lowestWideCard = 330

/** The drawing and all its words, which are often the joke: the pages of a pager have one height. */
export function cartoonCardHeight(
  article: Article,
  width: number,
  { growth, isTranslated, isWide }: { growth: number; isTranslated: boolean; isWide: boolean },
): number {
  const room = isWide ? width - drawingBesideWords(width) - space.xxl : width
  const heightOf = ({ length }: string, { fontSize, lineHeight }: typeof line) => {
    const lettersInLine = room / (letterWidth * fontSize * growth) - lettersLost
    const letters = isTranslated ? length * translationGrowth : length
    return Math.ceil(letters / lettersInLine) * lineHeight * growth
  }
  const { fontSize = 20, lineHeight = 24 } = storyHeadline(isWide ? 'wide' : 'quarter')
  const words =
    heightOf(article.title, { fontSize, lineHeight }) +
    heightOf(bylineOf(article), isWide ? textVariants.summary : line)
  return isWide
    ? Math.ceil(Math.max(lowestWideCard * growth, words + space.xs))
    : Math.ceil(width / drawingShape + words + 2 * space.m)
}

interface CartoonCardProps extends CardProps {
  isWide?: boolean
}

/** A cartoon is never cut: its frame belongs to the drawing. */
export const CartoonCard = memo(function CartoonCard({ article, width, onPress, isWide }: CartoonCardProps) {
  const words = bylineOf(article)
  // Without words of its own it has its artist's name, which is the same in every language.
  const Words = words === article.author ? AppText : AppTranslatableText
  const drawingWidth = isWide ? drawingBesideWords(width) : width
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
        aspectRatio={isWide ? undefined : drawingShape}
        fit="contain"
        style={[styles.drawing, isWide && { width: drawingWidth }]}
      />
      <View style={[styles.words, isWide && styles.beside]}>
        <Headline text={article.title} style={storyHeadline(isWide ? 'wide' : 'quarter')} />
        <Words variant="summary" style={!isWide && line}>
          {words}
        </Words>
      </View>
    </CardPressable>
  )
})

/** On tablets the words stand beside the drawing. */
export const CartoonCardWide = (props: CardProps) => <CartoonCard {...props} isWide />

const styles = StyleSheet.create({
  card: { flex: 1, gap: space.m },
  wide: { flexDirection: 'row', gap: space.xxl },
  drawing: { backgroundColor: 'transparent' },
  words: { gap: space.xs },
  beside: { flex: 1, justifyContent: 'center' },
})
