import { randomUUID } from 'node:crypto'
import type { FastifyRequest } from 'fastify'
import { z } from 'zod'
import type { Story } from '../../content/types'
import { layout } from '../../server/layout'
import type { Newsroom } from '../../server/Newsroom'
import { onlyThisMachine } from '../../server/orders/onlyThisMachine'
import { pageScript } from '../../server/pageScript'
import { pressFor } from '../../server/pressFor'
import { Refusal } from '../../server/Refusal'
import type { Server } from '../../server/Server'
import { deskForm } from './deskForm'
import type { PushLines } from './PushLines'

const order = z.object({
  /** Two with the same are one notification. */
  id: z.string().optional(),
  title: z.string().optional(),
  body: z.string().optional(),
  article: z.int().optional(),
  link: z.string().optional(),
  picture: z.string().optional(),
  /** As the app stores it: "ultima-hora". */
  topic: z.string().optional(),
  /** An e-mail address. */
  reader: z.string().optional(),
})

/** Where the newsroom sends notifications. Without an audience they go to everybody. */
export async function desk(server: Server, newsroom: Newsroom, lines: PushLines): Promise<void> {
  onlyThisMachine(server)

  /** What the push service would bring today, in its form; for people, a form to send one. */
  server.get('/', async (request, reply) => {
    const stories = pressFor(request, newsroom)
      .edition.latest()
      .filter(({ picture }) => picture)
      .slice(0, 8)
    if (!request.headers.accept?.includes('text/html'))
      return stories.map((story) => ({ ...aboutStory(request, story), isRead: false }))
    const script = await pageScript('services/notifications/desk.page.ts')
    const page = layout({ title: 'Notificaciones', body: deskForm(stories), embedded: true, script })
    return reply.type('text/html; charset=utf-8').send(page)
  })

  server.post('/', { schema: { body: order } }, async (request) => {
    const { id = `n-${randomUUID()}`, title, body, article, link, picture, topic, reader } = request.body
    const account = reader ? newsroom.readers.accounts.findByEmail(reader) : undefined
    if (reader && !account) throw new Refusal(404, 'No hay nadie con ese correo.')
    const press = pressFor(request, newsroom)
    const story = article === undefined ? undefined : press.edition.story(article)
    // One that nobody can read any more can only be told in words of its own.
    if (title === undefined && !story) throw new Refusal(404, 'Este artículo no existe.')

    const about = story ? aboutStory(request, story) : undefined
    const { origin } = press.addresses
    const launchUrl = link ?? about?.launchUrl ?? (article && `${origin}/app/articulo/${article}`)
    const imageUrl = picture ? new URL(picture, origin).href : about?.additionalData.imageUrl
    const data = { ...about?.additionalData, ...(article && { idNoticia: article }), launchUrl, imageUrl }
    const receivedAt = newsroom.clock().toISOString()
    const words = { title: title ?? about?.title, body: body ?? about?.body ?? '' }
    const notification = { id, ...words, launchUrl, data, receivedAt }
    return { readers: lines.send(notification, { topic, uid: account?.uid }) }
  })

  function aboutStory(request: FastifyRequest, story: Story) {
    const { edition, writer } = pressFor(request, newsroom)
    const { id, url, title, image, subtitle } = writer.item(story, { lead: true })
    return {
      id: `n-${id}`,
      title,
      body: subtitle,
      launchUrl: url,
      bigPicture: image,
      receivedAt: new Date(edition.published(story) * 1000).toISOString(),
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
