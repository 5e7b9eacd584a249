import { join } from 'node:path'
import { z } from 'zod'
import type { Service } from '../../server/Newsroom'
import { Print } from '../../server/Print'
import { Refusal } from '../../server/Refusal'
import { readInput } from '../../server/Server'
import { Shelf } from '../../server/Shelf'
import { Draughtsman, type Wish } from './Draughtsman'

const hour = 3_600_000
/** Some five hundred drawings. */
const shelfBytes = 2 ** 25

const look = z.object({
  article: z.coerce.number().int().positive().optional(),
  width: z.coerce.number().int().min(280).max(4000),
  height: z.coerce.number().int().min(280).max(4000),
  /** As browsers count it. Whoever doesn't say reads in Colombia. */
  zone: z.coerce.number().int().min(-900).max(900).default(300),
  dark: z.enum(['0', '1']).transform((dark) => dark === '1'),
})

/** On a phone that is held upright its height makes no difference. */
const phoneHeight = 844
const isPhone = ({ width, height }: { width: number; height: number }) => width < 600 && height >= 560

/** The top of a page as the app will draw it, for a browser that has nothing of the app yet. Drawn once an hour. */
export const firstSight: Service = async (server, { clock, app, log, appPage }) => {
  const draughtsman = new Draughtsman(join(app, '..', 'first-sight.cjs'), log)
  const prints = new Shelf<Print>(shelfBytes)
  const underWay = new Map<string, Promise<Print | undefined>>()
  server.addHook('onClose', () => draughtsman.close())

  function draw(key: string, wish: Wish): Promise<Print | undefined> {
    const print = draughtsman
      .draw(wish)
      .then((drawing) => {
        if (!drawing) return undefined
        const text = JSON.stringify(drawing).replaceAll(wish.origin, '')
        const { article, zone, width, isDark } = wish
        if (isPhone(wish)) appPage.keep(article, zone, { ...JSON.parse(text), width, isDark })
        const drawn = new Print(text, 'application/json; charset=utf-8')
        prints.put(key, drawn, drawn.bytes.length)
        return drawn
      })
      .finally(() => underWay.delete(key))
    underWay.set(key, print)
    return print
  }

  server.get('/first-sight.json', async (request, reply) => {
    const { dark: isDark, ...page } = readInput(look, request.query)
    // Asked here and nowhere else, whatever the reader's browser calls this machine.
    const height = isPhone(page) ? phoneHeight : page.height
    const wish = { ...page, height, isDark, origin: `http://127.0.0.1:${request.socket.localPort}` }
    const key = JSON.stringify([Math.floor(clock().getTime() / hour), wish])
    const print = await (prints.get(key) ?? underWay.get(key) ?? draw(key, wish))
    if (!print) throw new Refusal(404, 'No hay nada en esta dirección.')
    return print.send(request, reply)
  })
}
