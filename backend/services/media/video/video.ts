import { z } from 'zod'
import { Addresses } from '../../../edition/Addresses'
import { picturesOf } from '../../../edition/articleBlocks'
import { isShortVideo, storyOfVideo } from '../../../edition/articleItem'
import type { Content } from '../../../edition/Edition'
import { pictureSizes } from '../../../edition/pictureSizes'
import { Refusal } from '../../../server/Refusal'
import { originOf, type Server } from '../../../server/Server'
import { type Film, filmProblems, playerPage, silentPage } from './playerPage'

const params = z.object({ video: z.string() })
const query = z.object({ controls: z.string().optional() })

/** Films that are there and can't be seen, for who builds or tests players: one only elsewhere, of one nothing ever comes. */
const notToBeEmbedded = 'kv_0000150B'
const silent = 'kv_0000408B'

/**
 * "/embed/<video>" and "/vi/<video>/hqdefault.jpg", as the video platform has them. Its player asks "/embed/<video>/film" for
 * the films that are loaded into it later.
 */
export function video(server: Server, content: Content): void {
  function film(origin: string, video: string): Film | undefined {
    const story = content.stories.find(({ id }) => id === storyOfVideo(video))
    if (!story?.picture) return undefined
    const addresses = new Addresses(origin)
    const isShort = isShortVideo(video)
    const pictures = picturesOf(story).map(({ name, picture }) =>
      addresses.picture(name, isShort ? pictureSizes.shortVideo : pictureSizes.lead(picture)),
    )
    return {
      id: video,
      title: story.title,
      pictures,
      sound: addresses.spokenSummary(story.id),
      seconds: story.videoSeconds ?? 60,
      proportions: isShort || story.picture.upright ? 9 / 16 : 16 / 9,
    }
  }

  const filmOrProblem = (origin: string, id: string) =>
    film(origin, id) ?? {
      id,
      problem: id === notToBeEmbedded ? filmProblems.notToBeEmbedded : filmProblems.removed,
    }

  server.get('/embed/:video', { schema: { params, querystring: query } }, async (request, reply) => {
    const { video } = request.params
    const controls = request.query.controls !== '0'
    const page =
      video === silent ? silentPage : playerPage(filmOrProblem(originOf(request), video), { controls })
    return reply.type('text/html; charset=utf-8').send(page)
  })
  server.get('/embed/:video/film', { schema: { params } }, async (request) => {
    const { video } = request.params
    if (video === silent) throw new Refusal(503, 'Este video no responde.')
    return filmOrProblem(originOf(request), video)
  })
  server.get('/vi/:video/:size', { schema: { params } }, async (request, reply) => {
    const still = film(originOf(request), request.params.video)?.pictures[0]
    if (!still) throw new Refusal(404, 'Este video no existe.')
    return reply.redirect(still)
  })
}
