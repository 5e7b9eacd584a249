import type { Point, Size } from '@/ui/layout/geometry'
import { type Camera, toWorld, worldSize } from '../camera'

const side = 256
const finest = 19
/** Squares beyond the edge that are fetched too, so that they are there when the reader moves on. */
const ahead = 0.5

/** All squares of one zoom. Moved and stretched as one, so that no seams show. */
interface Layer {
  element: HTMLElement
  tiles: Map<string, HTMLImageElement>
  /** The square from which the others are counted. */
  corner: Point
}

/** The pictures that streets are made of. Those of the zoom before stay below until the new ones are there. */
export class TileSheet {
  readonly element = document.createElement('div')
  /** A square didn't come. */
  onMissing: () => void = () => undefined
  private readonly layers = new Map<number, Layer>()
  private address: string | undefined
  private level = 0

  show(address: string | undefined): void {
    if (address === this.address) return
    this.address = address
    this.layers.clear()
    this.element.replaceChildren()
  }

  /** Those that didn't come are asked for again when they are next laid. */
  forgetMissing(): void {
    for (const { tiles } of this.layers.values())
      for (const [key, tile] of tiles) if (isMissing(tile)) tiles.delete(key)
  }

  lay({ centre, zoom }: Camera, size: Size): void {
    if (!this.address) return
    const level = Math.max(0, Math.min(finest, Math.round(zoom)))
    const middle = toWorld(centre)
    const current = this.layers.get(level) ?? this.addLayer(level, middle)
    // Back at a zoom of before, its squares go on top again.
    if (level !== this.level) this.element.append(current.element)
    this.level = level
    for (const [each, { element, corner }] of this.layers) {
      const [count, stretch] = [2 ** each, 2 ** (zoom - each)]
      const x = (corner.x / count - middle.x) * worldSize(zoom) + size.width / 2
      const y = (corner.y / count - middle.y) * worldSize(zoom) + size.height / 2
      element.style.transform = `translate(${x}px, ${y}px) scale(${stretch})`
    }
    this.fill(current, level, middle, size.width / 2 / worldSize(zoom), size.height / 2 / worldSize(zoom))
    this.clearUp()
  }

  private addLayer(level: number, middle: Point): Layer {
    const element = document.createElement('div')
    element.style.cssText = 'position:absolute;transform-origin:0 0;will-change:transform'
    const corner = { x: Math.floor(middle.x * 2 ** level), y: Math.floor(middle.y * 2 ** level) }
    const layer = { element, corner, tiles: new Map() }
    this.layers.set(level, layer)
    this.element.append(element)
    return layer
  }

  private fill(layer: Layer, level: number, middle: Point, reachX: number, reachY: number) {
    const count = 2 ** level
    const range = (at: number, reach: number) => [
      Math.floor((at - reach) * count - ahead),
      Math.floor((at + reach) * count + ahead),
    ]
    const [left, right] = range(middle.x, reachX) as [number, number]
    const [top, bottom] = range(middle.y, reachY) as [number, number]
    const wanted = new Set<string>()
    const missing: { key: string; x: number; y: number; distance: number }[] = []
    for (let y = Math.max(0, top); y <= Math.min(count - 1, bottom); y++)
      for (let x = left; x <= right; x++) {
        const key = `${x}/${y}`
        wanted.add(key)
        const distance = Math.hypot(x + 0.5 - middle.x * count, y + 0.5 - middle.y * count)
        if (!layer.tiles.has(key)) missing.push({ key, x, y, distance })
      }
    // The streets around the middle are looked at first.
    missing.sort((one, other) => one.distance - other.distance)
    for (const { key, x, y } of missing) layer.tiles.set(key, this.addTile(layer, level, x, y))
    if (layer.tiles.size < 3 * wanted.size) return
    for (const [key, tile] of layer.tiles) {
      if (wanted.has(key)) continue
      tile.remove()
      layer.tiles.delete(key)
    }
  }

  private addTile({ element, corner }: Layer, level: number, x: number, y: number): HTMLImageElement {
    const count = 2 ** level
    const tile = new Image(side, side)
    tile.alt = ''
    tile.decoding = 'async'
    tile.draggable = false
    tile.style.cssText = `position:absolute;left:${(x - corner.x) * side}px;top:${(y - corner.y) * side}px;max-width:none;transition:opacity 200ms`
    // One that doesn't come leaves the ground to be seen, no broken picture.
    tile.onerror = () => {
      tile.remove()
      this.onMissing()
    }
    // Out of the bare ground streets rise softly; over those of another zoom they stand at once.
    const isFirst = this.layers.size === 1
    if (isFirst) tile.style.opacity = '0'
    tile.onload = () => {
      tile.style.opacity = '1'
      this.clearUp()
    }
    tile.src = this.address!.replace('{z}', `${level}`)
      .replace('{x}', `${((x % count) + count) % count}`)
      .replace('{y}', `${y}`)
    element.append(tile)
    return tile
  }

  /** What lies below is needed only as long as something is missing above. */
  private clearUp(): void {
    const current = this.layers.get(this.level)
    if (!current || [...current.tiles.values()].some((tile) => !tile.complete || isMissing(tile))) return
    for (const [level, { element }] of this.layers) {
      if (level === this.level) continue
      element.remove()
      this.layers.delete(level)
    }
  }
}

const isMissing = ({ complete, naturalWidth }: HTMLImageElement) => complete && naturalWidth === 0
