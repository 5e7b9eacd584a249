import { useMemo } from 'react'
import { HtmlText } from '@/features/news/html/HtmlText'
import { parseHtml } from '@/features/news/html/parseHtml'
import { readMoreLinkOf } from '@/features/news/html/readMoreLink'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { ReadMoreView } from './ReadMoreView'

export function ParagraphBlockView({ data: { text } }: BlockViewProps<'paragraph'>) {
  const { openLink } = useArticles()
  const style = useArticleText('body')
  const written = useMemo(() => parseHtml(text), [text])
  // Only the newsroom's own words tell what such a paragraph is.
  const readMore = useMemo(() => readMoreLinkOf(written), [written])
  const html = useTranslated(readMore ? '' : text, 'html')
  const blocks = useMemo(() => (html === text ? written : parseHtml(html)), [html, text, written])
  if (readMore) return <ReadMoreView link={readMore} />
  return <HtmlText html={blocks} style={style} onLink={openLink} />
}
