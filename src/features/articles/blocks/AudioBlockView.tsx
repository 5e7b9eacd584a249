import { ArticleAudioBlock } from '@/features/audio/bar/ArticleAudioBlock'
import type { BlockViewProps } from './BlockView'

export function AudioBlockView({ data, article }: BlockViewProps<'audio'>) {
  return <ArticleAudioBlock audioUrl={data.audio} imageUrl={data.image} title={article.title} />
}
