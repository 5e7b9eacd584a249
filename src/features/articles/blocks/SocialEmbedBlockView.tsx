import type { BlockViewProps } from './BlockView'
import { EmbedCard } from './EmbedCard'
import { networkNameOf, pageAddressIn, type SocialNetwork, socialPostAddress } from './embeddedPages'
import { SocialPostCard } from './SocialPostCard'
import { socialPostText } from './socialPostText'

/** A post of another network: its words where the feed has them, and the way to it. */
export function SocialEmbedBlockView({ type, data }: BlockViewProps<SocialNetwork>) {
  const network = networkNameOf(type)
  const player = data.text.includes('<iframe') ? pageAddressIn(data.text) : ''
  const address = socialPostAddress(data.text, type) || player
  const post = socialPostText(data.text)
  if (post) return <SocialPostCard network={network} post={post} address={address} />
  if (type === 'spotify' && address) {
    return (
      <EmbedCard
        icon="headphones"
        title={`Audio en ${network}`}
        text="Toca para escucharlo"
        address={address}
      />
    )
  }
  const text = address ? 'Toca para verla completa' : 'No hay redes sociales para este contenido'
  return <EmbedCard icon="message" title={`Publicación en ${network}`} text={text} address={address} />
}
