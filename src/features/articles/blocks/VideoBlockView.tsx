import { useArticles } from '../ArticlesScope'
import type { BlockViewProps } from './BlockView'
import { PlayCard } from './PlayCard'

export function VideoBlockView({ data }: BlockViewProps<'video'>) {
  const { openLink } = useArticles()
  return (
    <PlayCard
      picture={data.image}
      label={`Reproducir video: ${data.title || data.description}`}
      caption={data.description || data.title}
      onPress={() => openLink(data.videoUrl)}
    />
  )
}
