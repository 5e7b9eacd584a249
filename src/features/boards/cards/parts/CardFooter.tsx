import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { growsFrom } from '@/ui/layout/growsFrom'
import { AppText } from '@/ui/text/AppText'
import { useTranslations } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { space } from '@/ui/theme'
import { ListenButton } from '../../audio/ListenButton'
import type { BoardAudioSource } from '../../BoardsScope'
import { bylineOf } from '../../model/itemTexts'
import { SaveButton } from './SaveButton'

interface CardFooterProps {
  article: Article
  color?: string
  isCentered?: boolean
  /** All of it stands at the end of the line. */
  isAtEnd?: boolean
  /** By which way listeners come from here, for the analytics. */
  source?: BoardAudioSource
}

/** With less room than a long surname takes, a name stands on a line of its own. */
const nameRoom = 95
/** Of a capital and the gap behind it, at the usual size. */
const letterWidth = 7.8

/** The least room in which a byline takes two lines. */
function roomForTwoLines(byline: string): number {
  const ends = [...byline.matchAll(/\s|$/g)].map(({ index }) => index)
  return letterWidth * Math.min(...ends.map((end) => Math.max(end, byline.length - end - 1)))
}

/**
 * The last line of a card: who wrote it, and at its end the ways to hear and to keep it. A name has the same room with
 * and without headphones, for they may come later than the card.
 */
export function CardFooter({ article, color, isCentered, isAtEnd, source = 'home_footer' }: CardFooterProps) {
  const byline = bylineOf(article)
  const growth = useGrowth()
  const isWrapping = !isCentered && !isAtEnd
  const isName = byline === article.author && Boolean(article.authors?.length)
  // In capitals the paper's own way; in other languages all stand as they are written, also names, which stay the same.
  const translated = useTranslations([isName ? '' : byline])?.[0]
  return (
    <View style={[styles.row, isWrapping ? styles.wrapping : styles.close, isAtEnd && styles.toEnd]}>
      {byline !== '' && (
        <AppText
          variant="caption"
          // Nobody who wrote it is cut off: two names take three lines in half a column.
          numberOfLines={4}
          style={[
            styles.byline,
            translated === undefined && styles.capitals,
            isWrapping ? growsFrom(Math.max(nameRoom, roomForTwoLines(byline)) * growth) : styles.shrinking,
            color !== undefined && { color },
          ]}
        >
          {translated || byline}
        </AppText>
      )}
      <View style={[styles.buttons, isWrapping && styles.apart, !isCentered && styles.atEdge]}>
        <ListenButton article={article} source={source} color={color} />
        <SaveButton article={article} color={color} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', rowGap: 10 },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  // Their room for a finger reaches beyond what is seen of them.
  atEdge: { minWidth: 72, justifyContent: 'flex-end', marginEnd: -9 },
  apart: { marginStart: 'auto' },
  wrapping: { flexWrap: 'wrap' },
  close: { justifyContent: 'center', columnGap: space.s },
  toEnd: { justifyContent: 'flex-end' },
  byline: { fontSize: 11, lineHeight: 15 },
  shrinking: { flexShrink: 1 },
  capitals: { letterSpacing: 0.5, textTransform: 'uppercase' },
})
