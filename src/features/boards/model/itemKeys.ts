import type { Article } from '@/features/news/model/Article'

/** Tells the items of a board apart across refreshes: what it is, and where it stands. */
export function boardItemKey({ id, mediaUrl, audioUrl }: Article, position: number): string {
  const name = id ? `id:${id}#` : mediaUrl ? `url:${mediaUrl}#` : audioUrl ? `audio:${audioUrl}#` : ''
  return `${name}idx:${position}`
}

export function boardItemWidgetKey(article: Article, position: number): string {
  return `${boardItemKey(article, position)}#${position}`
}

/** For two items, the first at the position, that share one card. */
export function pairKey(left: Article, right: Article, position: number): string {
  return `pair_${boardItemKey(left, position)}_${boardItemKey(right, position + 1)}`
}

/** The same video in the strip, in its copies and in the player. */
export function videoItemKey({ id, videoUrl, mediaUrl }: Article): string {
  return id > 0 ? `id:${id}` : `url:${videoUrl.trim() || mediaUrl}`
}
