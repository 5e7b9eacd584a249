import { useMemo } from 'react'
import { HtmlText } from '@/features/news/html/HtmlText'
import { parseHtml } from '@/features/news/html/parseHtml'
import { readMoreLinkOf } from '@/features/news/html/readMoreLink'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { ReadMoreView } from './ReadMoreView'

export function ParagraphBlockView({ data }: BlockViewProps<'paragraph'>) {
  const { openLink } = useArticles()
  const style = useArticleText('body')
  const html = useTranslated(data.text, 'html')
  const blocks = useMemo(() => parseHtml(html), [html])
  const readMore = readMoreLinkOf(blocks)
  if (readMore) return <ReadMoreView link={readMore} />
  return <HtmlText html={blocks} style={style} onLink={openLink} />
}
