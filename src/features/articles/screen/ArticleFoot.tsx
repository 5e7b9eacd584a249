import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { LatePiece } from '@/ui/late/LatePiece'
import { LateScreen } from '@/ui/late/LateScreen'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { FailureMessage } from '@/ui/loading/FailureMessage'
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
  const { environment, hasComments } = useArticles()
  const hasChannel = environment.get('WHATSAPP_CHANNEL_ID') !== undefined
  const { bottom } = useSafeInsets()
  return (
    <View style={[styles.foot, { paddingBottom: bottom + space.xxxl }]}>
      <Column>
        <TrustProjectNote />
        {hasAds && <ArticleAd place="foot" />}
        {isNear && article.url.trim() !== '' && hasComments() && (
          <Comments key={article.id} article={article} />
        )}
        <RelatedSections
          modules={visibleSideModules(page.lists.value ?? [], article, hasChannel)}
          advertising={hasAds && <ArticleAd place="sections" />}
        />
      </Column>
    </View>
  )
})

/** Most readers never get there, so its code comes with those who do. */
const comments = new LateScreen(
  async () => (await import('@/features/comments/LogoraComments')).LogoraComments,
)

function Comments({ article }: Pick<ArticleFootProps, 'article'>) {
  const { logEvent } = useArticles()
  return (
    <LatePiece
      screen={comments}
      given={{ article, logEvent: (event, parameters) => logEvent(event, article, parameters) }}
      renderFailure={(failure, onRetry) => (
        <FailureMessage
          icon="comment"
          title="No pudimos traer los comentarios"
          failure={failure}
          onRetry={onRetry}
          fillsPage={false}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({ foot: { paddingTop: space.xxl } })
