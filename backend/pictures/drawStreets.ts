import { seededRandom } from './kit/Sketch'
import { type Point, round } from './kit/shapes'

const paints = {
  light: {
    ground: '#f1efe9',
    park: '#cfe6c3',
    water: '#a9d3e6',
    edge: '#dcd7cc',
    local: '#ffffff',
    avenue: '#ffffff',
    highway: '#fbdc8e',
    name: '#5f6368',
  },
  dark: {
    ground: '#212121',
    park: '#181818',
    water: '#000000',
    edge: '#1a1a1a',
    local: '#2c2c2c',
    avenue: '#373737',
    highway: '#4e4e4e',
    name: '#8a8a8a',
  },
}
export type StreetPaint = keyof typeof paints

/** Length of a tile's side. */
const side = 256
/** Streets are laid out on the map of zoom 16, where a pixel is two metres and a bit. */
const planZoom = 16
/** From one street to the next: carreras run north, calles east. */
const block = { carrera: 46, calle: 34 }
/** The corner of Carrera 7 and Calle 10, on the plan. Streets are counted from here, all over the world. */
const corner = { carrera: Math.round(4_936_416 / block.carrera), calle: Math.round(8_174_095 / block.calle) }

const roads = {
  local: { every: 1, from: 14, width: 5 },
  avenue: { every: 6, from: 11, width: 8 },
  highway: { every: 24, from: 0, width: 11 },
}
type Road = keyof typeof roads
const rankOf = (index: number): Road =>
  index % roads.highway.every === 0 ? 'highway' : index % roads.avenue.every === 0 ? 'avenue' : 'local'

/** One square of a made-up city that has no end, so that there are streets wherever the reader is. */
export function drawStreets(z: number, x: number, y: number, paintName: StreetPaint): string {
  const paint = paints[paintName]
  const scale = 2 ** (z - planZoom)
  const length = side / scale
  const at = ([u, v]: Point): Point => [(u - x * length) * scale, (v - y * length) * scale]
  const indexes = (from: number, step: number, every: number) => {
    const margin = 160 + 90 / scale
    const [first, last] = [
      Math.floor((from - margin) / step / every),
      Math.ceil((from + length + margin) / step / every),
    ]
    return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * every)
  }
  const drawn = (Object.keys(roads) as Road[]).filter((road) => z >= roads[road].from)
  const finest = roads[drawn[0]!].every
  const carreras = indexes(x * length, block.carrera, finest)
  const calles = indexes(y * length, block.calle, finest)
  const line = (points: readonly Point[]) =>
    `M${points.map((each) => at(each).map(round).join(' ')).join('L')}`

  let parks = ''
  if (finest === 1)
    for (const carrera of carreras)
      for (const calle of calles) if (isPark(carrera, calle)) parks += `${line(cornersOf(carrera, calle))}Z`
  let water = ''
  for (const river of indexes(y * length, 5200, 1))
    water += line(carreras.map((carrera) => bank(river, carrera)))

  const lines: Record<Road, string> = { local: '', avenue: '', highway: '' }
  for (const carrera of carreras)
    lines[rankOf(carrera)] += line(calles.map((calle) => crossing(carrera, calle)))
  for (const calle of calles)
    lines[rankOf(calle)] += line(carreras.map((carrera) => crossing(carrera, calle)))
  const widthOf = (road: Road) => Math.max(1, roads[road].width * 2 ** ((z - planZoom) * 0.7))
  const stroke = (d: string, color: string, width: number) =>
    `<path d="${d}" fill="none" stroke="${color}" stroke-width="${round(width)}" stroke-linejoin="round"/>`

  const roadsOf = (which: readonly Road[]) =>
    which.map((road) => stroke(lines[road], paint.edge, widthOf(road) + 1.4)).join('') +
    which.map((road) => stroke(lines[road], paint[road], widthOf(road))).join('')

  // Small streets end at the river and at the great parks, the others cross them.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}" width="${side}" height="${side}">
<rect width="${side}" height="${side}" fill="${paint.ground}"/>
${roadsOf(drawn.filter((road) => road === 'local'))}
<path d="${parks}" fill="${paint.park}"/>
${stroke(water, paint.water, Math.max(2, 60 * scale))}
${roadsOf(drawn.filter((road) => road !== 'local'))}
<g font-family="DejaVu Sans, Arial, sans-serif" font-size="9.5" text-anchor="middle" fill="${paint.name}" stroke="${paint.ground}" stroke-width="2.4" paint-order="stroke">${names(z, carreras, calles, at)}</g>
</svg>`
}

/** Streets bend a little, and no block is quite as long as the next. */
function crossing(carrera: number, calle: number): Point {
  const u = carrera * block.carrera + chance(carrera, 1) * 12
  const v = calle * block.calle + chance(calle, 2) * 8
  return [u + 26 * Math.sin(v / 700) + 60 * Math.sin(v / 3100), v + 20 * Math.sin(u / 900)]
}

function cornersOf(carrera: number, calle: number): Point[] {
  const [east, south] = [carrera + 1, calle + 1]
  return [crossing(carrera, calle), crossing(east, calle), crossing(east, south), crossing(carrera, south)]
}

function bank(river: number, carrera: number): Point {
  const u = carrera * block.carrera
  return [u, river * 5200 + 420 * Math.sin(u / 1700) + 90 * Math.sin(u / 410)]
}

function isPark(carrera: number, calle: number): boolean {
  const isLarge = chance(Math.floor(carrera / 6), Math.floor(calle / 6)) > 0.94
  return isLarge || chance(carrera * 3 + 1, calle) > 0.96
}

const chance = (one: number, other: number) => seededRandom(one * 7919 + other * 104_729)()

/** Names stand on every third crossing of the roads that matter at this zoom, turned as the road runs. */
function names(
  z: number,
  carreras: readonly number[],
  calles: readonly number[],
  at: (point: Point) => Point,
): string {
  if (z < 13) return ''
  const every = z > 16 ? 1 : z > 14 ? 6 : 24
  const apart = Math.max(1, 2 ** (17 - z)) * 6
  const write = (text: string, from: Point, to: Point) => {
    const [[x, y], [farX, farY]] = [at(from), at(to)]
    const angle = (Math.atan2(farY - y, farX - x) * 180) / Math.PI
    return `<text transform="translate(${round((x + farX) / 2)} ${round((y + farY) / 2)}) rotate(${round(angle)})" dy="3.4">${text}</text>`
  }
  let text = ''
  for (const carrera of carreras)
    for (const calle of calles) {
      if (carrera % every === 0 && (calle + carrera) % apart === 0)
        text += write(
          nameOf('Carrera', 7 + corner.carrera - carrera, 'Este'),
          crossing(carrera, calle + 1),
          crossing(carrera, calle),
        )
      if (calle % every === 0 && (calle + carrera + apart / 2) % apart === 0)
        text += write(
          nameOf('Calle', 10 + corner.calle - calle, 'Sur'),
          crossing(carrera, calle),
          crossing(carrera + 1, calle),
        )
    }
  return text
}

function nameOf(kind: string, number: number, side: string): string {
  const kept = Math.abs(number) % 240
  return number > 0 ? `${kind} ${kept}` : `${kind} ${kept + 1} ${side}`
}
