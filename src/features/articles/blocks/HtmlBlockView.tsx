import { HtmlText } from '@/features/news/html/HtmlText'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { EmbedCard } from './EmbedCard'
import { isRichText, pageAddressIn } from './embeddedPages'

/** Words are drawn as such; anything that needs a page of its own is a card that opens it. */
export function HtmlBlockView({ type, data: { html }, article }: BlockViewProps<'html' | 'scribd'>) {
  const { openLink } = useArticles()
  const style = useArticleText('body')
  const address = pageAddressIn(html) || article.url
  if (isRichText(html)) return <HtmlText html={html} style={style} onLink={openLink} />
  if (type === 'html') return <InteractiveCard address={address} />
  return <EmbedCard icon="file" title="Documento" text="Toca para leerlo completo" address={address} />
}

export function IframeBlockView({ data, article }: BlockViewProps<'iframe'>) {
  return <InteractiveCard address={data.text || article.url} />
}

function InteractiveCard({ address }: { address: string }) {
  return (
    <EmbedCard icon="chart" title="Contenido interactivo" text="Toca para verlo completo" address={address} />
  )
}
