import forms from '@fastify/formbody'
import type { FastifyRequest } from 'fastify'
import { z } from 'zod'
import type { Account, AccountChanges } from '../../../readers/Accounts'
import type { Plan } from '../../../readers/plans'
import type { Readers } from '../../../readers/Readers'
import { editAccount } from '../../../server/askers/editAccount'
import { siteReader } from '../../../server/askers/siteReader'
import { demandSession } from '../../../server/askers/whoAsks'
import { Refusal } from '../../../server/Refusal'
import { originOf, type Server } from '../../../server/Server'
import { newsletters } from './newsletters'

export const newslettersOf = ({ preferences }: Readers, reader: Account | undefined): string[] =>
  (reader && preferences.get<string[]>(reader.uid, 'newsletters')) ?? []

/** Codes that a subscriber would find in a letter. */
const codes: Record<string, Plan> = { 'TINTO-2026': 'basic', 'PAPEL-2026': 'premium', 'ADIOS-2026': 'free' }

const data = z.object({
  firstName: z.string().trim().min(1).max(100),
  lastName: z.string().trim().min(1).max(100),
  phone: z.string().regex(/^[\d +-]{0,20}$/),
  documentType: z.coerce.number().int().min(0).max(3),
  document: z.string().regex(/^[\dA-Za-z]{0,20}$/),
})

/** What readers send from the site's pages. Each answer leads back to the page, so that a reload sends nothing again. */
export async function readerForms(server: Server, readers: Readers): Promise<void> {
  await server.register(forms)
  const { accounts, preferences } = readers

  /** Only our own pages may send in a reader's name. */
  async function sender(request: FastifyRequest): Promise<Account> {
    const { origin } = request.headers
    if (origin !== undefined && origin !== originOf(request))
      throw new Refusal(403, 'Esta página no puede usar tu cuenta.')
    return demandSession(await siteReader(request, readers))
  }
  const back = (path: string, request: FastifyRequest, mark = '') => {
    const flags = ['webview' in (request.query as object) ? 'webview' : '', mark].filter(Boolean)
    return flags.length > 0 ? `${path}?${flags.join('&')}` : path
  }

  /** By these marks the page knows what to say. */
  async function save(request: FastifyRequest, reader: Account, changes: AccountChanges) {
    try {
      await editAccount(request, reader, changes, readers)
      return 'guardado'
    } catch (error) {
      if (!(error instanceof Refusal)) throw error
      return error.statusCode === 429 ? 'espera' : 'documento'
    }
  }

  server.post('/zona-usuario/mis-datos', async (request, reply) => {
    const reader = await sender(request)
    const given = data.safeParse(request.body)
    const outcome = given.success ? await save(request, reader, given.data) : 'error'
    return reply.redirect(back('/zona-usuario/mis-datos', request, outcome), 303)
  })

  server.post('/zona-usuario/activar', async (request, reply) => {
    const { uid } = await sender(request)
    const { code = '' } = (request.body ?? {}) as { code?: string }
    const plan = codes[String(code).trim().toUpperCase()]
    if (!plan) return reply.redirect(back('/zona-usuario/activar', request, 'error'), 303)
    accounts.edit(uid, { plan })
    return reply.redirect(back('/zona-usuario/recarga', request), 303)
  })

  server.post('/zona-usuario/boletines', async (request, reply) => {
    const reader = await sender(request)
    const { newsletter } = (request.body ?? {}) as { newsletter?: string }
    if (newsletters.some(({ slug }) => slug === newsletter)) {
      const ordered = new Set(newslettersOf(readers, reader))
      if (!ordered.delete(String(newsletter))) ordered.add(String(newsletter))
      preferences.set(reader.uid, 'newsletters', [...ordered])
    }
    return reply.redirect(back('/zona-usuario/boletines', request), 303)
  })
}
