import { watchAddress } from '@/features/news/model/youtubeLinks'
import { extractFeedVideoId } from './videoLinks'

/** For other people: a player's address plays nothing outside of a page, and one without its scheme is no link to them. */
export function linkToShare(link: string): string {
  const film = extractFeedVideoId(link)
  return film && !/^https?:\/\/(?!.*\/embed\/)/i.test(link) ? watchAddress(film) : link
}
