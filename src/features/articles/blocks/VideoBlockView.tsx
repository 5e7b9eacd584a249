import type { BlockViewProps } from './BlockView'
import { FilmInText } from './FilmInText'

export function VideoBlockView({ data, article }: BlockViewProps<'video'>) {
  const { videoUrl, image, title, description } = data
  return (
    <FilmInText
      link={videoUrl}
      still={image}
      title={title}
      caption={description || title}
      article={article}
    />
  )
}
