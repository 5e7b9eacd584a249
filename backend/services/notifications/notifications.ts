import type { Story } from '../../content/types'
import { Press } from '../../edition/Press'
import type { Service } from '../../server/Newsroom'
import { onlyThisMachine } from '../../server/onlyThisMachine'
import { originOf } from '../../server/Server'

/**
 * The notifications that the push service would bring today, in its form: for whoever tries the app without that
 * service, which alone can deliver any.
 */
export const notifications: Service = async (server, { content, clock }) => {
  onlyThisMachine(server)
  server.get('/', async (request) => {
    const { edition, writer } = new Press(content, originOf(request), clock())
    const stories = edition.latest().filter(({ picture }) => picture)
    const asNotification = (story: Story) => {
      const { id, url, title, image } = writer.item(story, { lead: true })
      return {
        id: `n-${id}`,
        title: 'Kovarelo',
        body: title,
        launchUrl: url,
        bigPicture: image,
        receivedAt: new Date(edition.published(story) * 1000).toISOString(),
        isRead: false,
        additionalData: {
          idNoticia: id,
          imageUrl: image,
          hasAudio: story.audio === true,
          launchUrl: url,
          type: story.kind,
        },
      }
    }
    return stories.slice(0, 8).map(asNotification)
  })
}
