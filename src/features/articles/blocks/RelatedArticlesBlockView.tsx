import { View } from 'react-native'
import { formatAnalyticsLabel } from '@/core/analytics/formatAnalyticsLabel'
import type { Article } from '@/features/news/model/Article'
import { useArticles } from '../ArticlesScope'
import { ArticleCardView } from '../related/ArticleCardView'
import { useOpenArticle } from '../useOpenArticle'
import type { BlockViewProps } from './BlockView'
import { RuledSection } from './RuledSection'

export function RelatedArticlesBlockView({ data, article }: BlockViewProps<'relatedArticle'>) {
  const { logEvent } = useArticles()
  const openArticle = useOpenArticle()
  const open = (related: Article) => {
    logEvent('related_news', article, {
      Clic_Board_Temas_Relacionados: formatAnalyticsLabel(related.title || related.mediaUrl),
    })
    openArticle(related)
  }
  return (
    <RuledSection title={data.title} capitals="always">
      <View role="list">
        {data.articles.map((related, index) => (
          <View key={index} role="listitem">
            <ArticleCardView article={related} onPress={open} isFirst={index === 0} />
          </View>
        ))}
      </View>
    </RuledSection>
  )
}
