import type { BlockViewProps } from './BlockView'
import { EmbedCard } from './EmbedCard'

export function AudioBlockView({ data }: BlockViewProps<'audio'>) {
  return (
    <EmbedCard
      icon="headphones"
      title="Escuchar audio"
      text="Grabación que acompaña este artículo"
      address={data.audio}
    />
  )
}
