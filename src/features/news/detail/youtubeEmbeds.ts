import { isOrIsBelow } from '@/navigation/links/ownSite'
import type { Attributes } from '../html/attributes'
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

/** The film that a frame plays. */
export function filmIn(frame: Attributes): BlockOf<'youtube'> | undefined {
  const source = frame.get('src')?.trim() ?? ''
  const text = youtubeFrame.test(source) ? youtubeEmbedToWatchUrl(source) : source
  return text === source ? undefined : { type: 'youtube', data: { text } }
}
