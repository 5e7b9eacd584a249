import { z } from 'zod'
import { Addresses } from '../../../edition/Addresses'
import { readVideoId } from '../../../edition/articleItem'
import type { Content } from '../../../edition/Edition'
import { pictureSizes } from '../../../edition/pictureSizes'
import { Refusal } from '../../../server/Refusal'
import { originOf, type Server } from '../../../server/Server'
import { missingFilmPage, playerPage } from './playerPage'

const params = z.object({ video: z.string() })
const query = z.object({ controls: z.string().optional() })

/** "/embed/<video>" and "/vi/<video>/hqdefault.jpg", as the video platform has them. */
export function video(server: Server, content: Content): void {
  function film(origin: string, video: string) {
    const { id: wanted, isUpright } = readVideoId(video) ?? {}
    const story = content.stories.find(({ id }) => id === wanted)
    if (!story?.picture || isUpright === undefined) return undefined
    const addresses = new Addresses(origin)
    const pictures = [
      story.picture,
      ...story.body.flatMap((block) => (block.kind === 'picture' ? [block.picture] : [])),
    ].map((picture, index) =>
      addresses.picture(
        index === 0 ? String(story.id) : `${story.id}-${index}`,
        isUpright ? pictureSizes.uprightFilm : pictureSizes.lead(picture),
      ),
    )
    return {
      title: story.title,
      pictures,
      sound: addresses.spokenSummary(story.id),
      seconds: story.videoSeconds ?? 60,
      isUpright,
    }
  }

  server.get('/embed/:video', { schema: { params, querystring: query } }, async (request, reply) => {
    const controls = request.query.controls !== '0'
    const found = film(originOf(request), request.params.video)
    const page = found ? playerPage({ ...found, controls }) : missingFilmPage
    return reply.type('text/html; charset=utf-8').send(page)
  })
  server.get('/vi/:video/:size', { schema: { params } }, async (request, reply) => {
    const still = film(originOf(request), request.params.video)?.pictures[0]
    if (!still) throw new Refusal(404, 'No hay tal video.')
    return reply.redirect(still)
  })
}
