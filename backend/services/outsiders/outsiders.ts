import { sampleOutsiders } from '../../readers/sampleReaders'
import type { Service } from '../../server/Newsroom'
import { onlyThisMachine } from '../../server/orders/onlyThisMachine'

/** What the sign-in kits of Google and Apple would hand to the app for each sample reader: for tests that stand in for them. */
export const outsiders: Service = async (server, { readers }) => {
  onlyThisMachine(server)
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
