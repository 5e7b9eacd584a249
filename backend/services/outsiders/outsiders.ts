import { z } from 'zod'
import { sampleOutsiders } from '../../readers/sampleReaders'
import type { Service } from '../../server/Newsroom'
import { onlyThisMachine } from '../../server/orders/onlyThisMachine'
import { Refusal } from '../../server/Refusal'

/** What the sign-in kits of Google and Apple would hand to the app for each sample reader, and what an earlier app left: for tests that stand in for them. */
export const outsiders: Service = async (server, { readers }) => {
  onlyThisMachine(server)
  const whose = z.object({ email: z.string().default('ana@example.test') })
  server.get('/earlier-app', { schema: { querystring: whose } }, async ({ query }) => {
    const reader = readers.accounts.findByEmail(query.email)
    if (!reader) throw new Refusal(404, 'No existe una cuenta con este correo.')
    return { sso_session: await readers.sessions.earlierSiteToken(reader) }
  })
  server.get('/', async () =>
    Promise.all(
      sampleOutsiders.map(async (person) => ({
        company: person.entersBy,
        id: person.outsideId,
        email: person.email,
        name: person.name,
        identityToken: await readers.outside.sampleToken(person),
      })),
    ),
  )
}
