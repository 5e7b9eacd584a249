import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { faces } from '../../server/layout'
import type { Service } from '../../server/Newsroom'
import { onlyThisMachine } from '../../server/orders/onlyThisMachine'
import { pageScript } from '../../server/pageScript'

/** A car to try the app in: its screen, and beside it the phone. */
export const car: Service = async (server) => {
  onlyThisMachine(server)
  server.get('/', async (_, reply) => {
    const [style, script] = await Promise.all([
      readFile(join(__dirname, 'car.css'), 'utf8'),
      pageScript('services/car/carScreen.page.ts'),
    ])
    return reply
      .type('text/html; charset=utf-8')
      .send(
        `<!doctype html><html lang="es-CO"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1"><title>Un carro de prueba</title><style>${faces}${style}</style></head><body><script>${script}</script></body></html>`,
      )
  })
}
