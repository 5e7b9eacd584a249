import type { FastifyRequest } from 'fastify'
import { z } from 'zod'
import { bearerToken, whoAsks } from '../../server/askers/whoAsks'
import type { Service } from '../../server/Newsroom'
import { Refusal } from '../../server/Refusal'
import { desk } from './desk'
import { PushLines } from './PushLines'

const device = z.object({ device: z.uuid() })
const tagChange = z.object({
  added: z.record(z.string().min(1).max(100), z.string().max(200)).default({}),
  removed: z.array(z.string().max(100)).max(1000).default([]),
})

/**
 * The push service, for browsers: `/notificaciones/…` brings them what is sent while the app is open in them, and knows
 * what each wants. Phones have the true one.
 */
export const notifications: Service = async (server, newsroom) => {
  const { readers } = newsroom
  const devices = readers.pushDevices
  const lines = new PushLines(devices)
  const deviceOf = (request: FastifyRequest) => device.parse(request.params).device

  server.get('/notificaciones/:device', async (request, reply) => {
    const line = lines.open(deviceOf(request), Number(request.headers['last-event-id'] ?? Number.NaN))
    reply.raw.once('close', () => lines.close(line))
    return reply.type('text/event-stream').header('Cache-Control', 'no-store').send(line)
  })
  server.addHook('preClose', async () => lines.closeAll())

  server.post('/notificaciones/:device/reader', async (request) => {
    const session = await readers.sessions.nameOf(bearerToken(request))
    const { uid } = await whoAsks(request, readers)
    devices.giveTo(deviceOf(request), uid, session)
    return {}
  })
  server.delete('/notificaciones/:device/reader', async (request) => {
    devices.giveTo(deviceOf(request), null, null)
    return {}
  })

  server.get('/notificaciones/:device/tags', async (request, reply) =>
    reply.header('Cache-Control', 'no-store').send(devices.tags(deviceOf(request))),
  )
  server.post('/notificaciones/:device/tags', async (request) => {
    const { added, removed } = tagChange.parse(request.body)
    if (!devices.changeTags(deviceOf(request), added, removed))
      throw new Refusal(413, 'Son demasiados temas.')
    return {}
  })

  await server.register(async (inner) => desk(inner, newsroom, lines), { prefix: '/_newsroom/notifications' })
}
