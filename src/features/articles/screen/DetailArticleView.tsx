import { observer } from 'mobx-react-lite'
import { memo, useCallback, useMemo, useRef, useState } from 'react'
import { StyleSheet, View, type ViewInstance } from 'react-native'
import { shouldHideArticleAds } from '@/features/ads/adRules'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { pickUsableImageUrl } from '@/features/news/detail/mainImage'
import { isArticle } from '@/features/news/model/Article'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { articleArguments } from '@/navigation/screenArguments'
import { useBackButton } from '@/navigation/stack/useBackButton'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useWhenHere } from '@/navigation/useWhenHere'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LongList } from '@/ui/lists/LongList'
import { useKeptPlace } from '@/ui/lists/useKeptPlace'
import { useNewFailure } from '@/ui/loading/useNewFailure'
import { useRefresh } from '@/ui/loading/useRefresh'
import { useReloadOnReturn } from '@/ui/loading/useReloadOnReturn'
import { useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { ArticleBlockView } from '../blocks/ArticleBlockView'
import { TextStepScope } from '../blocks/articleType'
import { Column } from '../blocks/Column'
import { ArticleBylines } from '../byline/ArticleBylines'
import { ScreenshotSharing } from '../screenshot/ScreenshotSharing'
import { ArticleAd } from './ArticleAd'
import { ArticleFoot } from './ArticleFoot'
import { ArticleKicker } from './ArticleKicker'
import { ArticleLoadError } from './ArticleLoadError'
import { ArticleToolbar } from './ArticleToolbar'
import { type ArticleRow, articleRows } from './articleRows'
import { leaveArticle, ownWayBack } from './leaveArticle'
import { previewDetail } from './previewDetail'
import { TextSkeleton } from './TextSkeleton'
import { useArticleView } from './useArticleView'
import { useCalmTranslation } from './useCalmTranslation'
import { useReturningFilm } from './useReturningFilm'

/** One article. It shows its own id only, whatever else is being loaded. */
export const DetailArticleView = observer(function DetailArticleView() {
  const { entry, isActive } = usePage()
  const router = useRouter()
  const { articles, fontSize, renderTopic } = useArticles()
  const { roles } = useTheme()
  const insets = useSafeInsets()
  const onScroll = useCalmTranslation()
  const origin = useMemo(() => articleArguments(entry, isArticle), [entry])
  const { id, initialArticle, imageUrl } = origin
  const page = useMemo(() => articles.page(id || 0), [articles, id])
  const { value: article, refresh } = page.text
  const failure = useNewFailure(page.text, isActive)

  useArticleView(article, isActive, origin)

  // Coming back to an article that has aged meanwhile brings the newer text, from another page as from another app.
  useWhenHere(() => void articles.getDetailArticle(page), [articles, page])

  const leave = useCallback(() => {
    leaveArticle(router, origin)
    return true
  }, [router, origin])
  useBackButton(leave, isActive && ownWayBack(router, origin) !== undefined)
  // An older text stays on the screen while the newer one can't be had.
  useReloadOnReturn(article && failure, refresh)
  const pull = useRefresh(refresh, page.text)
  const preview = useMemo(
    () => (initialArticle?.id === id ? previewDetail(initialArticle, imageUrl) : undefined),
    [initialArticle, id, imageUrl],
  )
  const shown = useMemo(() => {
    if (!article) return preview
    // The picture that led here stands in where the article has none worth showing.
    const pictures = [article.mainImageUrl, preview?.mainImageUrl ?? imageUrl]
    return { ...article, mainImageUrl: pickUsableImageUrl(pictures) }
  }, [article, preview, imageUrl])
  usePageTitle(shown?.title || 'Artículo')
  const hasAds = useMemo(() => article !== undefined && !shouldHideArticleAds(article), [article])
  const hasTopic = renderTopic !== undefined && article !== undefined
  const rows = useMemo(
    () => (shown ? articleRows(shown, article !== undefined, { hasAdvertising: hasAds, hasTopic }) : []),
    [shown, article, hasAds, hasTopic],
  )

  const [isNearEnd, setNearEnd] = useState(false)
  const reading = useRef<ViewInstance>(null)

  const list = useKeptPlace(entry.key, article !== undefined)
  useReturningFilm(list, rows)

  const foot = article ? (
    <ArticleFoot article={article} page={page} hasAds={hasAds} isNear={isNearEnd} />
  ) : failure ? (
    <ArticleLoadError error={failure} isUnderHead={shown !== undefined} onRetry={refresh} />
  ) : (
    <TextSkeleton hasHeadline={!shown} />
  )

  return (
    <View style={[styles.screen, { backgroundColor: roles.background, paddingTop: insets.top }]}>
      <ArticleToolbar article={article} onBack={leave} />
      <TextStepScope value={fontSize.step}>
        {/* A picture of it shows no ground but its own: a dark article's pale words would go out on white. */}
        <View
          ref={reading}
          collapsable={false}
          style={[styles.reading, { backgroundColor: roles.background }]}
        >
          <LongList
            ref={list}
            items={rows}
            keyOf={(row) => row.key}
            renderItem={(row) => shown && <Row row={row} article={shown} />}
            header={shown && <ArticleKicker article={shown} section={preview?.category} />}
            footer={foot}
            estimatedHeight={160}
            onRefresh={pull}
            onScroll={onScroll}
            onEndReached={article && (() => setNearEnd(true))}
            label={shown?.title}
          />
        </View>
      </TextStepScope>
      <ScreenshotSharing article={article} isActive={isActive} part={reading} />
    </View>
  )
})

const Row = memo(function Row({ row, article }: { row: ArticleRow; article: ArticleDetail }) {
  return (
    <View style={{ paddingTop: row.spaceAbove }}>
      <RowContent content={row.content} article={article} />
    </View>
  )
})

function RowContent({ content, article }: Pick<ArticleRow, 'content'> & { article: ArticleDetail }) {
  const { renderTopic } = useArticles()
  if (content === 'advertising') return <ArticleAd place="text" />
  if (content !== 'topic' && content !== 'bylines')
    return <ArticleBlockView block={content} article={article} />
  return (
    <Column>{content === 'topic' ? renderTopic?.(article) : <ArticleBylines article={article} />}</Column>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 }, reading: { flex: 1 } })
