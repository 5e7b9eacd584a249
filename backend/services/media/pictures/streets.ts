import { z } from 'zod'
import type { Server } from '../../../server/Server'
import { Darkroom } from './Darkroom'

/** Farther away there would be thousands of streets in one square. */
const tile = z
  .object({
    paint: z.enum(['light', 'dark']),
    zoom: z.coerce.number().int().min(11).max(19),
    x: z.coerce.number().int().min(0),
    y: z.coerce.number().int().min(0),
  })
  .refine(({ zoom, x, y }) => Math.max(x, y) < 2 ** zoom, 'El mundo termina antes.')
/** Twice as fine as it is shown: sharp on phones too. */
const size = { width: 512, height: 512 }

/** The city's map, square by square: "/mapas/light/15/9640/15964.png". */
export function streets(server: Server, cacheFolder: string): void {
  const darkroom = new Darkroom(cacheFolder)
  server.get(
    '/mapas/:paint/:zoom/:x/:y.png',
    { schema: { params: tile } },
    async ({ params: { paint, zoom, x, y } }, reply) => {
      const drawing = {
        spec: ['streets', paint, zoom, x, y],
        natural: size,
        draw: (artist: typeof import('../../../pictures')) => artist.drawStreets(zoom, x, y, paint),
      }
      const { bytes, etag } = await darkroom.print(drawing, size, 'png')
      return reply
        .type('image/png')
        .header('Cache-Control', 'public, max-age=86400')
        .header('ETag', etag)
        .send(bytes)
    },
  )
}
