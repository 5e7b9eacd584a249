import { useMemo } from 'react'
import { HtmlText } from '@/features/news/html/HtmlText'
import { parseHtml } from '@/features/news/html/parseHtml'
import { readMoreLinkOf } from '@/features/news/html/readMoreLink'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { isRichText } from './embeddedPages'
import { HtmlBlockView } from './HtmlBlockView'
import { ReadMoreView } from './ReadMoreView'

export function ParagraphBlockView(props: BlockViewProps<'paragraph'>) {
  const { text } = props.data
  const { openLink } = useArticles()
  const style = useArticleText('body')
  // By the newsroom's own words for it, whatever language the reader has them in.
  const readMore = useMemo(() => readMoreLinkOf(parseHtml(text)), [text])
  // Pictures, posts and charts are pasted among the words, too.
  if (!isRichText(text)) return <HtmlBlockView {...props} type="html" data={{ html: text }} />
  if (readMore) return <ReadMoreView link={readMore} />
  return <HtmlText html={text} style={style} onLink={openLink} />
}
