import { isOrIsBelow } from '@/navigation/links/ownSite'

const siteDomain = 'youtube.com'
/** That of its player without cookies is the second. */
const playerDomains = [siteDomain, 'youtube-nocookie.com']
export const shortDomain = 'youtu.be'
export const platformDomains = [...playerDomains, shortDomain]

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

export function isYouTubeLink(text: string): boolean {
  const lower = text.toLowerCase()
  return platformDomains.some((domain) => lower.includes(domain))
}

/** Where readers watch the film outside of the app. */
export function watchAddress(videoId: string): string {
  return `https://www.${siteDomain}/watch?v=${encodeURIComponent(videoId)}`
}

/** The address on which readers watch the video of an embedded player; any other text stays as it is. */
export function youtubeEmbedToWatchUrl(text: string): string {
  const url = parseLoosely(text.trim())
  if (!url || !playerDomains.some((domain) => isOrIsBelow(url.hostname, domain))) return text
  const id = /\/embed\/([\w-]{11})(?:\/|$)/i.exec(url.pathname)?.[1]
  if (id === undefined) return text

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

/** A video block holds an address or the bare id of the video. */
export function youtubeWatchUrlOf(text: string): string {
  const isId = /^[\w-]{11}$/.test(text.trim())
  return isId ? watchAddress(text.trim()) : text
}
