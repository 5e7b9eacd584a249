import { youtubeWatchUrlOf } from '@/features/news/model/youtubeLinks'
import type { BlockViewProps } from './BlockView'
import { FilmInText } from './FilmInText'

export function YoutubeBlockView({ data, article }: BlockViewProps<'youtube'>) {
  return <FilmInText link={youtubeWatchUrlOf(data.text)} still={article.mainImageUrl} article={article} />
}
