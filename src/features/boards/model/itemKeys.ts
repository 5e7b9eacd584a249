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

/** The same video in the strip, in its copies and in the player. */
export function videoItemKey({ id, videoUrl, mediaUrl }: Article): string {
  return id > 0 ? `id:${id}` : `url:${videoUrl.trim() || mediaUrl}`
}
