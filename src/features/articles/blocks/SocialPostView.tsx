import type { SocialNetwork } from '@/features/embeds/model/networks'
import { SocialEmbed } from '@/features/embeds/views/SocialEmbed'
import { EmbedCard } from './EmbedCard'
import { networkNameOf } from './embeddedPages'
import { SocialPostCard } from './SocialPostCard'
import { socialPostText } from './socialPostText'

interface SocialPostViewProps {
  network: SocialNetwork
  post?: string
  /** The frame of a code that doesn't name its post. */
  frame?: string
  text: string
}

/** A post of another network. Where it can't be had, its words, as far as the feed has them, and the way to it. */
export function SocialPostView({ network, post = '', frame = '', text }: SocialPostViewProps) {
  const name = networkNameOf(network)
  const title = network === 'spotify' ? `Audio en ${name}` : `Publicación en ${name}`
  return (
    <SocialEmbed
      key={post || frame}
      network={network}
      post={post}
      frame={frame}
      title={title}
      fallback={<PostCard type={network} title={title} text={text} address={post || frame} />}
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
