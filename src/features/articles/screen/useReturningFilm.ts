import { type RefObject, useEffect } from 'react'
import { youtubeWatchUrlOf } from '@/features/news/model/youtubeLinks'
import { extractYouTubeVideoId } from '@/features/video/links/videoLinks'
import { useVideo } from '@/features/video/VideoScope'
import { usePage } from '@/navigation/RouterScope'
import type { LongListHandle } from '@/ui/lists/LongList'
import type { ArticleRow } from './articleRows'

/** A film that comes back from the small window finds its place before the reader. For observers. */
export function useReturningFilm(list: RefObject<LongListHandle | null>, rows: readonly ArticleRow[]) {
  const { overlay } = useVideo()
  const { isActive } = usePage()
  const film = isActive && overlay.isReturning ? overlay.shown?.film : undefined
  useEffect(() => {
    const row = film && rows.find(({ content }) => filmIn(content) === film)
    if (row) list.current?.reveal(row.key)
  }, [list, film, rows])
}

function filmIn(content: ArticleRow['content']): string | undefined {
  if (typeof content === 'string') return undefined
  if (content.type === 'youtube') return extractYouTubeVideoId(youtubeWatchUrlOf(content.data.text))
  return content.type === 'video' ? extractYouTubeVideoId(content.data.videoUrl) : undefined
}
