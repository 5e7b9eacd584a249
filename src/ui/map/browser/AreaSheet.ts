import { type Camera, type GeoPoint, type Size, toWorld, worldSize } from '../camera'
import type { MapArea, MapPolygon } from '../MapProps'

const space = 'http://www.w3.org/2000/svg'
/** The zoom in whose pixels outlines are written down, once for all others. */
const writtenZoom = 8
const scale = worldSize(writtenZoom)
/** What is painted beyond each edge, so that the map can slide that far. */
export const margin = 200

/**
 * Areas as vectors. The browser paints them beside the main thread, sharp at every zoom, and a canvas would be five times
 * dearer where no graphics card helps.
 */
export class AreaSheet {
  readonly element = document.createElementNS(space, 'svg')
  private readonly stage = document.createElementNS(space, 'g')
  /** Colours change more often than countries. */
  private readonly outlines = new WeakMap<readonly MapPolygon[], string>()
  private readonly paths = new Map<string, SVGPathElement>()
  /** Outlines are counted from here: browsers count too coarsely for the whole world. */
  private corner: { x: number; y: number } | undefined

  constructor() {
    this.element.style.cssText = `position:absolute;left:${-margin}px;top:${-margin}px;will-change:transform;pointer-events:none`
    this.stage.setAttribute('stroke-linejoin', 'round')
    this.element.append(this.stage)
  }

  show(areas: readonly MapArea[]): void {
    const first = areas[0]?.polygons[0]?.outerRing[0]
    this.corner ??= first && toWorld(first)
    const gone = new Set(this.paths.keys())
    for (const { id, polygons, fill, border, borderWidth } of areas) {
      gone.delete(id)
      const path = this.paths.get(id) ?? this.makePath(id)
      const outline = this.outlineOf(polygons)
      if (path.getAttribute('d') !== outline) path.setAttribute('d', outline)
      path.style.fill = fill
      path.style.stroke = border
      path.style.strokeWidth = `${borderWidth}px`
    }
    for (const id of gone) {
      this.paths.get(id)!.remove()
      this.paths.delete(id)
    }
    this.stage.replaceChildren(...areas.map(({ id }) => this.paths.get(id)!))
  }

  lay({ centre, zoom }: Camera, size: Size): void {
    if (!this.corner) return
    const [middle, length, stretch] = [toWorld(centre), worldSize(zoom), 2 ** (zoom - writtenZoom)]
    const x = (this.corner.x - middle.x) * length + size.width / 2 + margin
    const y = (this.corner.y - middle.y) * length + size.height / 2 + margin
    this.element.setAttribute('width', `${size.width + 2 * margin}`)
    this.element.setAttribute('height', `${size.height + 2 * margin}`)
    this.stage.setAttribute('transform', `matrix(${stretch} 0 0 ${stretch} ${x} ${y})`)
  }

  private makePath(id: string): SVGPathElement {
    const path = document.createElementNS(space, 'path')
    path.setAttribute('fill-rule', 'evenodd')
    path.setAttribute('vector-effect', 'non-scaling-stroke')
    this.paths.set(id, path)
    return path
  }

  private outlineOf(polygons: readonly MapPolygon[]): string {
    let outline = this.outlines.get(polygons)
    if (outline === undefined) {
      const rings = polygons.flatMap(({ outerRing, holes }) => [outerRing, ...holes])
      outline = rings.map((ring) => `M${ring.map((point) => this.write(point)).join('L')}Z`).join('')
      this.outlines.set(polygons, outline)
    }
    return outline
  }

  private write(point: GeoPoint): string {
    const { x, y } = toWorld(point)
    return `${((x - this.corner!.x) * scale).toFixed(2)} ${((y - this.corner!.y) * scale).toFixed(2)}`
  }
}
