import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import {
  type Camera,
  type CameraLimits,
  type GeoPoint,
  type Place,
  placeOf,
  pointAt,
  pulled,
  type Size,
  within,
} from '../camera'
import type { MapArea } from '../MapProps'
import { AreaSheet, margin } from './AreaSheet'
import { emphasized } from './emphasized'
import { TileSheet } from './TileSheet'

export const steadyHand = 8
/** Milliseconds in which a map that was let go loses two thirds of its speed. */
const glide = 325

export interface Pin {
  element: HTMLElement
  at: GeoPoint
}

/**
 * Lays out a map in a browser and moves it. React has no part in that: it would be late for every frame. While the zoom
 * stays, the browser only slides what it has already painted.
 */
export class MapSurface {
  limits: CameraLimits = { minZoom: 0, maxZoom: 19 }
  onRest: (byHand: boolean) => void = () => undefined
  private readonly areas = new AreaSheet()
  private readonly streets = new TileSheet()
  private readonly pins = new Set<Pin>()
  private size: Size = { width: 0, height: 0 }
  /** What areas and pins were laid out for. */
  private laid: Camera
  private frame = 0
  private movement: ((now: number) => boolean) | undefined

  /** `ground` lies below everything, `sheet` holds the pins. */
  constructor(
    ground: HTMLElement,
    private readonly sheet: HTMLElement,
    public camera: Camera,
  ) {
    this.laid = camera
    ground.append(this.streets.element)
    sheet.prepend(this.areas.element)
  }

  resize(size: Size): void {
    this.size = size
    this.lay()
  }

  showAreas(areas: readonly MapArea[]): void {
    this.areas.show(areas)
    this.lay()
  }

  showStreets(address: string | undefined): void {
    this.streets.show(address)
    this.lay()
  }

  put(pin: Pin): () => void {
    this.pins.add(pin)
    this.place(pin)
    return () => this.pins.delete(pin)
  }

  pointAt(place: Place): GeoPoint {
    return pointAt(place, this.camera, this.size)
  }

  /** What the fingers or the wheel make of the map. */
  pull(start: Camera, from: Place, to: Place, factor: number): void {
    this.movement = undefined
    this.camera = pulled(start, this.size, from, to, factor, this.limits)
    this.paintSoon()
  }

  /** The map goes on by itself for a while. `speed` in points per millisecond. */
  letGo(speed: Place): void {
    const [start, begin] = [this.camera, performance.now()]
    const isSlow = Math.hypot(speed.x, speed.y) < 0.05 || prefersCalm()
    this.move((now) => {
      if (isSlow) return false
      const way = glide * (1 - Math.exp((begin - now) / glide))
      const to = { x: speed.x * way, y: speed.y * way }
      this.camera = pulled(start, this.size, { x: 0, y: 0 }, to, 1, this.limits)
      return now - begin < 5 * glide
    }, true)
  }

  moveTo(target: Camera, duration = 0): void {
    const [start, end, begin] = [this.camera, within(target, this.limits), performance.now()]
    const time = prefersCalm() ? 0 : duration
    this.move((now) => {
      const part = time ? Math.min(1, Math.max(0, now - begin) / time) : 1
      const done = emphasized(part)
      const between = (from: number, to: number) => from + (to - from) * done
      this.camera = {
        centre: {
          latitude: between(start.centre.latitude, end.centre.latitude),
          longitude: between(start.centre.longitude, end.centre.longitude),
        },
        zoom: between(start.zoom, end.zoom),
      }
      return part < 1
    }, false)
  }

  /** Tells whether there was anything to stop. */
  stop(): boolean {
    const wasMoving = this.movement !== undefined
    this.movement = undefined
    return wasMoving
  }

  close(): void {
    cancelAnimationFrame(this.frame)
  }

  private move(step: (now: number) => boolean, byHand: boolean): void {
    this.movement = (now) => {
      const goesOn = step(now)
      if (!goesOn) {
        this.movement = undefined
        this.onRest(byHand)
      }
      return goesOn
    }
    this.paintSoon()
  }

  private paintSoon(): void {
    this.frame ||= requestAnimationFrame((now) => {
      this.frame = 0
      if (this.movement?.(now)) this.paintSoon()
      this.paint()
    })
  }

  private paint(): void {
    const { x, y } = placeOf(this.laid.centre, this.camera, this.size)
    const slid = { x: x - this.size.width / 2, y: y - this.size.height / 2 }
    const isFar = Math.max(Math.abs(slid.x), Math.abs(slid.y)) > margin
    if (isFar || this.camera.zoom !== this.laid.zoom) this.lay()
    else {
      this.sheet.style.transform = `translate(${whole(slid.x)}px, ${whole(slid.y)}px)`
      this.streets.lay(this.camera, this.size)
    }
  }

  private lay(): void {
    this.laid = this.camera
    this.sheet.style.transform = 'none'
    this.streets.lay(this.camera, this.size)
    this.areas.lay(this.camera, this.size)
    for (const pin of this.pins) this.place(pin)
  }

  private place({ element, at }: Pin): void {
    const { x, y } = placeOf(at, this.laid, this.size)
    element.style.transform = `translate(${whole(x)}px, ${whole(y)}px) translate(-50%, -100%)`
  }
}

/** Texts and lines are sharp only on whole pixels of the screen. */
const whole = (length: number) => Math.round(length * devicePixelRatio) / devicePixelRatio
