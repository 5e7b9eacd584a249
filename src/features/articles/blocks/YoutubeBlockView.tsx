import { useArticles } from '../ArticlesScope'
import { youtubeVideoOf } from '../model/youtubeLinks'
import type { BlockViewProps } from './BlockView'
import { PlayCard } from './PlayCard'

export function YoutubeBlockView({ data, article }: BlockViewProps<'youtube'>) {
  const { openLink } = useArticles()
  const { watchUrl, isShort } = youtubeVideoOf(data.text)
  return (
    <PlayCard
      picture={article.mainImageUrl}
      isUpright={isShort}
      label="Reproducir video"
      onPress={() => openLink(watchUrl)}
    />
  )
}
