import { z } from 'zod'
import { benefits } from '../../content/club/benefits'
import { missions } from '../../content/club/missions'
import { Addresses, plainLetters } from '../../edition/Addresses'
import { demandBasicKey, demandClubKey } from '../../server/askers/appKeys'
import { claimDocument } from '../../server/askers/editAccount'
import { whoAsksEitherWay } from '../../server/askers/whoAsks'
import type { Service } from '../../server/Newsroom'
import { Refusal } from '../../server/Refusal'
import { originOf, type Server } from '../../server/Server'
import { browsingReader, cardHolder } from './cardHolder'
import { families } from './families'
import { Membership } from './membership'
import { benefitsNear } from './nearby'
import { savingsOf } from './savings'
import { detailed, listed } from './writeBenefit'

const whole = z.coerce.number().int().min(0)
const wanted = z.object({
  from: whole.default(0),
  size: whole.max(50).default(6),
  categoryId: whole.optional(),
  keyword: z.string().max(100).default(''),
})
const documentNumber = z.string('Escribe tu documento.').trim().min(1, 'Escribe tu documento.').max(20)

/** On the carousel of the club's home, whatever the kind. */
const onHome = [101, 143, 152, 157, 105, 153]

/** The club's own servers: what members get, who is one, and what they have saved. */
export const club: Service = async (server, { readers, clock }) => {
  const membership = new Membership(readers, clock)

  // What the club has on offer is in its window. Only codes are behind the counter.
  await server.register(async (shop: Server) => {
    shop.get('/club/v1/Benefits/list', { schema: { querystring: wanted } }, async ({ query }) => {
      const { from, size, categoryId, keyword } = query
      const words = plainLetters(keyword).split(/\s+/).filter(Boolean)
      const found = benefits.filter(
        (benefit) =>
          (categoryId === undefined || benefit.ally.category === categoryId) &&
          words.every((word) => textOf(benefit).includes(word)),
      )
      return {
        data: found.slice(from, from + size).map((benefit) => listed(benefit, clock())),
        dataCount: found.length,
      }
    })
    shop.get('/club/v1/Benefits/homebanner/2', async () => ({
      data: onHome
        .flatMap((id) => benefits.filter((each) => each.id === id))
        .map((each) => listed(each, clock())),
    }))
    const category = z.object({ categoryId: whole.optional() })
    shop.get('/club/v1/Benefits/featured', { schema: { querystring: category } }, async ({ query }) => {
      const there = benefits.filter(({ ally }) => !query.categoryId || ally.category === query.categoryId)
      // The best discounts of the kind, which are for few.
      const best = [...there].sort((one, other) => other.tier - one.tier).slice(0, 5)
      return { data: best.map((benefit) => listed(benefit, clock())) }
    })
    const around = category.extend({
      diameters: z.coerce.number().positive().max(50).default(1),
      latitud: z.coerce.number().min(-90).max(90),
      longitud: z.coerce.number().min(-180).max(180),
    })
    shop.get('/club/v1/Benefits/nearbypoints', { schema: { querystring: around } }, async ({ query }) => {
      const { latitud: latitude, longitud: longitude, diameters, categoryId } = query
      return { data: benefitsNear({ latitude, longitude }, diameters, categoryId) }
    })
    const one = { schema: { params: z.object({ id: whole }) } }
    shop.get('/club/v1/Benefits/detail/:id', one, async (request) => {
      demandBasicKey(request)
      const { params } = request
      const benefit = benefits.find(({ id }) => id === params.id)
      if (!benefit) throw new Refusal(404, 'Este beneficio ya no está disponible.')
      const detail = detailed(benefit, clock(), new Addresses(originOf(request)))
      // Phones come with the app's key alone: there the app itself keeps codes from whom they aren't for.
      const reader = await browsingReader(request, readers)
      const mayUseIt = !reader || membership.tierOf(reader) >= benefit.tier
      return { data: mayUseIt ? detail : { ...detail, codigoDescuento: '' } }
    })
  })

  await server.register(async (office: Server) => {
    office.addHook('onRequest', async (request) => demandClubKey(request))

    const person = z.object({ documentType: z.coerce.number().int(), documentNumber })
    office.post('/club/v1/Partner/segment', { schema: { body: person } }, async (request) => {
      const { documentType, documentNumber } = request.body
      const reader = await cardHolder(request, readers, documentType, documentNumber)
      const member = membership.memberFor(reader, documentType, documentNumber)
      return { data: { namePartner: member.name, partnerType: member.role, segmentId: member.tier } }
    })

    const joined = 'club-missions'
    const joinedBy = (uid: string) => readers.preferences.get<number[]>(uid, joined) ?? []
    const anybody = person.extend({ documentNumber: documentNumber.or(z.literal('')) })
    office.post('/club/v1/Missions/list', { schema: { body: anybody } }, async (request) => {
      const { documentType, documentNumber } = request.body
      // Without a document it tells what there is for all members.
      if (documentNumber === '')
        return {
          data: missions
            .filter(({ idSegment }) => idSegment <= 1)
            .map((mission) => ({ ...mission, suscriber: false })),
        }
      const reader = await cardHolder(request, readers, documentType, documentNumber)
      const { tier } = membership.memberFor(reader, documentType, documentNumber)
      const mine = joinedBy(reader.uid)
      return {
        data: missions
          .filter(({ idSegment }) => idSegment <= tier)
          .map((mission) => ({ ...mission, suscriber: mine.includes(mission.idMission) })),
      }
    })
    const wish = person.extend({ email: z.string().max(200), idMission: whole })
    office.post('/club/v1/Missions/addpartnermission', { schema: { body: wish } }, async (request) => {
      const { documentType, documentNumber, idMission } = request.body
      const reader = await cardHolder(request, readers, documentType, documentNumber)
      const { tier } = membership.memberFor(reader, documentType, documentNumber)
      const mission = missions.find((one) => one.idMission === idMission && one.idSegment <= tier)
      if (!mission) throw new Refusal(404, 'Esta misión ya terminó.')
      const mine = joinedBy(reader.uid)
      if (mine.includes(idMission))
        return { status: false, data: { Message: 'Ya participas en esta misión.' } }
      readers.preferences.set(reader.uid, joined, [...mine, idMission])
      return { status: true, data: { Message: `Ya participas en “${mission.title}”. ¡Mucha suerte!` } }
    })

    const statement = z.object({
      TipoDoc: z.number().int(),
      Documento: documentNumber,
      CantidadMeses: z.union([z.literal(6), z.literal(12)], 'Elige 6 o 12 meses.'),
    })
    office.post(
      '/club-ahorros/api/Extractos/MiAhorro',
      { schema: { body: statement } },
      async (request, reply) => {
        const { TipoDoc, Documento, CantidadMeses } = request.body
        const reader = await cardHolder(request, readers, TipoDoc, Documento)
        const member = membership.memberFor(reader, TipoDoc, Documento)
        const savings = savingsOf(member, CantidadMeses)
        if (savings) return savings
        const message = 'El cliente no ha realizado utilizaciones en este periodo.'
        return reply.code(404).send({ message, cliente: { ahorroTotal: 0 } })
      },
    )
  })

  await families(server, readers, membership)

  const request = z.object({
    first_name: z.string().trim().min(1, 'Escribe tu nombre.').max(100),
    last_name: z.string().trim().min(1, 'Escribe tu apellido.').max(100),
    document_type: z.enum(['CC', 'EX'], 'Tipo de documento desconocido.'),
    document: z.string().regex(/^\d{4,10}$/, 'Revisa el número de tu documento.'),
    id_portal: z.string().max(20).default('App'),
  })
  server.post('/access/v1/club-brisala-intermediate', { schema: { body: request } }, async (asked, reply) => {
    const reader = await whoAsksEitherWay(asked, readers, 'account')
    const { document, document_type, first_name } = asked.body
    const documentType = document_type === 'CC' ? 1 : 3
    await claimDocument(asked, reader, { documentType, document }, readers)
    membership.join(reader, { documentType, document, name: first_name })
    return reply.code(201).send({ status: 'ok' })
  })
}

const textOf = ({ ally, title, lead, about }: (typeof benefits)[number]) =>
  plainLetters(`${ally.name} ${title} ${lead} ${about}`)
