import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/ui/theme'
import type { Article } from '../model/Article'
import { ArticleCardView } from './ArticleCardView'

interface ArticleListProps {
  articles: readonly Article[]
  onPress: (article: Article) => void
}

export function ArticleList({ articles, onPress }: ArticleListProps) {
  const { roles } = useTheme()
  return (
    <View role="list">
      {articles.map((article, index) => (
        <Fragment key={`${article.id} ${index}`}>
          {index > 0 && <View style={[styles.line, { backgroundColor: roles.divider }]} />}
          <ArticleCardView article={article} onPress={onPress} />
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ line: { height: StyleSheet.hairlineWidth } })
