import type { Article } from '@/features/news/model/Article'

/** What makes an item the same news wherever it stands, also when it has no id. */
export function newsIdentityKey(item: Article): string {
  const { id, mediaUrl, audioUrl, title, lead, category, section } = item
  if (id) return `id:${id}`
  if (mediaUrl) return `url:${mediaUrl}`
  if (audioUrl) return `audio:${audioUrl}`
  if (title) return `title:${title}`
  return lead ? `lead:${lead}` : `news:${category}:${section}`
}

/** By which the buttons of a card tell whose they are. Where a story stands twice, both say the same. */
export const headlineId = ({ id }: Article) => (id ? `titular-${id}` : undefined)

/** The same video in the strip, in its copies and in the player. */
export function videoItemKey({ id, videoUrl }: Article): string {
  return id > 0 ? `id:${id}` : `url:${videoUrl.trim()}`
}
