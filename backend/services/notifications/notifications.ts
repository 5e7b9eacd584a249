import { z } from 'zod'
import { bearerToken, whoAsks } from '../../server/askers/whoAsks'
import type { Service } from '../../server/Newsroom'
import { Refusal } from '../../server/Refusal'
import { desk } from './desk'
import { PushLines } from './PushLines'

const params = z.object({ device: z.uuid('Este dispositivo no existe.') })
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
  const path = '/notificaciones/:device'
  const schema = { params }

  server.get(path, { schema }, async (request, reply) => {
    const line = lines.open(request.params.device, Number(request.headers['last-event-id'] ?? Number.NaN))
    reply.raw.once('close', () => lines.close(line))
    return reply.type('text/event-stream').header('Cache-Control', 'no-store').send(line)
  })
  server.addHook('preClose', async () => lines.closeAll())

  server.post(`${path}/reader`, { schema }, async (request) => {
    const session = await readers.sessions.nameOf(bearerToken(request))
    const { uid } = await whoAsks(request, readers, 'account', 'identity')
    devices.giveTo(request.params.device, uid, session)
    return {}
  })
  server.delete(`${path}/reader`, { schema }, async ({ params }) => {
    devices.giveTo(params.device, null, null)
    return {}
  })

  server.get(`${path}/tags`, { schema }, async ({ params }, reply) =>
    reply.header('Cache-Control', 'no-store').send(devices.see(params.device).tags),
  )
  server.post(`${path}/tags`, { schema: { params, body: tagChange } }, async ({ params, body }) => {
    if (!devices.changeTags(params.device, body.added, body.removed))
      throw new Refusal(413, 'Son demasiados temas.')
    return {}
  })

  await server.register(async (inner) => desk(inner, newsroom, lines), { prefix: '/_newsroom/notifications' })
}
