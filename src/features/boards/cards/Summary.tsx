import { StyleSheet } from 'react-native'
import type { Article } from '@/features/articles/model/Article'
import { AppText } from '@/ui/text/AppText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { summaryOf } from '../model/itemTexts'
import { keepTogether } from '../model/keepTogether'

interface SummaryProps {
  article: Article
  numberOfLines?: number
  isCentered?: boolean
}

/** What the story is about. */
export function Summary({ article, numberOfLines = 4, isCentered }: SummaryProps) {
  const text = keepTogether(useTranslated(summaryOf(article)))
  if (text === '') return null
  return (
    <AppText
      variant="summary"
      numberOfLines={numberOfLines}
      style={[styles.text, isCentered && styles.centered]}
    >
      {text}
    </AppText>
  )
}

const styles = StyleSheet.create({
  text: { fontSize: 14, lineHeight: 20 },
  centered: { textAlign: 'center' },
})
