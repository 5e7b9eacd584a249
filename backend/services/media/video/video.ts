import { z } from 'zod'
import { Addresses } from '../../../edition/Addresses'
import { isShortVideo, storyOfVideo } from '../../../edition/articleItem'
import type { Content } from '../../../edition/Edition'
import { pictureSizes } from '../../../edition/pictureSizes'
import { Refusal } from '../../../server/Refusal'
import { originOf, type Server } from '../../../server/Server'
import { filmProblems, missingFilmPage, playerPage, silentPage } from './playerPage'

const params = z.object({ video: z.string() })
const query = z.object({ controls: z.string().optional() })

/** Films that are there and can't be seen, for who builds or tests players. */
const troubled: Record<string, string> = {
  kv_0000150B: missingFilmPage(filmProblems.notToBeEmbedded),
  kv_0000408B: silentPage,
}

/** "/embed/<video>" and "/vi/<video>/hqdefault.jpg", as the video platform has them. */
export function video(server: Server, content: Content): void {
  function film(origin: string, video: string) {
    const story = content.stories.find(({ id }) => id === storyOfVideo(video))
    if (!story?.picture) return undefined
    const addresses = new Addresses(origin)
    const isShort = isShortVideo(video)
    const pictures = [
      story.picture,
      ...story.body.flatMap((block) => (block.kind === 'picture' ? [block.picture] : [])),
    ].map((picture, index) =>
      addresses.picture(
        index === 0 ? String(story.id) : `${story.id}-${index}`,
        isShort ? pictureSizes.shortVideo : pictureSizes.lead(picture),
      ),
    )
    return {
      title: story.title,
      pictures,
      sound: addresses.spokenSummary(story.id),
      seconds: story.videoSeconds ?? 60,
      proportions: isShort || story.picture.upright ? 9 / 16 : 16 / 9,
    }
  }

  server.get('/embed/:video', { schema: { params, querystring: query } }, async (request, reply) => {
    const controls = request.query.controls !== '0'
    const found = film(originOf(request), request.params.video)
    const page = found
      ? playerPage({ ...found, controls })
      : (troubled[request.params.video] ?? missingFilmPage(filmProblems.removed))
    return reply.type('text/html; charset=utf-8').send(page)
  })
  server.get('/vi/:video/:size', { schema: { params } }, async (request, reply) => {
    const still = film(originOf(request), request.params.video)?.pictures[0]
    if (!still) throw new Refusal(404, 'No hay tal video.')
    return reply.redirect(still)
  })
}
