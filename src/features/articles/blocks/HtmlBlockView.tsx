import { StyleSheet, View } from 'react-native'
import { type ForeignFrame, partsAroundFrames } from '@/features/embeds/html/partsAroundFrames'
import {
  extractLoneOwnSiteIframeUrl,
  isLiveElectionsPage,
  isOwnInfographicUrl,
} from '@/features/embeds/html/prepareEmbedHtml'
import { InfographicEmbed } from '@/features/embeds/infographics/InfographicEmbed'
import { HtmlEmbed } from '@/features/embeds/views/HtmlEmbed'
import { SiteEmbed } from '@/features/embeds/views/SiteEmbed'
import { textsHaveAnOrigin } from '@/features/embeds/views/useEmbedSource'
import { HtmlText } from '@/features/news/html/HtmlText'
import { isRichText } from '@/features/news/html/whatShows'
import { useWeb } from '@/features/web/WebScope'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { readingWidth, space, useScreen } from '@/ui/theme'
import { useArticles } from '../ArticlesScope'
import { useArticleText } from './articleType'
import type { BlockViewProps } from './BlockView'
import { EmbedCard, type EmbedCardProps } from './EmbedCard'
import { networkOfLonePost, pageAddressIn, socialPostIn } from './embeddedPages'
import { SocialPostView } from './SocialPostView'

/** Words are drawn as such; what needs a page of its own gets one, here in the article. */
export function HtmlBlockView(props: BlockViewProps<'html' | 'scribd'>) {
  const { type, article } = props
  const { html } = props.data
  const { openLink } = useArticles()
  const { hosts } = useWeb()
  const router = useRouter()
  const style = useArticleText('body')
  if (isRichText(html)) return <HtmlText html={html} style={style} onLink={openLink} />
  const page = extractLoneOwnSiteIframeUrl(html, hosts)
  if (page) return <PageInArticle address={page} />
  const network = networkOfLonePost(html)
  const post = network && socialPostIn(html, network)
  if (post) return <SocialPostView network={post.network} post={post.address} text={html} />
  const parts = textsHaveAnOrigin ? [] : partsAroundFrames(html, hosts)
  if (parts.length > 0)
    return (
      <View style={styles.parts}>
        {parts.map((part, place) =>
          typeof part === 'string' ? (
            <HtmlBlockView key={place} {...props} data={{ html: part }} />
          ) : (
            <FrameInArticle key={place} {...part} />
          ),
        )}
      </View>
    )
  const frame = pageAddressIn(html)
  // Without one it is whole on the article's page of the site only. As a link that would lead back to here.
  const openOnSite = () => router.push(locationOf('article-web-view', { url: article.url }))
  const place = frame ? { address: frame } : { address: article.url, onPress: openOnSite }
  const fallback =
    type === 'html' ? (
      <InteractiveCard {...place} />
    ) : (
      <EmbedCard icon="file" title="Documento" text="Toca para leerlo completo" {...place} />
    )
  return (
    <HtmlEmbed
      html={html}
      title={type === 'html' ? 'Contenido interactivo' : 'Documento'}
      fallback={fallback}
    />
  )
}

export function IframeBlockView({ data: { text, ...frame } }: BlockViewProps<'iframe'>) {
  return <FrameInArticle {...frame} address={text} />
}

/** Maps and players of others want to know who asks, which they can't inside a text. */
function FrameInArticle({ height, aspectRatio, ...page }: ForeignFrame & { title?: string }) {
  const width = Math.min(useScreen().width - 2 * space.xl, readingWidth)
  return <PageInArticle {...page} height={aspectRatio ? Math.round(width / aspectRatio) : height} />
}

interface PageInArticleProps {
  address: string
  height?: number
  title?: string
}

function PageInArticle({ address, height, title }: PageInArticleProps) {
  const { hosts } = useWeb()
  const { renderElectionResults } = useArticles()
  const fallback = <InteractiveCard address={address} />
  if (isOwnInfographicUrl(address, hosts))
    return <InfographicEmbed key={address} address={address} title={title} fallback={fallback} />
  const page = <SiteEmbed key={address} address={address} title={title} start={height} fallback={fallback} />
  if (!isLiveElectionsPage(address, hosts)) return page
  return (
    <View style={styles.parts}>
      {page}
      {renderElectionResults?.()}
    </View>
  )
}

function InteractiveCard(place: Pick<EmbedCardProps, 'address' | 'onPress'>) {
  return <EmbedCard icon="chart" title="Contenido interactivo" text="Toca para verlo completo" {...place} />
}

const styles = StyleSheet.create({ parts: { gap: 16 } })
