import { decodeEntities } from '@/core/text/entities'
import type { SocialNetwork } from '@/features/embeds/model/networks'
import { attributesOf } from '@/features/news/html/attributes'
import { htmlTokens } from '@/features/news/html/htmlTokens'
import { stripHtmlToText } from '@/features/news/html/stripHtmlToText'
import { isOrIsBelow } from '@/navigation/links/ownSite'

interface Network {
  name: string
  hosts: readonly string[]
  /** The part of an address's path that names a post. What follows tells of a picture in it, or where it was copied. */
  post: RegExp
  /** Where the path alone names none. */
  query?: readonly string[]
}

const networks: Readonly<Record<SocialNetwork, Network>> = {
  twitter: { name: 'X', hosts: ['twitter.com', 'x.com'], post: /^.*?\/status(?:es)?\/\d+/ },
  facebook: {
    name: 'Facebook',
    hosts: ['facebook.com', 'fb.watch'],
    post: /^.*\/(?:posts|permalink|story|videos?|watch|reel|photos?|share)\b.*/,
    query: ['story_fbid', 'fbid', 'v', 'id'],
  },
  instagram: { name: 'Instagram', hosts: ['instagram.com'], post: /^.*?\/(?:p|reels?|tv)\/[\w-]+\/?/ },
  tiktok: { name: 'TikTok', hosts: ['tiktok.com'], post: /^.*?\/(?:video|photo|v2)\/\d+/ },
  spotify: {
    name: 'Spotify',
    // Elsewhere podcasts go by the names of those who make them, which its frames don't know.
    hosts: ['open.spotify.com'],
    post: /\/(?:episode|show|track|album|playlist)\/\w+(?:\/video\b)?/,
  },
}

export function networkNameOf(network: SocialNetwork): string {
  return networks[network].name
}

interface SocialPost {
  readonly network: SocialNetwork
  readonly address: string
}

/**
 * The post of a block that holds its address or a network's whole embed code: one of the network that the block names, else
 * of any other. Other hosts are not believed.
 */
export function socialPostIn(text: string, named: SocialNetwork): SocialPost | undefined {
  const addresses = webAddressesIn(text.replaceAll('\\', '')).map(pageInPlugin)
  const others = Object.keys(networks) as SocialNetwork[]
  for (const network of [named, ...others]) {
    const { hosts, post, query = [] } = networks[network]
    const own = addresses.filter(
      (url) => hosts.some((host) => isOrIsBelow(url.hostname, host)) && url.pathname !== '/',
    )
    // Embed codes lead to people and tags, too. An address alone may be a short form of any kind.
    const found =
      own.find((url) => post.test(url.pathname)) ??
      (network === named && !text.includes('<') ? own[0] : undefined)
    if (!found) continue
    const [path = found.pathname] = post.exec(found.pathname) ?? []
    const names = new URLSearchParams([...found.searchParams].filter(([name]) => query.includes(name)))
    return { network, address: `${found.origin}${path}${`${names}` && `?${names}`}` }
  }
  return undefined
}

/** Facebook's frames name the post that they show in their query. */
function pageInPlugin(frame: URL): URL {
  const shown = frame.pathname.startsWith('/plugins/') ? frame.searchParams.get('href') : null
  return webAddressesIn(shown ?? '')[0] ?? frame
}

/** The page inside a piece of HTML: the source of its frame. Links may lead anywhere. */
export function pageAddressIn(html: string): string {
  const sources = htmlTokens(html).map((token) =>
    (token.kind === 'unreadable' && token.name === 'iframe') ||
    (token.kind === 'open' && token.name === 'embed')
      ? attributesOf(token.attributes).get('src')
      : undefined,
  )
  return webAddressesIn(sources.find(Boolean) ?? '')[0]?.href ?? ''
}

const postMarks: readonly [SocialNetwork, element: string, RegExp][] = [
  ['twitter', 'blockquote', /\btwitter-tweet\b/i],
  ['instagram', 'blockquote', /\binstagram-media\b/i],
  ['tiktok', 'blockquote', /\btiktok-embed\b/i],
  ['facebook', 'div', /\bfb-(?:post|video)\b/i],
]

/** This network's other kind of code. */
const framedPost = /\bfacebook\.com\/plugins\/post\.php/i

const pictures = /^(?:img|video|audio|svg|embed)$/

/** What a piece of HTML has to be seen: posts, other frames and charts, and whether words or pictures stand beside them. */
function contentsOf(html: string) {
  const posts: SocialNetwork[] = []
  let frames = 0
  let scripts = 0
  let hasMore = false
  let quotes = 0
  for (const token of htmlTokens(html)) {
    const { kind } = token
    if (kind === 'close') {
      if (token.name === 'blockquote') quotes = Math.max(0, quotes - 1)
      continue
    }
    if (quotes === 0) {
      if (kind === 'unreadable') {
        if (token.name === 'iframe' && framedPost.test(token.attributes)) posts.push('facebook')
        // A post brings one along; a second one draws something else.
        else if (token.name === 'iframe' || (token.name === 'script' && ++scripts > 1)) frames++
      } else hasMore ||= kind === 'text' ? stripHtmlToText(token.text) !== '' : pictures.test(token.name)
    }
    if (kind !== 'open') continue
    const post = postMarks.find(([, element, mark]) => element === token.name && mark.test(token.attributes))
    if (post) posts.push(post[0])
    // What somebody is quoted with beside a post is no part of it.
    if (token.name === 'blockquote' && (post || quotes > 0 || posts.includes('facebook'))) quotes++
  }
  return { posts, frames, hasMore, isWhole: quotes === 0 }
}

/** The network of a piece of HTML that is the code of one post and nothing else. */
export function networkOfLonePost(html: string): SocialNetwork | undefined {
  const { posts, frames, hasMore, isWhole } = contentsOf(html)
  // A quote that never ends may hold the rest of the article.
  return posts.length === 1 && frames === 0 && !hasMore && isWhole ? posts[0] : undefined
}

/** Whether the code of a post has another one beside it, or anything else that somebody has pasted along. */
export function isMoreThanPost(html: string): boolean {
  const { posts, frames, hasMore } = contentsOf(html)
  const count = posts.length + frames
  return count > 1 || (count === 1 && hasMore)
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
