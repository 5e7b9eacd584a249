import type { FastifyReply, FastifyRequest } from 'fastify'
import { z } from 'zod'
import type { Account, Company, OutsideReader } from '../../readers/Accounts'
import type { Readers } from '../../readers/Readers'
import { sampleOutsiders } from '../../readers/sampleReaders'
import { signInByPassword } from '../../server/askers/signInByPassword'
import { Refusal } from '../../server/Refusal'
import type { Server } from '../../server/Server'
import { forPeople, show } from './forPeople'
import type { ProviderFor } from './identity'
import { signInPath, wrongPassword } from './identityProvider'
import { backToAppPage, outsidePage, signInPage } from './pages'

const answers = z.object({
  email: z.string().max(200).default(''),
  password: z.string().max(200).default(''),
  /** Chosen on the page that stands in for another company's. */
  person: z.string().optional(),
})

/** Where the system's browser stops on its way back to the app. */
export async function signInPages(server: Server, readers: Readers, providerFor: ProviderFor): Promise<void> {
  await server.register(async (pages: Server) => {
    await forPeople(pages)
    pages.get(signInPath, async (_, reply) => show(reply, backToAppPage()))

    pages.get(`${signInPath}/:visit`, async (request, reply) => {
      const { uid: visit, params } = await visitOf(request, reply)
      const company = companyOf(params.kc_idp_hint)
      return show(reply, company ? outsidePage(company, peopleOf(company)) : signInPage({ visit }))
    })

    pages.post(`${signInPath}/:visit`, { schema: { body: answers } }, async (request, reply) => {
      const { uid: visit, params } = await visitOf(request, reply)
      const { email, password, person } = request.body
      const company = companyOf(params.kc_idp_hint)
      if (!company) {
        const again = (status: number, problem: string) =>
          show(reply.code(status), signInPage({ visit, email, problem }))
        try {
          const reader = await signInByPassword(request.raw, readers, email, password)
          return reader ? await goOn(request, reply, reader) : again(401, wrongPassword)
        } catch (error) {
          if (!(error instanceof Refusal)) throw error
          return again(error.statusCode, error.message)
        }
      }
      const chosen = peopleOf(company).find(({ outsideId }) => outsideId === person)
      if (!chosen) return goOn(request, reply, undefined)
      const reader = readers.accounts.enterFromOutside(chosen)
      if (reader) return goOn(request, reply, reader)
      const problem = `${chosen.email} ya está registrado con otro método de inicio de sesión.`
      return show(reply.code(409), outsidePage(company, peopleOf(company), problem))
    })
  })

  /** What the reader came for: it is known by a cookie that only the browser that began has. */
  async function visitOf(request: FastifyRequest, reply: FastifyReply) {
    const provider = await providerFor(request)
    return provider.interactionDetails(request.raw, reply.raw).catch(() => {
      throw new Refusal(400, 'Esta página ya no sirve. Vuelve a la aplicación e ingresa de nuevo.')
    })
  }

  /** Back to the app: with a reader, or with the news that nobody wanted to sign in. */
  async function goOn(request: FastifyRequest, reply: FastifyReply, reader: Account | undefined) {
    const result = reader
      ? { login: { accountId: reader.uid, remember: true, amr: [readers.accounts.passwordMark(reader.uid)] } }
      : { error: 'access_denied', error_description: 'Cancelaste el inicio de sesión.' }
    const next = await (await providerFor(request)).interactionResult(request.raw, reply.raw, result)
    // By its path alone: a proxy may hide from the protocol's library what readers call us.
    const { pathname, search } = new URL(next)
    return reply.redirect(pathname + search, 303)
  }
}

function companyOf(hint: unknown): Company | undefined {
  return hint === 'google' || hint === 'apple' ? hint : undefined
}

function peopleOf(company: Company): OutsideReader[] {
  return sampleOutsiders.filter(({ entersBy }) => entersBy === company)
}
