const siteDomain = 'youtube.com'
/** That of its player without cookies is the second. */
export const playerDomains = [siteDomain, 'youtube-nocookie.com']
export const shortDomain = 'youtu.be'
export const platformDomains = [...playerDomains, shortDomain]

export function isYouTubeLink(text: string): boolean {
  const lower = text.toLowerCase()
  return platformDomains.some((domain) => lower.includes(domain))
}

/** The platform also embeds whole lists and channels, by words as long as an id. No player of a single film has those. */
export const isFilmId = (text: string) => text !== 'videoseries' && text !== 'live_stream'

/** Where readers watch the film outside of the app. */
export function watchAddress(videoId: string): string {
  return `https://www.${siteDomain}/watch?v=${encodeURIComponent(videoId)}`
}

/** A video block holds an address or the bare id of the video. */
export function youtubeWatchUrlOf(text: string): string {
  const isId = /^[\w-]{11}$/.test(text.trim())
  return isId ? watchAddress(text.trim()) : text
}
