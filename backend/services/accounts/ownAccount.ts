import { z } from 'zod'
import { newsCategories } from '../../edition/newsCategories'
import { plans } from '../../readers/plans'
import type { Readers } from '../../readers/Readers'
import { editAccount } from '../../server/askers/editAccount'
import { bearerToken, demandSession, whoAsks, whoAsksEitherWay } from '../../server/askers/whoAsks'
import type { Server } from '../../server/Server'
import { client } from './client'
import { document, documentType, name } from './fields'

/** What a signed-in reader asks about themselves. */
export function ownAccount(server: Server, readers: Readers): void {
  const { preferences, sessions } = readers

  server.get('/v2/verifyjwt', async (request) => {
    return { data: demandSession(await sessions.refresh(bearerToken(request))) }
  })

  server.get(`/v2/${client}/sso/user-info`, async (request) => {
    const reader = await whoAsks(request, readers, 'account', 'identity')
    const { uid, email, firstName, lastName, phone, phoneCode, documentType, document, plan } = reader
    return {
      data: {
        accessJwtPiano: await sessions.subscriptionToken(bearerToken(request), reader),
        plan: { label: plans[plan], tier: plan },
        data: {
          user: {
            uid,
            first_name: firstName,
            last_name: lastName,
            user_name: email,
            email,
            phone,
            phone_code: phoneCode,
            document_type_id: String(documentType),
            document,
          },
        },
      },
    }
  })

  // For the cookie by which the site's own pages know the reader inside the app.
  server.get(`/loginjwt/${client}`, async (request) => {
    await whoAsksEitherWay(request, readers, 'renewal')
    return { sso_session: await sessions.siteToken(bearerToken(request)) }
  })

  server.post(`/v2/${client}/sso/logout`, async (request) => {
    await whoAsks(request, readers, 'account', 'identity')
    await sessions.close(bearerToken(request))
    return { status: 'ok' }
  })

  const changes = z.object({
    first_name: name,
    last_name: name,
    document: document.optional(),
    document_type_id: documentType.optional(),
  })
  server.post(`/v2/${client}/user/edit`, { schema: { body: changes } }, async (request) => {
    const reader = await whoAsksEitherWay(request, readers, 'account')
    const { first_name, last_name, document, document_type_id } = request.body
    const changes = {
      firstName: first_name,
      lastName: last_name,
      // An empty one takes back what was there; none at all leaves it.
      ...(document !== undefined && { document, documentType: document_type_id ?? 0 }),
    }
    await editAccount(request, reader, changes, readers)
    return { status: 'ok' }
  })

  server.get('/v2/preferences', async (request) => {
    const { uid } = await whoAsks(request, readers, 'renewal', 'identityRenewal')
    const order =
      preferences.get<number[]>(uid, 'category-order') ?? newsCategories.map(({ id }) => Number(id))
    const positions = order.map((id, index) => ({ id_category: id, position: index + 1 }))
    return { data: { preferences: { categories_position: positions } } }
  })
}
