import { join } from 'node:path'
import { z } from 'zod'
import type { Service } from '../../server/Newsroom'
import { onlyThisMachine } from '../../server/orders/onlyThisMachine'
import { Print } from '../../server/Print'
import { UnknownAddress } from '../../server/Refusal'
import type { Server } from '../../server/Server'
import { CountingNight, lastStep } from './CountingNight'
import { resultsPage } from './resultsPage'
import { type Bulletin, type Slip, slips, writeBulletin } from './writeBulletin'

const order = z.object({
  /** Seconds from one bulletin to the next. */
  seconds: z.number().min(0.1).max(3600).optional(),
  /** Where in the count to begin: 0 is before the first table. */
  step: z.number().int().min(0).max(lastStep).optional(),
})
const wrong = z.object({ slip: z.enum(Object.keys(slips) as [Slip, ...Slip[]]) })

/**
 * The night of an election: bulletins from the first table to the last within some minutes, then another count. All who
 * ask get the same texts, written once a bulletin.
 */
export const elections: Service = async (server, { clock, keptFolder }) => {
  const night = new CountingNight(clock, keptFolder && join(keptFolder, 'election.json'))
  let slip: Slip | undefined
  /** The last one without a slip: the newsroom's own page shows no other. */
  let sound: Bulletin | undefined
  let printed: { key: string; prints: Map<string, Print> } | undefined

  function edition() {
    const moment = night.now()
    const key = `${moment.number} ${slip}`
    if (printed?.key !== key) {
      const bulletin = writeBulletin(moment, slip)
      const prints = Object.entries(bulletin).map(
        ([file, content]) =>
          [file, new Print(JSON.stringify(content), 'application/json; charset=utf-8')] as const,
      )
      printed = { key, prints: new Map(prints) }
      if (!slip) sound = bulletin
    }
    return printed
  }

  const publish = (path: string, files: readonly (keyof Bulletin)[]) => {
    for (const file of files)
      server.get(`/elecciones/${path}/${file}`, async (request, reply) =>
        edition().prints.get(file)!.send(request, reply),
      )
  }
  publish('resultados', [
    'colombiaglobal.json',
    'departamentos.json',
    'departamentosglobal.json',
    'boletin.json',
  ])
  publish('plan-b', ['presidencia.json'])

  // The same as a page, for builds and places that show it so.
  for (const page of ['index.html', 'plan_b/index.html', 'articulo/index.html'])
    server.get(`/elecciones-envivo/${page}`, async (_, reply) => {
      edition()
      const text = await resultsPage(sound ?? writeBulletin(night.now()))
      return reply.type('text/html; charset=utf-8').send(text)
    })

  await server.register(
    async (desk: Server) => {
      onlyThisMachine(desk)
      const tell = () => ({ ...night.now(), lastStep, slip: slip ?? null })
      desk.get('/', async () => tell())
      desk.post('/', { schema: { body: order } }, async ({ body: { step, seconds } }) => {
        slip = undefined
        night.begin({ step, pace: seconds && seconds * 1000 })
        return tell()
      })
      desk.delete('/', async () => {
        night.stop()
        return tell()
      })
      desk.put('/slip', { schema: { body: wrong } }, async ({ body }) => {
        slip = body.slip
        return tell()
      })
      desk.delete('/slip', async () => {
        slip = undefined
        return tell()
      })
      desk.all('/*', async () => {
        throw new UnknownAddress()
      })
    },
    { prefix: '/_newsroom/elections' },
  )
}
