import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import type { Point, Size } from '@/ui/layout/geometry'
import { type Camera, type CameraLimits, type GeoPoint, placeOf, pointAt, pulled, within } from '../camera'
import type { MapArea } from '../MapProps'
import { AreaSheet, whole } from './AreaSheet'
import { emphasized } from './emphasized'
import { TileSheet } from './TileSheet'

export const steadyHand = 8
/** Milliseconds in which a map that was let go loses two thirds of its speed. */
const glide = 325
/** The same for a map on its way to where keys and wheel send it. */
const ease = 70
/** Points per millisecond while a key is held. */
const keySpeed = 0.8
/** A map that stands still for so long is painted anew. */
const pause = 90
const nowhere: Point = { x: 0, y: 0 }

interface Pin {
  element: HTMLElement
  at: GeoPoint
}

/**
 * Lays out a map in a browser and moves it. React has no part in that: it would be late for every frame. While it moves,
 * the browser only slides and stretches what it has already painted.
 */
export class MapSurface {
  limits: CameraLimits = { minZoom: 0, maxZoom: 19 }
  onRest: (byHand: boolean) => void = () => undefined
  /** Some of the streets didn't come. */
  onStreetsMissing: () => void = () => undefined
  private readonly areas = new AreaSheet()
  private readonly streets = new TileSheet()
  private readonly pins = new Set<Pin>()
  private size: Size = { width: 0, height: 0 }
  /** What the pins were placed for. */
  private placed: Camera
  private frame = 0
  private movement: ((now: number) => boolean) | undefined
  private rest: ReturnType<typeof setTimeout> | undefined
  /** On its way to where the app wants it. */
  private isLed = false
  private wheel = { zoom: 0, at: nowhere }
  private keys = nowhere
  private speed = nowhere
  /** When the last frame was. */
  private last = 0

  /** `ground` lies below everything, `sheet` holds the pins. */
  constructor(
    ground: HTMLElement,
    private readonly sheet: HTMLElement,
    public camera: Camera,
  ) {
    this.placed = camera
    ground.append(this.streets.element, this.areas.element)
    this.streets.onMissing = () => this.onStreetsMissing()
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

  fetchMissingStreets(): void {
    this.streets.forgetMissing()
    this.lay()
  }

  put(pin: Pin): () => void {
    this.pins.add(pin)
    this.place(pin)
    return () => this.pins.delete(pin)
  }

  pointAt(place: Point): GeoPoint {
    return pointAt(place, this.camera, this.size)
  }

  /** What the fingers make of the map. */
  pull(start: Camera, from: Point, to: Point, factor: number): void {
    this.movement = undefined
    this.camera = pulled(start, this.size, from, to, factor, this.limits)
    this.paintSoon()
  }

  /** Grows around one place, in its own time. Whoever asks again meanwhile goes on from where it was going. */
  zoomBy(levels: number, at: Point): void {
    const isGoing = this.movement === this.followWheel
    const { minZoom, maxZoom } = this.limits
    const from = isGoing ? this.wheel.zoom : this.camera.zoom
    this.wheel = { zoom: Math.min(maxZoom, Math.max(minZoom, from + levels)), at }
    if (!isGoing) this.begin(this.followWheel)
  }

  /** As long as keys are held the map goes that way. */
  drive(direction: Point): void {
    const isGoing = this.movement === this.followKeys
    const { x, y } = direction
    this.keys = { x: -x * keySpeed, y: -y * keySpeed }
    if (x === 0 && y === 0) {
      if (isGoing) this.letGo(this.speed)
    } else if (!isGoing) {
      this.speed = nowhere
      this.begin(this.followKeys)
    }
  }

  /** The map goes on by itself for a while. `speed` in points per millisecond. */
  letGo(speed: Point): void {
    const [start, begin] = [this.camera, performance.now()]
    const isSlow = Math.hypot(speed.x, speed.y) < 0.05 || prefersCalm()
    this.move((now) => {
      if (isSlow) return false
      const way = glide * (1 - Math.exp((begin - now) / glide))
      const to = { x: speed.x * way, y: speed.y * way }
      this.camera = pulled(start, this.size, nowhere, to, 1, this.limits)
      return now - begin < 5 * glide
    }, true)
  }

  moveTo(target: Camera, duration = 0): void {
    const [start, end] = [this.camera, within(target, this.limits)]
    const begin = performance.now()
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

  /** Of a map that glides or follows keys; one that is led goes on. Tells whether there was anything to stop. */
  stop(): boolean {
    if (!this.movement || this.isLed) return false
    this.movement = undefined
    return true
  }

  close(): void {
    cancelAnimationFrame(this.frame)
    clearTimeout(this.rest)
  }

  private begin(movement: (now: number) => boolean) {
    this.last = performance.now()
    this.movement = movement
    this.isLed = false
    this.paintSoon()
  }

  /** Milliseconds since the last frame, and the share of the way that is done in them. */
  private step(now: number): [time: number, share: number] {
    const time = Math.max(0, now - this.last)
    this.last = now
    return [time, 1 - Math.exp(-time / ease)]
  }

  private readonly followWheel = (now: number): boolean => {
    const { zoom, at } = this.wheel
    const [, share] = this.step(now)
    const left = zoom - this.camera.zoom
    const isThere = Math.abs(left) < 0.004 || prefersCalm()
    const levels = isThere ? left : left * share
    this.camera = pulled(this.camera, this.size, at, at, 2 ** levels, this.limits)
    if (!isThere) return true
    this.movement = undefined
    this.onRest(true)
    return false
  }

  private readonly followKeys = (now: number): boolean => {
    const [time, share] = this.step(now)
    const { speed, keys } = this
    this.speed = { x: speed.x + (keys.x - speed.x) * share, y: speed.y + (keys.y - speed.y) * share }
    const to = { x: this.speed.x * time, y: this.speed.y * time }
    this.camera = pulled(this.camera, this.size, nowhere, to, 1, this.limits)
    return true
  }

  private move(step: (now: number) => boolean, byHand: boolean): void {
    this.isLed = !byHand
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
    this.streets.lay(this.camera, this.size)
    this.areas.follow(this.camera, this.size)
    this.movePins()
    clearTimeout(this.rest)
    if (this.areas.isWorn(this.camera, this.size)) this.rest = setTimeout(() => this.lay(), pause)
  }

  private lay(): void {
    this.streets.lay(this.camera, this.size)
    this.areas.lay(this.camera, this.size)
    this.placePins()
  }

  private movePins(): void {
    if (this.pins.size > 0 && this.camera.zoom === this.placed.zoom) {
      const { x, y } = placeOf(this.placed.centre, this.camera, this.size)
      this.sheet.style.transform = `translate(${whole(x - this.size.width / 2)}px, ${whole(y - this.size.height / 2)}px)`
    } else this.placePins()
  }

  private placePins(): void {
    this.placed = this.camera
    this.sheet.style.transform = 'none'
    for (const pin of this.pins) this.place(pin)
  }

  private place({ element, at }: Pin): void {
    const { x, y } = placeOf(at, this.placed, this.size)
    element.style.transform = `translate(${whole(x)}px, ${whole(y)}px) translate(-50%, -100%)`
  }
}
