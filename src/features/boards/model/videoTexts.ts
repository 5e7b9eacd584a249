import { capitalised } from '@/core/text/capitalised'
import { formatDateSpanish } from '@/core/time/spanishDates'
import type { Article } from '@/features/news/model/Article'
import { nameInPath } from '@/features/news/model/placeName'

/** "2:05" or "1:02:05"; "" when nobody knows. */
export function videoDurationText(durationSeconds = 0): string {
  if (durationSeconds <= 0) return ''
  const hours = Math.floor(durationSeconds / 3600)
  const minutes = Math.floor((durationSeconds % 3600) / 60)
  const seconds = String(Math.floor(durationSeconds % 60)).padStart(2, '0')
  return hours > 0 ? `${hours}:${String(minutes).padStart(2, '0')}:${seconds}` : `${minutes}:${seconds}`
}

/** "Marzo 8". */
export function videoDateText({ publishedAt }: Article): string {
  const text = publishedAt > 0 ? formatDateSpanish(new Date(publishedAt * 1000), 'MMMM d') : ''
  return capitalised(text ?? '')
}

/** "economia/empresas" is "Empresas". */
export function videoCategoryLabel({ category, section }: Article): string {
  return nameInPath(category.trim() || section) || 'Video'
}
