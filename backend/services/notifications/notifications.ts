import { PassThrough } from 'node:stream'
import { z } from 'zod'
import type { Story } from '../../content/types'
import type { Service } from '../../server/Newsroom'
import { onlyThisMachine } from '../../server/orders/onlyThisMachine'
import { pressFor } from '../../server/pressFor'
import { Refusal } from '../../server/Refusal'

const order = z.object({ article: z.number().int() })

/**
 * Notifications for whoever has no push service, which alone reaches phones: `/notificaciones` brings them to open
 * browsers as they are sent. What the service would bring today, in its form, and sending one are for this machine.
 */
export const notifications: Service = async (server, newsroom) => {
  const readers = new Set<PassThrough>()

  server.get('/notificaciones', async (_, reply) => {
    const reader = new PassThrough()
    readers.add(reader)
    reply.raw.once('close', () => readers.delete(reader))
    reader.write(': \n\n')
    return reply.type('text/event-stream').header('Cache-Control', 'no-store').send(reader)
  })
  server.addHook('preClose', async () => {
    for (const reader of readers) reader.end()
  })

  await server.register(
    async (desk) => {
      onlyThisMachine(desk)
      desk.get('/', async (request) => {
        const { edition } = pressFor(request, newsroom)
        const stories = edition.latest().filter(({ picture }) => picture)
        return stories.slice(0, 8).map((story) => asNotification(request, story))
      })
      desk.post('/', async (request) => {
        const { article } = order.parse(request.body)
        const story = pressFor(request, newsroom)
          .edition.latest()
          .find(({ id }) => id === article)
        if (!story) throw new Refusal(404, 'No hay tal artículo.')
        const { launchUrl, additionalData: data, ...rest } = asNotification(request, story)
        for (const reader of readers)
          reader.write(`data: ${JSON.stringify({ ...rest, launchUrl, data })}\n\n`)
        return { readers: readers.size }
      })
    },
    { prefix: '/_newsroom/notifications' },
  )

  function asNotification(request: Parameters<typeof pressFor>[0], story: Story) {
    const { edition, writer } = pressFor(request, newsroom)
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
}
