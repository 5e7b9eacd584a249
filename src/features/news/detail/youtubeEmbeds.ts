import { isOrIsBelow } from '@/navigation/links/ownSite'
import { type Attributes, attributesOf } from '../html/attributes'
import { codeOf } from '../html/codeOf'
import { htmlTokens } from '../html/htmlTokens'
import { withoutScriptsOfPosts } from '../html/pastedCode'
import { showsSomething } from '../html/showsSomething'
import { splitAtFrames } from '../html/splitAtFrames'
import { isFilmId, playerDomains, watchAddress } from '../model/youtubeLinks'
import type { BlockOf } from './ArticleBlock'

const playerOptions = new Set([
  'v',
  'playsinline',
  'rel',
  'modestbranding',
  'controls',
  'autoplay',
  'enablejsapi',
  'fs',
  'origin',
  'iv_load_policy',
  'disablekb',
  'mute',
])

/** The address on which readers watch the video of an embedded player; any other text stays as it is. */
export function youtubeEmbedToWatchUrl(text: string): string {
  const url = parseLoosely(text.trim())
  if (!url || !playerDomains.some((domain) => isOrIsBelow(url.hostname, domain))) return text
  const id = /\/embed\/([\w-]{11})(?:\/|$)/i.exec(url.pathname)?.[1]
  if (id === undefined || !isFilmId(id)) return text

  const watchUrl = new URL(watchAddress(id))
  for (const [name, value] of url.searchParams) {
    if (!playerOptions.has(name.toLowerCase())) watchUrl.searchParams.append(name, value)
  }
  return watchUrl.href
}

function parseLoosely(text: string): URL | undefined {
  if (!/youtu/i.test(text)) return undefined
  try {
    return new URL(`https://${text.replace(/^(?:https?:)?\/\//i, '')}`)
  } catch {
    return undefined
  }
}

const youtubeFrame = /^(?:https?:)?\/\/(?:www\.)?youtube(?:-nocookie)?\.com\/embed\/[\w-]{11}/i

/** Video players that the newsroom pasted as HTML, and what stands around them. Nothing without a player. */
export function blocksAroundFilms(html: string): BlockOf<'youtube' | 'html'>[] {
  if (!/<iframe/i.test(html)) return []
  const code = withoutScriptsOfPosts(html)
  const parts = splitAtFrames(code, filmIn)
  if (parts.length > 0) return parts.map((part) => (typeof part === 'string' ? htmlBlock(part) : part))
  // The rest only works as a whole, and films don't play in there.
  const films: BlockOf<'youtube'>[] = []
  const others = htmlTokens(code).filter((token) => {
    const isFrame = token.kind === 'unreadable' && token.name === 'iframe'
    const film = isFrame && filmIn(attributesOf(token.attributes))
    if (film) films.push(film)
    return !film
  })
  if (films.length === 0) return []
  const rest = others.map(codeOf).join('')
  return showsSomething(rest) ? [htmlBlock(rest), ...films] : films
}

const htmlBlock = (html: string): BlockOf<'html'> => ({ type: 'html', data: { html } })

function filmIn(frame: Attributes): BlockOf<'youtube'> | undefined {
  const source = frame.get('src')?.trim() ?? ''
  const text = youtubeFrame.test(source) ? youtubeEmbedToWatchUrl(source) : source
  return text === source ? undefined : { type: 'youtube', data: { text } }
}
