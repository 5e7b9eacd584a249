import { StyleSheet, View } from 'react-native'
import { formatDateSpanish } from '@/core/time/spanishDates'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { space } from '@/ui/theme'
import { ArticleAuthorCard, Dates } from './ArticleAuthorCard'
import { ElectionsBanner, isElections2026Article } from './ElectionsBanner'
import { SharedByline } from './SharedByline'

const pattern = "dd 'de' MMMM 'de' yyyy h:mm a"

/** Who wrote the article and when; without authors, when. */
export function ArticleBylines({ article }: { article: ArticleDetail }) {
  const { authors, publishedAt, lastModifiedAt } = article
  const isUpdated = lastModifiedAt !== undefined && lastModifiedAt.getTime() !== publishedAt?.getTime()
  const dates = {
    publishedText: formatDateSpanish(publishedAt, pattern),
    updatedText: isUpdated ? formatDateSpanish(lastModifiedAt, pattern) : undefined,
  }
  return (
    <View style={styles.bylines}>
      {authors.length === 1 && <ArticleAuthorCard author={authors[0]!} {...dates} />}
      {authors.length > 1 && <SharedByline authors={authors} {...dates} />}
      {authors.length === 0 && <Dates {...dates} />}
      {isElections2026Article(article) && <ElectionsBanner />}
    </View>
  )
}

const styles = StyleSheet.create({ bylines: { gap: space.m } })
