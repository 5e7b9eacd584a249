import forms from '@fastify/formbody'
import { z } from 'zod'
import type { Readers } from '../../readers/Readers'
import { demandClubKey } from '../../server/askers/appKeys'
import { demandPatience } from '../../server/askers/demandPatience'
import { beginToTellOfDocument } from '../../server/askers/editAccount'
import { layout } from '../../server/layout'
import { Refusal } from '../../server/Refusal'
import type { Server } from '../../server/Server'
import { cardHolder, inviter } from './cardHolder'
import { Family } from './Family'
import type { Membership } from './membership'

const invitationPath = '/club-invitacion'
const documentNumber = z
  .string()
  .trim()
  .regex(/^\d{4,10}$/, 'Revisa el número de documento.')
const type = z.coerce.number().int()

/** Whom members invite, and how those say yes. */
export async function families(server: Server, readers: Readers, membership: Membership): Promise<void> {
  await server.register(forms)
  await server.register(async (office: Server) => {
    office.addHook('onRequest', async (request) => demandClubKey(request))

    const holder = z.object({ documentType: type, documentNumber })
    office.post(
      '/club-suscripciones/api/Subscriptions/beneficiaries',
      { schema: { body: holder } },
      async (request) => {
        const { documentType, documentNumber } = request.body
        const reader = await cardHolder(request, readers, documentType, documentNumber)
        membership.memberFor(reader, documentType, documentNumber)
        const family = new Family(readers.preferences, reader).list()
        return {
          resultado: true,
          data: family.map(({ name, lastName, email, documentType, document, hasAccepted }) => ({
            nombres: name,
            apellidos: lastName,
            numeroDocumento: document,
            email,
            tipoDocumento: documentType,
            estado: hasAccepted ? 'Activo' : 'Invitado sin confirmar',
          })),
        }
      },
    )

    const pair = z.object({
      tipoDocTitular: type,
      documentoTitular: documentNumber,
      tipoDocBeneficiario: type,
      documentoBeneficiario: documentNumber,
    })
    const invited = pair.extend({
      nombre: z.string().trim().max(100).default(''),
      apellido: z.string().trim().max(100).default(''),
      email: z.email('Revisa el correo.').max(200),
    })
    office.post(
      '/club-beneficiarios/api/Beneficiario/InvitacionBeneficiario',
      { schema: { body: invited } },
      async (request) => {
        const { tipoDocTitular, documentoTitular, tipoDocBeneficiario, documentoBeneficiario } = request.body
        const reader = await cardHolder(request, readers, tipoDocTitular, documentoTitular)
        const { nombre, apellido, email } = request.body
        const member = membership.memberFor(reader, tipoDocTitular, documentoTitular)
        // The answer may tell that somebody is in the club.
        await beginToTellOfDocument(request, reader, readers)
        const refusal = new Family(readers.preferences, reader).invite(member, {
          documentType: tipoDocBeneficiario,
          document: documentoBeneficiario,
          name: nombre,
          lastName: apellido,
          email,
        })
        return refusal
          ? { resultado: false, mensaje: refusal }
          : { resultado: true, mensaje: 'Operación exitosa' }
      },
    )

    for (const [name, hasAccepted] of [
      ['InactivarBeneficiario', true],
      ['Cancelarinvitacion', false],
    ] as const)
      office.post(
        `/club-beneficiarios/api/Beneficiario/${name}`,
        { schema: { body: pair } },
        async (request) => {
          const { tipoDocTitular, documentoTitular, tipoDocBeneficiario, documentoBeneficiario } =
            request.body
          const reader = await cardHolder(request, readers, tipoDocTitular, documentoTitular)
          membership.memberFor(reader, tipoDocTitular, documentoTitular)
          const person = { documentType: tipoDocBeneficiario, document: documentoBeneficiario }
          if (!new Family(readers.preferences, reader).remove(person, { hasAccepted }))
            throw new Refusal(404, 'Esta persona ya no está entre tus beneficiarios.')
          return { resultado: true }
        },
      )

    // The app also sends names. What a stranger gets in the club's name has no words of anybody's choosing.
    const letter = z.object({ email: z.string().max(200) })
    office.post('/club-mail/api/send-email', { schema: { body: letter } }, async (request) => {
      const { email } = request.body
      const reader = await inviter(request, readers, email)
      membership.memberFor(reader, reader.documentType, reader.document)
      // Nobody sends letters in the club's name to whoever they like.
      const person = new Family(readers.preferences, reader)
        .list()
        .find((one) => one.email === email && !one.hasAccepted)
      if (!person) throw new Refusal(404, 'No hay una invitación pendiente para este correo.')
      demandPatience(readers.invitations.begin(reader.uid, ''))
      readers.outbox.send({
        to: email,
        subject: 'Te invitan al Club Brisala',
        text: `${reader.email} quiere compartir contigo sus beneficios. Acepta la invitación y disfruta de los mismos descuentos.`,
        link: {
          text: 'Ver la invitación',
          path: `${invitationPath}?de=${encodeURIComponent(reader.uid)}&key=${person.key}`,
        },
      })
      return { message: 'Correo enviado' }
    })
  })

  const opened = z.object({ de: z.string().max(100), key: z.string().max(100) })
  const find = ({ de, key }: z.infer<typeof opened>) => {
    const holder = readers.accounts.find(de)
    const family = holder && new Family(readers.preferences, holder)
    const invitation = family?.invitation(key)
    if (!family || !invitation) throw new Refusal(404, 'Esta invitación ya no existe.')
    return { family, invitation }
  }
  const page = (body: string) => layout({ title: 'Invitación al Club Brisala', body, embedded: false })
  server.get(invitationPath, { schema: { querystring: opened } }, async ({ query }, reply) => {
    const { hasAccepted } = find(query).invitation
    const yes = '<form method="post"><button>Aceptar la invitación</button></form>'
    const body =
      '<h1>Te invitaron al Club Brisala</h1><p class="lead">Disfruta de los mismos beneficios que quien te invita.</p>'
    return reply
      .type('text/html; charset=utf-8')
      .send(page(body + (hasAccepted ? '<p>Ya la aceptaste.</p>' : yes)))
  })
  server.post(invitationPath, { schema: { querystring: opened } }, async ({ query }, reply) => {
    find(query).family.accept(query.key)
    const body = '<h1>¡Te damos la bienvenida al club!</h1><p>Ya eres beneficiario.</p>'
    return reply.type('text/html; charset=utf-8').send(page(body))
  })
}
