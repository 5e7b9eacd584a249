import { decodeEntities } from '@/core/text/entities'
import type { SocialNetwork } from '@/features/embeds/model/networks'
import { attributesOf } from '@/features/news/html/attributes'
import { htmlTokens } from '@/features/news/html/htmlTokens'
import { stripHtmlToText } from '@/features/news/html/stripHtmlToText'
import { isOrIsBelow } from '@/navigation/links/ownSite'

const networks = {
  twitter: { name: 'X', hosts: ['twitter.com', 'x.com'] },
  facebook: { name: 'Facebook', hosts: ['facebook.com', 'fb.watch'] },
  instagram: { name: 'Instagram', hosts: ['instagram.com'] },
  tiktok: { name: 'TikTok', hosts: ['tiktok.com'] },
  spotify: { name: 'Spotify', hosts: ['spotify.com'] },
} as const satisfies Record<SocialNetwork, { name: string; hosts: readonly string[] }>

export function networkNameOf(network: SocialNetwork): string {
  return networks[network].name
}

/** The post of a block that holds its address or the network's whole embed code. Other hosts are not believed. */
export function socialPostAddress(text: string, network: SocialNetwork): string {
  const addresses = webAddressesIn(text.replaceAll('\\', ''))
  const { hosts } = networks[network]
  const posts = addresses.filter(
    (url) => hosts.some((host) => isOrIsBelow(url.hostname, host)) && url.pathname !== '/',
  )
  // The last link of an embed code is the post; those before it lead to people and tags named in it.
  const post =
    posts.find((url) => /\/(p|reel|tv|status|video|posts|episode|track|show)\//.test(url.pathname)) ??
    posts.at(-1)
  if (!post) return ''
  return `${post.origin}${post.pathname.replace(/^\/embed(?=\/)/, '').replace(/\/embed\b.*$/, '/')}`
}

/** The page inside a piece of HTML: the source of its frame, else its first link. */
export function pageAddressIn(html: string): string {
  const sources = htmlTokens(html).map((token) =>
    (token.kind === 'unreadable' && token.name === 'iframe') ||
    (token.kind === 'open' && token.name === 'embed')
      ? attributesOf(token.attributes).get('src')
      : undefined,
  )
  return webAddressesIn(sources.find(Boolean) ?? html)[0]?.href ?? ''
}

const postMarks: readonly [SocialNetwork, element: string, RegExp][] = [
  ['twitter', 'blockquote', /\btwitter-tweet\b/i],
  ['instagram', 'blockquote', /\binstagram-media\b/i],
  ['tiktok', 'blockquote', /\btiktok-embed\b/i],
  ['facebook', 'div', /\bfb-post\b/i],
]

/** The network of a piece of HTML that is the code of one post and nothing else. */
export function networkOfLonePost(html: string): SocialNetwork | undefined {
  const found: SocialNetwork[] = []
  let quotes = 0
  for (const token of htmlTokens(html)) {
    const { kind } = token
    if (kind === 'text' && quotes === 0 && stripHtmlToText(token.text) !== '') return undefined
    if (kind === 'close' && token.name === 'blockquote') quotes = Math.max(0, quotes - 1)
    if (kind !== 'open') continue
    if (token.name === 'blockquote') quotes++
    const post = postMarks.find(([, element, mark]) => element === token.name && mark.test(token.attributes))
    if (post) found.push(post[0])
  }
  // A quote that never ends may hold the rest of the article.
  return found.length === 1 && quotes === 0 ? found[0] : undefined
}

/** HTML that needs no page of its own: words, links, lists and simple tables. */
export function isRichText(html: string): boolean {
  const needsPage = /<(?:iframe|embed|object|script|style|form|img|svg|video|audio|canvas)\b/i.test(html)
  return !needsPage && !hasIntricateTable(html)
}

/** Cells over several rows, and tables within tables. */
function hasIntricateTable(html: string): boolean {
  if (/\srowspan\s*=\s*["']?(?!1\b)\d/i.test(html)) return true
  let open = 0
  for (const [, slash] of html.matchAll(/<(\/?)table\b/gi)) {
    open += slash ? -1 : 1
    if (open > 1) return true
  }
  return false
}

function webAddressesIn(text: string): URL[] {
  const found = decodeEntities(text).match(/(?:https?:)?\/\/[^\s"'<>]+/gi) ?? []
  return found.flatMap((address) => {
    try {
      return [new URL(address.startsWith('//') ? `https:${address}` : address)]
    } catch {
      return []
    }
  })
}
