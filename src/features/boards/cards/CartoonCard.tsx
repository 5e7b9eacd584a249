import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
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

/** The drawing and all its words, which are often the joke: the pages of a pager have one height. */
export function cartoonCardHeight(article: Article, width: number, growth: number): number {
  const heightOf = (text: string, { fontSize, lineHeight }: typeof line) =>
    Math.ceil((text.length * letterWidth * fontSize * growth) / width) * lineHeight * growth
  const { fontSize = 20, lineHeight = 24 } = storyHeadline('quarter')
  const words = heightOf(article.title, { fontSize, lineHeight }) + heightOf(bylineOf(article), line)
  return Math.ceil(width / drawingShape + words + 2 * space.m)
}

/** A cartoon is never cut: its frame belongs to the drawing. */
export const CartoonCard = memo(function CartoonCard({ article, width, onPress }: CardProps) {
  return (
    <CardPressable
      article={article}
      onPress={onPress}
      hint="Doble toque para abrir la caricatura"
      style={styles.card}
    >
      <NetworkPicture
        url={article.image}
        alt={imageSemanticsLabel(article)}
        width={width}
        aspectRatio={drawingShape}
        fit="contain"
        style={styles.drawing}
      />
      <CartoonWords article={article} />
    </CardPressable>
  )
})

/** On tablets the words stand beside the drawing. */
export const CartoonCardWide = memo(function CartoonCardWide({ article, onPress }: CardProps) {
  return (
    <CardPressable
      article={article}
      onPress={onPress}
      hint="Doble toque para abrir la caricatura"
      style={styles.wide}
    >
      <NetworkPicture
        url={article.image}
        alt={imageSemanticsLabel(article)}
        width={drawingWidth}
        fit="contain"
        style={styles.drawingBeside}
      />
      <View style={styles.beside}>
        <CartoonWords article={article} isLarge />
      </View>
    </CardPressable>
  )
})

function CartoonWords({ article, isLarge = false }: { article: Article; isLarge?: boolean }) {
  return (
    <View style={styles.words}>
      <Headline text={article.title} style={storyHeadline(isLarge ? 'wide' : 'quarter')} />
      <AppTranslatableText variant="summary" style={!isLarge && line}>
        {bylineOf(article)}
      </AppTranslatableText>
    </View>
  )
}

const drawingWidth = 420

const styles = StyleSheet.create({
  card: { flex: 1, gap: space.m },
  wide: { flex: 1, flexDirection: 'row', gap: space.xxl },
  drawing: { backgroundColor: 'transparent' },
  drawingBeside: { width: drawingWidth, backgroundColor: 'transparent' },
  beside: { flex: 1, justifyContent: 'center' },
  words: { gap: space.xs },
})
