import type { SocialNetwork } from '@/features/embeds/model/networks'
import { SocialEmbed } from '@/features/embeds/views/SocialEmbed'
import type { BlockViewProps } from './BlockView'
import { EmbedCard } from './EmbedCard'
import { networkNameOf, pageAddressIn, socialPostAddress } from './embeddedPages'
import { SocialPostCard } from './SocialPostCard'
import { socialPostText } from './socialPostText'

/** A post of another network. Where it can't be had, its words, as far as the feed has them, and the way to it. */
export function SocialEmbedBlockView({ type, data }: Pick<BlockViewProps<SocialNetwork>, 'type' | 'data'>) {
  const network = networkNameOf(type)
  const frame = data.text.includes('<iframe') ? pageAddressIn(data.text) : ''
  const post = socialPostAddress(data.text, type)
  const title = type === 'spotify' ? `Audio en ${network}` : `Publicación en ${network}`
  return (
    <SocialEmbed
      key={post || frame}
      network={type}
      post={post}
      frame={frame}
      title={title}
      fallback={<PostCard type={type} title={title} text={data.text} address={post || frame} />}
    />
  )
}

interface PostCardProps {
  type: SocialNetwork
  title: string
  text: string
  address: string
}

function PostCard({ type, title, text, address }: PostCardProps) {
  const words = socialPostText(text)
  if (words) return <SocialPostCard network={networkNameOf(type)} post={words} address={address} />
  if (type === 'spotify' && address)
    return <EmbedCard icon="headphones" title={title} text="Toca para escucharlo" address={address} />
  const hint = address ? 'Toca para verla completa' : 'No hay redes sociales para este contenido'
  return <EmbedCard icon="message" title={title} text={hint} address={address} />
}
