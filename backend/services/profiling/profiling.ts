import { z } from 'zod'
import { categoriesById, categoryCatalogue } from '../../edition/newsCategories'
import type { Account } from '../../readers/Accounts'
import { demandMyNewsKey } from '../../server/askers/appKeys'
import { tokenOf, whoAsks, whoAsksEitherWay } from '../../server/askers/whoAsks'
import type { Service } from '../../server/Newsroom'
import { pressFor } from '../../server/pressFor'
import { Refusal } from '../../server/Refusal'

const chosen = 'news-sections'

/** So that two devices don't undo each other's choice: a change says in `If-Match` what it is made to. */
const versionOf = (sections: string[]) => `"${sections.join('.')}"`

/** Which topics a reader follows, and the news of them. */
export const profiling: Service = async (server, newsroom) => {
  const { readers } = newsroom
  server.addHook('onRequest', async (request) => demandMyNewsKey(request))

  const chosenBy = ({ uid }: Account) => readers.preferences.get<string[]>(uid, chosen) ?? []

  server.get('/sections/get-all', async (request) => {
    // Guests see them as well.
    if (tokenOf(request)) await whoAsks(request, readers, 'account', 'identity')
    return categoryCatalogue(pressFor(request, newsroom))
  })

  const wish = z.object({ quantity: z.coerce.number().int().min(1).max(100).catch(30) })
  server.get('/general-news/get-by-user', { schema: { querystring: wish } }, async (request) => {
    const categories = categoriesById(chosenBy(await whoAsksEitherWay(request, readers, 'renewal')))
    const { edition, writer } = pressFor(request, newsroom)
    const stories = new Set(categories.flatMap(({ alias }) => edition.ownOf(alias)))
    const newest = [...stories].sort((one, other) => one.hoursAgo - other.hoursAgo)
    return { data: writer.items(newest.slice(0, request.query.quantity)) }
  })

  server.get('/user-themes/get', async (request, reply) => {
    const sections = chosenBy(await whoAsksEitherWay(request, readers, 'renewal'))
    reply.header('ETag', versionOf(sections))
    return { data: { sections } }
  })

  const choice = z.object({
    sections: z
      .array(z.coerce.string().max(20), 'Falta la lista de temas.')
      .max(200, 'Son demasiados temas.'),
  })
  server.post('/user-themes/set', { schema: { body: choice } }, async (request) => {
    const account = await whoAsksEitherWay(request, readers, 'renewal')
    const basis = request.headers['if-match']
    if (basis && basis !== versionOf(chosenBy(account)))
      throw new Refusal(412, 'Tus temas cambiaron en otro dispositivo.')
    const known = categoriesById([...new Set(request.body.sections)])
    readers.preferences.set(
      account.uid,
      chosen,
      known.map(({ id }) => id),
    )
    return { status: 'ok' }
  })
}
