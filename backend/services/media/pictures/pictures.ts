import type { FastifyReply, FastifyRequest } from 'fastify'
import { z } from 'zod'
import type { Size } from '../../../edition/Addresses'
import type { Content } from '../../../edition/Edition'
import { Refusal } from '../../../server/Refusal'
import type { Server } from '../../../server/Server'
import { Darkroom, type Format } from './Darkroom'
import { drawPlaceholder } from './drawEmblem'
import { type Drawing, PictureCatalogue } from './PictureCatalogue'

const types = {
  jpg: 'image/jpeg',
  png: 'image/png',
  webp: 'image/webp',
  avif: 'image/avif',
  svg: 'image/svg+xml',
}

/** Its resized form leads to the placeholder, as with pictures that the resizing service has lost. */
const lostInResizing = 'perdida'
/** So does this one in whatever size. */
const lostForGood = 'borrada'
const placeholderPath = '/images/sin-foto.jpg'

const noSuchSize = 'Ese tamaño no se ofrece.'
const side = z.coerce.number().min(8, noSuchSize).max(2400, noSuchSize)
const size = z.object({ width: side, height: side })

/** "/files/image_800_450/uploads/3500012.jpg", or without its first two parts in the natural size. */
export function pictures(server: Server, content: Content, cacheFolder: string): void {
  const catalogue = new PictureCatalogue(content)
  const darkroom = new Darkroom(cacheFolder)

  async function answer(request: FastifyRequest, reply: FastifyReply, wanted?: Size, folder = '') {
    const file = folder + (request.params as { '*': string })['*']
    const [, name = '', ending = ''] = /^(.+)\.(jpe?g|png|webp|avif|svg)$/.exec(file) ?? []
    if (name === lostForGood || (name === lostInResizing && wanted)) return reply.redirect(placeholderPath)
    const drawing = name === lostInResizing || isPlaceholder(name) ? placeholder : catalogue.find(name)
    if (!drawing) throw new Refusal(404, 'Esta imagen no existe.')

    reply.header('Cache-Control', 'public, max-age=3600')
    const size = wanted ?? drawing.natural
    if (ending === 'svg')
      return reply.type(types.svg).send(drawing.draw(await import('../../../pictures'), size))
    const format = formatFor(request, ending)
    const { bytes, etag } = await darkroom.print(drawing, size, format)
    return reply.type(types[format]).header('ETag', etag).header('Vary', 'Accept').send(bytes)
  }

  // The club's servers have theirs at an address of their own.
  server.get('/club/img/*', (request, reply) => answer(request, reply, undefined, 'club/'))
  for (const folder of ['uploads', 'assets', 'images']) {
    server.get(`/${folder}/*`, (request, reply) => answer(request, reply))
    server.get(
      `/files/image_:width(^\\d+)_:height(^\\d+)/${folder}/*`,
      { schema: { params: size.loose() } },
      (request, reply) => answer(request, reply, request.params),
    )
  }
}

/** The one asked for by query or name; a JPEG goes out as WebP to who can show it, at half the weight. */
function formatFor({ query, headers }: FastifyRequest, ending: string): Format {
  const { format, f = '' } = query as Record<string, unknown>
  const asked = String(format ?? f).toLowerCase()
  if (asked === 'avif' || asked === 'webp' || asked === 'png') return asked
  if (ending === 'avif' || ending === 'webp' || ending === 'png') return ending
  return asked === '' && /image\/webp/.test(headers.accept ?? '') ? 'webp' : 'jpg'
}

function isPlaceholder(name: string): boolean {
  return name === 'sin-foto' || name === 'editor/image_placeholder'
}

const placeholder: Drawing = {
  spec: 'placeholder-1',
  natural: { width: 1200, height: 675 },
  draw: (_, { width, height }) => drawPlaceholder(width, height),
}
