import { useEmbeds } from '@/features/embeds/EmbedsScope'
import { isKnownService, type SocialNetwork } from '@/features/embeds/model/networks'
import { pastedCode } from '@/features/news/html/pastedCode'
import type { BlockViewProps } from './BlockView'
import { isMoreThanPost, pageAddressIn, socialPostIn } from './embeddedPages'
import { HtmlBlockView } from './HtmlBlockView'
import { SocialPostView } from './SocialPostView'

const code = /<(?:iframe|blockquote|script|div)\b/i

/** What stands in the block of a network needn't come from there: any code that somebody has pasted is shown. */
export function SocialEmbedBlockView(props: BlockViewProps<SocialNetwork>) {
  const { type, data } = props
  const directory = useEmbeds().directory()
  // Some codes come as they stood in a script: class=\"…\", <\/p>.
  const text = data.text.replaceAll('\\', '').trim()
  const post = socialPostIn(text, type)
  const frame = !post && text.includes('<iframe') ? pageAddressIn(text) : ''
  const isPost = post ? !isMoreThanPost(text) : isKnownService(frame, directory)
  if (!isPost && code.test(text))
    return <HtmlBlockView {...props} type="html" data={{ html: pastedCode(text) }} />
  return <SocialPostView network={post?.network ?? type} post={post?.address} frame={frame} text={text} />
}
