import { readFileSync } from 'node:fs'

type OutlinePoint = readonly [x: number, y: number, isOnCurve: boolean]
/** How a part of a composed letter stands in the whole: two by two, then its shift. */
type Placement = readonly [number, number, number, number, number, number]

/** Turns words into outlines, so that a drawing looks the same wherever it is made. Reads plain TrueType files. */
export class Typeface {
  private readonly data: DataView
  private readonly tables = new Map<string, number>()
  private readonly unitsPerEm: number
  private readonly hasLongOffsets: boolean
  private readonly widthCount: number
  private readonly segments: number

  constructor(file: string) {
    const bytes = readFileSync(file)
    this.data = new DataView(bytes.buffer, bytes.byteOffset, bytes.length)
    for (let i = 0; i < this.data.getUint16(4); i++) {
      const entry = 12 + i * 16
      this.tables.set(bytes.toString('latin1', entry, entry + 4), this.data.getUint32(entry + 8))
    }
    this.unitsPerEm = this.data.getUint16(this.table('head') + 18)
    this.hasLongOffsets = this.data.getInt16(this.table('head') + 50) === 1
    this.widthCount = this.data.getUint16(this.table('hhea') + 34)
    this.segments = this.characterSegments()
  }

  width(text: string, size: number, spacing = 0): number {
    return [...text].reduce((sum, letter) => sum + this.advance(this.glyph(letter), size) + spacing, -spacing)
  }

  /** The outline of `text` whose first letter stands on (x, y). */
  outline(text: string, x: number, y: number, size: number, spacing = 0): string {
    const scale = size / this.unitsPerEm
    let d = ''
    let at = x
    for (const letter of text) {
      const glyph = this.glyph(letter)
      d += this.contours(glyph)
        .map((contour) => drawContour(contour.map(([px, py, on]) => [at + px * scale, y - py * scale, on])))
        .join('')
      at += this.advance(glyph, size) + spacing
    }
    return d
  }

  private table(name: string): number {
    const offset = this.tables.get(name)
    if (offset === undefined) throw new Error(`The typeface has no table "${name}"`)
    return offset
  }

  private advance(glyph: number, size: number): number {
    const entry = Math.min(glyph, this.widthCount - 1)
    return (this.data.getUint16(this.table('hmtx') + entry * 4) * size) / this.unitsPerEm
  }

  /** Where the table that maps characters in segments begins. */
  private characterSegments(): number {
    const start = this.table('cmap')
    for (let i = 0; i < this.data.getUint16(start + 2); i++) {
      const table = start + this.data.getUint32(start + 8 + i * 8)
      if (this.data.getUint16(table) === 4) return table
    }
    throw new Error('The typeface has no map of characters that can be read here')
  }

  private glyph(letter: string): number {
    const code = letter.codePointAt(0) ?? 0
    const { data, segments: table } = this
    const width = data.getUint16(table + 6)
    for (let i = 0; i < width; i += 2) {
      if (code > data.getUint16(table + 14 + i)) continue
      const first = data.getUint16(table + 16 + width + i)
      if (code < first) return 0
      const shift = data.getUint16(table + 16 + width * 2 + i)
      const rangeAt = table + 16 + width * 3 + i
      const range = data.getUint16(rangeAt)
      if (range === 0) return (code + shift) & 0xffff
      const found = data.getUint16(rangeAt + range + (code - first) * 2)
      return found && (found + shift) & 0xffff
    }
    return 0
  }

  private contours(glyph: number): OutlinePoint[][] {
    const { data } = this
    const place = this.table('loca')
    const at = (index: number) =>
      this.hasLongOffsets ? data.getUint32(place + index * 4) : data.getUint16(place + index * 2) * 2
    if (at(glyph) === at(glyph + 1)) return []
    const start = this.table('glyf') + at(glyph)
    const count = data.getInt16(start)
    return count < 0 ? this.composed(start + 10) : this.simple(start + 10, count)
  }

  private simple(start: number, count: number): OutlinePoint[][] {
    const { data } = this
    const ends = Array.from({ length: count }, (_, i) => data.getUint16(start + i * 2))
    const total = (ends.at(-1) ?? -1) + 1
    let at = start + count * 2
    at += 2 + data.getUint16(at)
    const flags: number[] = []
    while (flags.length < total) {
      const flag = data.getUint8(at++)
      const times = flag & 8 ? data.getUint8(at++) + 1 : 1
      for (let i = 0; i < times; i++) flags.push(flag)
    }
    const read = (short: number, same: number) => {
      let value = 0
      return flags.map((flag) => {
        if (flag & short) value += flag & same ? data.getUint8(at++) : -data.getUint8(at++)
        else if (!(flag & same)) {
          value += data.getInt16(at)
          at += 2
        }
        return value
      })
    }
    const xs = read(2, 16)
    const ys = read(4, 32)
    const points = flags.map((flag, i): OutlinePoint => [xs[i] as number, ys[i] as number, (flag & 1) === 1])
    return ends.map((end, i) => points.slice(i ? (ends[i - 1] as number) + 1 : 0, end + 1))
  }

  /** Letters with an accent are put together from other letters. */
  private composed(start: number): OutlinePoint[][] {
    const { data } = this
    const all: OutlinePoint[][] = []
    for (let at = start, flags = 32; flags & 32; ) {
      flags = data.getUint16(at)
      const glyph = data.getUint16(at + 2)
      at += 4
      const [dx, dy] =
        flags & 1 ? [data.getInt16(at), data.getInt16(at + 2)] : [data.getInt8(at), data.getInt8(at + 1)]
      at += flags & 1 ? 4 : 2
      const fraction = () => {
        at += 2
        return data.getInt16(at - 2) / 16384
      }
      let placed: Placement = [1, 0, 0, 1, dx, dy]
      if (flags & 8) {
        const scale = fraction()
        placed = [scale, 0, 0, scale, dx, dy]
      } else if (flags & 64) placed = [fraction(), 0, 0, fraction(), dx, dy]
      else if (flags & 128) placed = [fraction(), fraction(), fraction(), fraction(), dx, dy]
      const [a, b, c, d, e, f] = placed
      for (const contour of this.contours(glyph))
        all.push(contour.map(([x, y, on]) => [a * x + c * y + e, b * x + d * y + f, on]))
    }
    return all
  }
}

const number = (value: number) => String(Math.round(value * 100) / 100)
const middle = (a: OutlinePoint, b: OutlinePoint): OutlinePoint => [
  (a[0] + b[0]) / 2,
  (a[1] + b[1]) / 2,
  true,
]

/** Between two points off the curve lies one on it that the file leaves out. */
function drawContour(points: readonly OutlinePoint[]): string {
  const whole = points.flatMap((point, i) => {
    const next = points[(i + 1) % points.length] as OutlinePoint
    return point[2] || next[2] ? [point] : [point, middle(point, next)]
  })
  const first = whole.findIndex(([, , isOnCurve]) => isOnCurve)
  if (first < 0) return ''
  const turned = [...whole.slice(first), ...whole.slice(0, first + 1)]
  let d = ''
  turned.forEach(([x, y, isOnCurve], i) => {
    const corner = `${number(x)} ${number(y)}`
    if (i === 0) d = `M${corner}`
    else if (!isOnCurve) d += `Q${corner} `
    else d += (turned[i - 1] as OutlinePoint)[2] ? `L${corner}` : corner
  })
  return `${d}Z`
}
