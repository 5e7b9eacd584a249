import type { Story } from '../../content/types'
import type { Service } from '../../server/Newsroom'
import { onlyThisMachine } from '../../server/orders/onlyThisMachine'
import { pressFor } from '../../server/pressFor'

/**
 * The notifications that the push service would bring today, in its form: for whoever tries the app without that
 * service, which alone can deliver any.
 */
export const notifications: Service = async (server, newsroom) => {
  onlyThisMachine(server)
  server.get('/', async (request) => {
    const { edition, writer } = pressFor(request, newsroom)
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
