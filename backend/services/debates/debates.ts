import type { FastifyRequest } from 'fastify'
import { z } from 'zod'
import { Addresses } from '../../edition/Addresses'
import { Edition } from '../../edition/Edition'
import type { Account } from '../../readers/Accounts'
import { demandPatience } from '../../server/askers/demandPatience'
import { tokenOf } from '../../server/askers/whoAsks'
import type { Service } from '../../server/Newsroom'
import { pageScript } from '../../server/pageScript'
import { Refusal } from '../../server/Refusal'
import { originOf, ownOrigin } from '../../server/Server'
import { charterPage, debatePage, profilePage, termsPage } from './pages'
import { sampleVoices } from './voices'

const html = 'text/html; charset=utf-8'

/** "article-3500012", "kv-3500012" or the bare number: the app names a debate by what it finds on the article's page. */
const thread = z.object({
  thread: z.string().transform((name) => Number(/^(?:[a-z]+-)?(\d{1,10})$/.exec(name)?.[1] ?? Number.NaN)),
})
const words = z.object({
  text: z
    .string()
    .trim()
    .min(1, 'Escribe tu comentario.')
    .max(2000, 'Es demasiado largo: máximo 2000 letras.'),
  answerTo: z.int().nullable().default(null),
})
const one = z.object({ id: z.coerce.number().int() })

/**
 * Stands in for the service to which newspapers hand their readers' debates. It has an origin of its own, since what
 * anybody may write must never stand on a page from which a script reaches the app.
 */
export const debates: Service = async (server, newsroom) => {
  const { content, clock, readers } = newsroom
  const { comments, sessions } = readers

  async function writer(request: FastifyRequest): Promise<Account | undefined> {
    const token = tokenOf(request)
    return token === undefined ? undefined : sessions.readerInDebate(token)
  }
  async function demandWriter(request: FastifyRequest): Promise<Account> {
    const reader = await writer(request)
    if (!reader) throw new Refusal(401, 'Ingresa para participar.')
    return reader
  }

  function debated(article: number) {
    const edition = new Edition(content, clock())
    const story = edition.story(article) ?? edition.cartoon(article)
    if (!story) throw new Refusal(404, 'Este debate no existe.')
    return { edition, story }
  }

  function list(article: number, uid?: string) {
    const { edition, story } = debated(article)
    const samples = sampleVoices(article, edition.published(story) * 1000).map((voice) => {
      const { likes, isLiked } = comments.likes(voice.id, uid ?? '')
      return { ...voice, likes: voice.likes + likes, isLiked }
    })
    return [...samples.filter(({ at }) => at <= clock().getTime()), ...comments.list(article, uid)]
  }

  server.get('/comments.js', async (request, reply) =>
    reply
      .type('text/javascript; charset=utf-8')
      .send(await pageScript('services/debates/comments.page.ts', { service: originOf(request) })),
  )

  server.get('/hilos/:thread', { schema: { params: thread } }, async (request) => {
    const reader = await writer(request)
    return { reader: reader?.firstName, comments: list(request.params.thread, reader?.uid) }
  })
  server.post('/hilos/:thread', { schema: { params: thread, body: words } }, async (request) => {
    const { uid, firstName } = await demandWriter(request)
    const { text, answerTo } = request.body
    const article = request.params.thread
    if (answerTo !== null && !list(article).some(({ id }) => id === answerTo))
      throw new Refusal(404, 'El comentario al que respondes ya no está.')
    demandPatience(readers.contributions.begin(uid, ''))
    if (!comments.add(uid, article, text, answerTo)) throw new Refusal(409, 'Ya publicaste este comentario.')
    return { reader: firstName, comments: list(article, uid) }
  })
  server.post('/comentarios/:id/me-gusta', { schema: { params: one } }, async (request) => {
    const { uid } = await demandWriter(request)
    const { id } = request.params
    // Of comments that nobody stored only the newspaper's own articles have some.
    if (id < 0 ? !content.stories.some((story) => story.id === Math.floor(-id / 10)) : !comments.exists(id))
      throw new Refusal(404, 'Este comentario ya no está.')
    comments.toggleLike(uid, id)
    return { status: 'ok' }
  })
  server.post('/comentarios/:id/borrar', { schema: { params: one } }, async (request) => {
    const { uid } = await demandWriter(request)
    if (!comments.remove(uid, request.params.id)) throw new Refusal(404, 'Este comentario ya no está.')
    return { status: 'ok' }
  })

  server.get('/', async (_, reply) => reply.type(html).send(charterPage()))
  server.get('/articulo/:thread', { schema: { params: thread } }, async (request, reply) => {
    const { story } = debated(request.params.thread)
    const site = new Addresses(ownOrigin(request, newsroom))
    const url = 'section' in story ? site.story(story) : site.cartoon(story)
    return reply.type(html).send(debatePage(story.id, url))
  })
  server.get('/es/blog-posts/moderacion', async (_, reply) => reply.type(html).send(charterPage()))
  server.get('/es/terminos', async (_, reply) => reply.type(html).send(termsPage()))
  const person = z.object({ name: z.string().max(100) })
  server.get(
    '/espacio-de-debates/perfil-usuario/:name',
    { schema: { params: person } },
    async ({ params }, reply) => reply.type(html).send(profilePage(params.name)),
  )
}
