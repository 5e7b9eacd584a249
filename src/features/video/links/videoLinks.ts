import { isFilmId, platformDomains, shortDomain } from '@/features/news/model/youtubeLinks'
import { isOrIsBelow } from '@/navigation/links/ownSite'

/** What stands before an id in an address. */
const beforeIds = ['embed', 'shorts', 'live', 'v']

/** The id of the film that a link leads to. Links come from many hands, so anything that holds an id will do. */
export function extractYouTubeVideoId(link: string): string | undefined {
  const url = parseLoosely(link)
  // Films of other platforms have addresses of the same shape.
  if (url?.hostname.includes('.') && !isPlatformHost(url)) return undefined
  if (url) {
    const parts = partsOf(url)
    if (url.hostname.includes(shortDomain) && parts[0]) return parts[0]
    const watched = url.searchParams.get('v')?.trim()
    if (watched) return watched
    const place = parts.findIndex((part) => beforeIds.includes(part))
    const named = place >= 0 && parts[place + 1]
    if (named) return isFilmId(named) ? named : undefined
  }
  return /(?:v=|\/embed\/|youtu\.be\/|\/shorts\/)([\w-]{6,})/.exec(link)?.[1]
}

/** The same for items of feeds, which count as films only with a link that the platform itself would know. */
export function extractFeedVideoId(link: string): string {
  const url = parseLoosely(link)
  if (!url || !isPlatformHost(url)) return ''
  const [first = '', second = ''] = partsOf(url)
  if (url.hostname.includes(shortDomain)) return first
  const watched = url.searchParams.get('v')?.trim()
  if (watched) return watched
  return beforeIds.includes(first.toLowerCase()) && isFilmId(second) ? second : ''
}

const hosts = platformDomains.map((host) => host.replace('.', '\\.')).join('|')
const written = new RegExp(`(?:https?:)?//(?:www\\.)?(?:${hosts})[^"'\\s<>]*`)

/** The platform's link in a text that is one or holds one, such as the code of an embedded player; else "". */
export function findYouTubeUrl(text: string): string {
  const url = parseLoosely(text)
  if (url && isPlatformHost(url)) return text
  return written.exec(text)?.[0].replace(/^\/\//, 'https://') ?? ''
}

interface EmbeddedPlayer {
  showControls: boolean
  /** Whose player it is. */
  playerOrigin: string
  /** Origin of the page around the player: with no other does it talk. */
  home: string
}

/** The player never starts by itself: it is told to. */
export function buildYouTubeEmbedUrl(
  videoId: string,
  { showControls, playerOrigin, home }: EmbeddedPlayer,
): string {
  const controls = showControls ? '1' : '0'
  const bare = showControls ? '' : '&disablekb=1&iv_load_policy=3'
  return `${playerOrigin}/embed/${encodeURIComponent(videoId)}?playsinline=1&rel=0&modestbranding=1&controls=${controls}&fs=1&autoplay=0&start=0&enablejsapi=1${bare}&origin=${encodeURIComponent(home)}`
}

function isPlatformHost({ hostname }: URL): boolean {
  return platformDomains.some((domain) => isOrIsBelow(hostname, domain))
}

function partsOf({ pathname }: URL): string[] {
  return pathname.split('/').filter(Boolean)
}

function parse(link: string): URL | undefined {
  try {
    return new URL(link)
  } catch {
    return undefined
  }
}

/** Feeds leave the scheme out now and then, and a blank may have been copied along. */
function parseLoosely(link: string): URL | undefined {
  const text = link.trim().replace(/(%20)+$/, '')
  if (text === '') return undefined
  return parse(/^https?:\/\//i.test(text) ? text : `https://${text.replace(/^\/\//, '')}`)
}
