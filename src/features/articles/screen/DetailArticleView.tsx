import { observer } from 'mobx-react-lite'
import { memo, useCallback, useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { pickUsableImageUrl } from '@/features/news/detail/mainImage'
import { isArticle } from '@/features/news/model/Article'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { articleArguments } from '@/navigation/screenArguments'
import { useBackButton } from '@/navigation/useBackButton'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { LongList } from '@/ui/lists/LongList'
import { useTheme } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { ArticleBlockView } from '../blocks/ArticleBlockView'
import { TextStepScope } from '../blocks/articleType'
import { Column } from '../blocks/Column'
import { ArticleBylines } from '../byline/ArticleBylines'
import { ArticleFoot } from './ArticleFoot'
import { ArticleKicker } from './ArticleKicker'
import { ArticleLoadError } from './ArticleLoadError'
import { ArticleToolbar } from './ArticleToolbar'
import { type ArticleRow, articleRows } from './articleRows'
import { leadsToPageBelow, leaveArticle } from './leaveArticle'
import { previewDetail } from './previewDetail'
import { TextSkeleton } from './TextSkeleton'
import { useCalmTranslation } from './useCalmTranslation'
import { useReturningFilm } from './useReturningFilm'

/** One article. It shows its own id only, whatever else is being loaded. */
export const DetailArticleView = observer(function DetailArticleView() {
  const { entry, isActive } = usePage()
  const router = useRouter()
  const { articles, fontSize } = useArticles()
  const { roles } = useTheme()
  const insets = useSafeInsets()
  const onScroll = useCalmTranslation()
  const origin = useMemo(() => articleArguments(entry, isArticle), [entry])
  const { id, initialArticle, imageUrl } = origin
  const page = useMemo(() => articles.page(id || 0), [articles, id])
  const { article, loadError } = page

  // Coming back to an article that has aged meanwhile brings the newer text.
  useEffect(() => {
    if (isActive) void articles.getDetailArticle(page)
  }, [articles, page, isActive])

  const leave = useCallback(() => {
    if (isActive) leaveArticle(router, origin)
    return isActive
  }, [router, origin, isActive])
  useBackButton(leave, isActive && !leadsToPageBelow(router, origin))
  const reload = useCallback(() => articles.getDetailArticle(page, { forceRefresh: true }), [articles, page])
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
  const rows = useMemo(() => (shown ? articleRows(shown, article !== undefined) : []), [shown, article])
  const list = useReturningFilm(rows)

  const foot = article ? (
    <ArticleFoot article={article} page={page} />
  ) : loadError ? (
    <ArticleLoadError error={loadError} isUnderHead={shown !== undefined} onRetry={() => void reload()} />
  ) : (
    <TextSkeleton hasHeadline={!shown} />
  )

  return (
    <View style={[styles.screen, { backgroundColor: roles.background, paddingTop: insets.top }]}>
      <ArticleToolbar article={article} onBack={leave} />
      <TextStepScope value={fontSize.step}>
        <LongList
          ref={list}
          items={rows}
          keyOf={(row) => row.key}
          renderItem={(row) => shown && <Row row={row} article={shown} />}
          header={shown && <ArticleKicker article={shown} section={preview?.category} />}
          footer={foot}
          estimatedHeight={160}
          onRefresh={reload}
          onScroll={onScroll}
          label={shown?.title}
        />
      </TextStepScope>
    </View>
  )
})

const Row = memo(function Row({ row, article }: { row: ArticleRow; article: ArticleDetail }) {
  return (
    <View style={{ paddingTop: row.spaceAbove }}>
      {row.content === 'bylines' ? (
        <Column>
          <ArticleBylines article={article} />
        </Column>
      ) : (
        <ArticleBlockView block={row.content} article={article} />
      )}
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 } })
