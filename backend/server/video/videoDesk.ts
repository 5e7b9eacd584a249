import { Addresses } from '../../feeds/Addresses'
import { storyOfVideo } from '../../feeds/articleItem'
import type { Content } from '../../feeds/Edition'
import { pictureSizes } from '../../feeds/pictureSizes'
import { sendHtml } from '../answer'
import type { Desk } from '../Exchange'
import { playerPage } from './playerPage'

/** "/embed/<video>" and "/vi/<video>/hqdefault.jpg", as the video platform has them. */
const address = /^\/(embed|vi)\/([\w-]{11})(?:\/[a-z0-9]+\.(?:jpg|webp))?$/

export function videoDesk(content: Content): Desk {
  return (exchange) => {
    const [, kind, video = ''] = address.exec(exchange.path) ?? []
    const story = content.stories.find(({ id }) => id === storyOfVideo(video))
    if (!story?.picture) return false
    const addresses = new Addresses(exchange.origin)
    const pictures = [
      story.picture,
      ...story.body.flatMap((block) => (block.kind === 'picture' ? [block.picture] : [])),
    ].map((picture, index) =>
      addresses.picture(index === 0 ? String(story.id) : `${story.id}-${index}`, pictureSizes.lead(picture)),
    )
    if (kind === 'vi') {
      exchange.response.writeHead(302, { Location: pictures[0] }).end()
      return true
    }
    const page = playerPage({
      title: story.title,
      pictures,
      sound: addresses.spokenSummary(story.id),
      seconds: story.videoSeconds ?? 60,
      controls: exchange.query.get('controls') !== '0',
    })
    return sendHtml(exchange, page)
  }
}
