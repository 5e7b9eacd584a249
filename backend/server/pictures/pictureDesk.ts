import type { Size } from '../../feeds/Addresses'
import type { Content } from '../../feeds/Edition'
import { send, sendJson } from '../answer'
import type { Desk, Exchange } from '../Exchange'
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
const largestSide = 2400

/** "/files/image_800_450/uploads/3500012.jpg", or without its first two parts in the natural size. */
const address =
  /^(?:\/files\/image_(\d{1,4})_(\d{1,4}))?\/(?:uploads|assets|images)\/(.+)\.(jpe?g|png|webp|avif|svg)$/

/** Its resized form leads to the placeholder, as with pictures that the resizing service has lost. */
const lostInResizing = 'perdida'
const placeholderPath = '/images/sin-foto.jpg'

export function pictureDesk(content: Content, cacheFolder: string): Desk {
  const catalogue = new PictureCatalogue(content)
  const darkroom = new Darkroom(cacheFolder)

  return async (exchange) => {
    const match = address.exec(exchange.path)
    if (!match) return false
    const [, width, height, name = '', ending = ''] = match
    const size = width === undefined ? undefined : { width: Number(width), height: Number(height) }
    if (size && (outOfRange(size.width) || outOfRange(size.height))) {
      return sendJson(exchange, { error: 'Ese tamaño no se ofrece.' }, { status: 400 })
    }
    if (name === lostInResizing && size) {
      exchange.response.writeHead(302, { Location: placeholderPath }).end()
      return true
    }
    const drawing = name === lostInResizing || isPlaceholder(name) ? placeholder : catalogue.find(name)
    if (!drawing) return sendJson(exchange, { error: 'No hay tal imagen.' }, { status: 404 })
    return answerWith(exchange, darkroom, drawing, size ?? drawing.natural, ending)
  }
}

async function answerWith(
  exchange: Exchange,
  darkroom: Darkroom,
  drawing: Drawing,
  size: Size,
  ending: string,
): Promise<boolean> {
  const cacheControl = 'public, max-age=3600'
  if (ending === 'svg') {
    const svg = drawing.draw(await import('../../pictures'), size)
    return send(exchange, { type: types.svg, body: svg, cacheControl })
  }
  const format = formatFor(exchange, ending)
  const { bytes, etag } = await darkroom.print(drawing, size, format)
  return send(exchange, { type: types[format], body: bytes, etag, cacheControl, headers: { Vary: 'Accept' } })
}

/** The one asked for by query or name; a JPEG goes out as WebP to who can show it, at half the weight. */
function formatFor({ query, request }: Exchange, ending: string): Format {
  const asked = (query.get('format') ?? query.get('f') ?? '').toLowerCase()
  if (asked === 'avif' || asked === 'webp' || asked === 'png') return asked
  if (ending === 'avif' || ending === 'webp' || ending === 'png') return ending
  return asked === '' && /image\/webp/.test(request.headers.accept ?? '') ? 'webp' : 'jpg'
}

function outOfRange(side: number): boolean {
  return side < 8 || side > largestSide
}

function isPlaceholder(name: string): boolean {
  return name === 'sin-foto' || name === 'editor/image_placeholder'
}

const placeholder: Drawing = {
  spec: 'placeholder-1',
  natural: { width: 1200, height: 675 },
  draw: (_, { width, height }) => drawPlaceholder(width, height),
}
