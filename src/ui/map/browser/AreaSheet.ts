import type { Point, Size } from '@/ui/layout/geometry'
import { type Camera, type GeoPoint, placeOf, toWorld, worldSize } from '../camera'
import type { MapArea, MapPolygon } from '../MapProps'

const space = 'http://www.w3.org/2000/svg'
/** The zoom in whose pixels outlines are written down, once for all others. */
const writtenZoom = 8
const scale = worldSize(writtenZoom)
/** What is painted beyond each edge, so that the map can slide that far. */
const margin = 200
/** Around all areas, for their borders. */
const edge = 4
/** A painted picture may be stretched so far while it moves. */
const [least, most] = [0.55, 1.8]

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
  private corner: Point | undefined
  /** What the picture was painted for. */
  private painted: Camera | undefined
  /** Nothing lies beyond it: it can slide as far as it likes. */
  private isWhole = false
  /** Around all outlines, counted as they are written. */
  private readonly reach = { left: 0, top: 0, right: 0, bottom: 0 }

  constructor() {
    this.element.style.cssText = 'position:absolute;will-change:transform;pointer-events:none'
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

  /** Moves what is painted already, which costs the browser next to nothing, or paints anew where that doesn't do. */
  follow(camera: Camera, size: Size): void {
    const way = this.painted && this.wayFrom(this.painted, camera, size)
    if (way) this.element.style.transform = way
    else this.lay(camera, size)
  }

  /** Nothing when the picture doesn't reach so far, or would look poor. */
  private wayFrom(painted: Camera, camera: Camera, size: Size): string | undefined {
    const stretch = 2 ** (camera.zoom - painted.zoom)
    const middle = placeOf(painted.centre, camera, size)
    const [x, y] = [middle.x - size.width / 2, middle.y - size.height / 2]
    const reaches = (length: number, slid: number) =>
      this.isWhole || (length / 2 + margin) * stretch - length / 2 >= Math.abs(slid)
    if (!reaches(size.width, x) || !reaches(size.height, y) || stretch < least || stretch > most) return
    if (stretch === 1) return `translate(${whole(x)}px, ${whole(y)}px)`
    return `translate(${x}px, ${y}px) scale(${stretch})`
  }

  /** Whether it should be painted anew as soon as there is time: to be sharp, or to reach far to all sides again. */
  isWorn(camera: Camera, size: Size): boolean {
    if (!this.painted) return false
    const { x, y } = placeOf(this.painted.centre, camera, size)
    const slid = Math.max(Math.abs(x - size.width / 2), Math.abs(y - size.height / 2))
    return this.painted.zoom !== camera.zoom || (!this.isWhole && slid > margin / 4)
  }

  lay(camera: Camera, size: Size): void {
    if (!this.corner) return
    this.painted = camera
    this.element.style.transform = 'none'
    const { centre, zoom } = camera
    const [middle, length, stretch] = [toWorld(centre), worldSize(zoom), 2 ** (zoom - writtenZoom)]
    // In the view, from its middle.
    const [x, y] = [(this.corner.x - middle.x) * length, (this.corner.y - middle.y) * length]
    const { left, top, right, bottom } = this.reach
    const all = {
      left: Math.floor(x + left * stretch) - edge,
      top: Math.floor(y + top * stretch) - edge,
      width: Math.ceil((right - left) * stretch) + 2 * edge,
      height: Math.ceil((bottom - top) * stretch) + 2 * edge,
    }
    const around = {
      left: -size.width / 2 - margin,
      top: -size.height / 2 - margin,
      width: size.width + 2 * margin,
      height: size.height + 2 * margin,
    }
    this.isWhole = all.width * all.height <= around.width * around.height
    const box = this.isWhole ? all : around
    const { style } = this.element
    style.left = `${size.width / 2 + box.left}px`
    style.top = `${size.height / 2 + box.top}px`
    // It grows around the middle of the view.
    style.transformOrigin = `${-box.left}px ${-box.top}px`
    this.element.setAttribute('width', `${box.width}`)
    this.element.setAttribute('height', `${box.height}`)
    this.stage.setAttribute('transform', `matrix(${stretch} 0 0 ${stretch} ${x - box.left} ${y - box.top})`)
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
    const at = toWorld(point)
    const [x, y] = [(at.x - this.corner!.x) * scale, (at.y - this.corner!.y) * scale]
    const { reach } = this
    reach.left = Math.min(reach.left, x)
    reach.right = Math.max(reach.right, x)
    reach.top = Math.min(reach.top, y)
    reach.bottom = Math.max(reach.bottom, y)
    return `${x.toFixed(2)} ${y.toFixed(2)}`
  }
}

/** Texts and lines are sharp only on whole pixels of the screen. */
export const whole = (length: number) => Math.round(length * devicePixelRatio) / devicePixelRatio
