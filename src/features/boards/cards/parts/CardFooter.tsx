import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { AppText } from '@/ui/text/AppText'
import { space } from '@/ui/theme'
import { ListenButton } from '../../audio/ListenButton'
import { bylineOf } from '../../model/itemTexts'
import { SaveButton } from './SaveButton'

interface CardFooterProps {
  article: Article
  color?: string
  isCentered?: boolean
}

/**
 * Who wrote it, and the ways to hear and to keep it, which go below a name that leaves them no room. That doesn't
 * depend on the headphones, for they may come later than the card.
 */
export function CardFooter({ article, color, isCentered }: CardFooterProps) {
  const byline = bylineOf(article)
  return (
    <View style={[styles.row, isCentered && styles.centered]}>
      {byline !== '' && (
        <AppText
          variant="caption"
          numberOfLines={3}
          style={[styles.byline, color !== undefined && { color }]}
        >
          {byline}
        </AppText>
      )}
      <View style={[styles.buttons, !isCentered && styles.atStart]}>
        <SaveButton article={article} color={color} />
        <ListenButton article={article} source="home_footer" color={color} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.m, rowGap: space.s },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  // Their room for a finger reaches beyond what is seen of them.
  atStart: { minWidth: 88, marginStart: -13, marginEnd: -13 },
  centered: { justifyContent: 'center' },
  byline: { flexShrink: 1, fontSize: 11, lineHeight: 15, letterSpacing: 0.5, textTransform: 'uppercase' },
})
