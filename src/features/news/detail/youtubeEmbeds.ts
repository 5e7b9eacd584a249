import { isOrIsBelow } from '@/navigation/links/ownSite'
import { framesIn } from '../html/attributes'
import { isFilmId, playerDomains, watchAddress } from '../model/youtubeLinks'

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

/** The watch address of a video player that the newsroom pasted as HTML. */
export function youtubeFromHtml(html: string): string | undefined {
  const sources = framesIn(html).map((frame) => frame.get('src')?.trim() ?? '')
  const source = sources.find((each) => youtubeFrame.test(each))
  if (source === undefined) return undefined
  const watchUrl = youtubeEmbedToWatchUrl(source)
  return watchUrl === source ? undefined : watchUrl
}
