import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { space } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { Column } from '../blocks/Column'
import { visibleSideModules } from '../related/moreNews'
import { RelatedSections } from '../related/RelatedSections'
import type { ArticlePage } from '../store/ArticlePage'
import { TrustProjectNote } from '../trust/TrustProjectNote'
import { ArticleAd } from './ArticleAd'

interface ArticleFootProps {
  article: ArticleDetail
  page: ArticlePage
  hasAds: boolean
  /** The reader has come near the end of the text. */
  isNear: boolean
}

/** What stands under the text. The lists of the section come after it and leave the text untouched. */
export const ArticleFoot = observer(function ArticleFoot({
  article,
  page,
  hasAds,
  isNear,
}: ArticleFootProps) {
  const { renderComments } = useArticles()
  const { bottom } = useSafeInsets()
  return (
    <View style={[styles.foot, { paddingBottom: bottom + space.xxxl }]}>
      <Column>
        <TrustProjectNote />
        {hasAds && <ArticleAd place="foot" />}
        {isNear && article.url.trim() !== '' && renderComments(article)}
        <RelatedSections
          modules={visibleSideModules(page.lists.value ?? [], article)}
          advertising={hasAds && <ArticleAd place="sections" />}
        />
      </Column>
    </View>
  )
})

const styles = StyleSheet.create({ foot: { paddingTop: space.xxl } })
