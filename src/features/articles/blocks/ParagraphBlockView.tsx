import { useMemo } from 'react'
import { HtmlText } from '@/features/news/html/HtmlText'
import { parseHtml } from '@/features/news/html/parseHtml'
import { readMoreLinkOf } from '@/features/news/html/readMoreLink'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { ReadMoreView } from './ReadMoreView'

export function ParagraphBlockView({ data: { text } }: BlockViewProps<'paragraph'>) {
  const { openLink } = useArticles()
  const style = useArticleText('body')
  // By the newsroom's own words for it, whatever language the reader has them in.
  const readMore = useMemo(() => readMoreLinkOf(parseHtml(text)), [text])
  if (readMore) return <ReadMoreView link={readMore} />
  return <HtmlText html={text} style={style} onLink={openLink} />
}
