import { z } from 'zod'
import type { Readers } from '../../readers/Readers'
import type { SavedArticle } from '../../readers/SavedArticles'
import { whoAsksEitherWay } from '../../server/askers/whoAsks'
import { Refusal } from '../../server/Refusal'
import type { Server } from '../../server/Server'
import { client } from './client'

const audio = z.literal('audio').optional()
const id = z.int('Falta el artículo.').positive()
const text = z.string().max(2000).default('')
const article = z.object({
  id,
  title: z.string('Falta el título.').min(1).max(500),
  url: text,
  thumbnail: text,
  lead: text,
  type: audio,
})

/** What a reader keeps to read, or with the type "audio" to hear. */
export function savedArticles(server: Server, readers: Readers): void {
  const root = `/v2/${client}/user-area/resource`
  const { saved } = readers
  const querystring = z.object({ type: audio })

  server.post(root, { schema: { querystring } }, async (request) => {
    const { uid } = await whoAsksEitherWay(request, readers, 'subscription', 'area')
    return { data: saved.list(uid, request.query.type ?? 'article').map(resource) }
  })
  server.post(`${root}/add`, { schema: { body: article } }, async (request) => {
    const { uid } = await whoAsksEitherWay(request, readers, 'area')
    const { type = 'article', ...article } = request.body
    if (!saved.add(uid, type, article)) throw new Refusal(409, 'Ya lo habías guardado.')
    return { status: 'ok' }
  })
  const named = z.object({ resource: id })
  server.post(`${root}/delete`, { schema: { querystring, body: named } }, async (request) => {
    const { uid } = await whoAsksEitherWay(request, readers, 'area')
    saved.remove(uid, request.query.type ?? 'article', request.body.resource)
    return { status: 'ok' }
  })
}

function resource({ article, savedAt }: { article: SavedArticle; savedAt: string }) {
  const { id, url, title, lead, thumbnail } = article
  return {
    Resource: { metadata: { id: `CMS-${id}`, url, imagen_baja: thumbnail || '0', titulo: title, lead } },
    created_at: savedAt,
  }
}
