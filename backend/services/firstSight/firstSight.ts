import { join } from 'node:path'
import { z } from 'zod'
import type { Service } from '../../server/Newsroom'
import { Print } from '../../server/Print'
import { Refusal } from '../../server/Refusal'
import { readInput } from '../../server/Server'
import { Draughtsman } from './Draughtsman'

const hour = 3_600_000

/** Phones: few enough widths for each to be drawn once an hour. */
const look = z.object({
  width: z.coerce.number().int().min(320).max(480),
  dark: z.enum(['0', '1']).transform((dark) => dark === '1'),
})

/** The front page as the app will draw it, for a browser that has nothing of the app yet. */
export const firstSight: Service = async (server, { clock, cacheFolder, log }) => {
  const draughtsman = new Draughtsman(join(cacheFolder, 'front-page.cjs'), log)
  const prints = new Map<string, Promise<Print | undefined>>()
  let printedFor = 0
  server.addHook('onClose', () => draughtsman.close())

  server.get('/first-sight.json', async (request, reply) => {
    const edition = Math.floor(clock().getTime() / hour)
    if (edition !== printedFor) prints.clear()
    printedFor = edition
    const { width, dark: isDark } = readInput(look, request.query)
    // Asked here and nowhere else, whatever the reader's browser calls this machine.
    const origin = `http://127.0.0.1:${request.socket.localPort}`
    const key = `${width} ${isDark}`
    let print = prints.get(key)
    if (!print) {
      print = draughtsman.draw({ origin, width, isDark }).then((drawing) => {
        if (!drawing) prints.delete(key)
        const text = drawing && JSON.stringify(drawing).replaceAll(origin, '')
        return text ? new Print(text, 'application/json; charset=utf-8') : undefined
      })
      prints.set(key, print)
    }
    const printed = await print
    if (!printed) throw new Refusal(404, 'No hay nada en esta dirección.')
    return printed.send(request, reply)
  })
}
