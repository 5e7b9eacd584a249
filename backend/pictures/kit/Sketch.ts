import type { Mood, PictureSpec } from '../../content/types'
import { type Light, lampTint, lights, mix, multiply } from './palette'
import { circle, round } from './shapes'

/** A gradient's colour: where it stands (0 to 1), the colour and how much it covers. */
type Stop = readonly [at: number, color: string, opacity?: number]

/** Small and quick, and the same series on every machine: a picture never changes between two visits. */
export function seededRandom(seed: number): () => number {
  // Neighbouring seeds have to start far apart, or the first picks of two pictures are alike.
  let state = Math.imul(seed ^ (seed >>> 16), 0x45d9f3b)
  state = Math.imul(state ^ (state >>> 16), 0x45d9f3b) >>> 0
  return () => {
    state = (state + 0x6d2b79f5) >>> 0
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296
  }
}

/**
 * One drawing in the making. Scenes draw on a stage of 1600 × 900 whose middle 900 columns hold what matters.
 * Upright pictures show those columns only, with 150 more above and below: paint skies and grounds beyond the edge.
 */
export class Sketch {
  readonly mood: Mood
  readonly light: Light
  readonly variant: number
  readonly upright: boolean
  readonly values: readonly number[]
  private readonly random: () => number
  private readonly definitions: string[] = []
  private indoors = false
  private lamplit = false

  constructor(spec: PictureSpec, seed: number) {
    this.mood = spec.mood ?? 'day'
    this.light = lights[this.mood]
    this.variant = Math.abs(Math.trunc(spec.variant ?? 0))
    this.upright = spec.upright ?? false
    this.values = spec.values ?? []
    this.random = seededRandom(seed + this.variant * 7919)
  }

  get dark(): boolean {
    return this.mood === 'night' || this.mood === 'dusk'
  }

  /** From here on colours stand in a room's light. */
  goIndoors(): void {
    this.indoors = true
  }

  between(low: number, high: number): number {
    return low + (high - low) * this.random()
  }

  whole(low: number, high: number): number {
    return Math.floor(this.between(low, high + 1))
  }

  chance(share: number): boolean {
    return this.random() < share
  }

  /** From here on near things stand in the light of lamps, if the hour needs any. */
  lightLamps(): void {
    this.lamplit = this.mood === 'night'
  }

  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.random() * list.length)] as T
  }

  /** The paint as it looks in this light; `distance` 0 stands near, 1 is lost in the haze. */
  tone(color: string, distance = 0): string {
    const outdoors = this.lamplit && distance < 0.28 ? lampTint : this.light.tint
    const tinted = multiply(color, this.indoors ? this.light.indoorTint : outdoors)
    return distance > 0 ? mix(tinted, this.light.haze, distance) : tinted
  }

  /** A gradient from top to bottom, or along the line (x1, y1, x2, y2) in shares of the shape's box. */
  gradient(
    stops: readonly Stop[],
    [x1, y1, x2, y2]: readonly [number, number, number, number] = [0, 0, 0, 1],
  ): string {
    return this.define('linearGradient', `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`, stops)
  }

  /** A gradient of two colours. */
  blend(from: string, to: string, direction?: readonly [number, number, number, number]): string {
    return this.gradient(
      [
        [0, from],
        [1, to],
      ],
      direction,
    )
  }

  /** A soft spot of light. */
  glow(x: number, y: number, radius: number, color: string, strength: number): string {
    const fill = this.define('radialGradient', '', [
      [0, color, strength],
      [0.45, color, strength * 0.38],
      [1, color, 0],
    ])
    return circle(x, y, radius, fill)
  }

  /** Cuts `content` along the outline `d`. */
  clip(d: string, content: string): string {
    const id = `c${this.definitions.length}`
    this.definitions.push(`<clipPath id="${id}"><path d="${d}"/></clipPath>`)
    return `<g clip-path="url(#${id})">${content}</g>`
  }

  /** Fine strokes of pigment, as a dry brush leaves them; `place` says where the next one falls. */
  stipple(
    count: number,
    place: (random: () => number) => readonly [number, number],
    color: string,
    opacity = 0.3,
    size = 2.2,
  ): string {
    // Round ends cost more than everything else in a picture, and nobody sees them on a fine speck.
    const ends = size > 6 ? 'round' : 'butt'
    let d = ''
    for (let i = 0; i < count; i++) {
      const [x, y] = place(this.random)
      d += `M${round(x)} ${round(y)}h${round((size > 6 ? 0.2 : 0.8) + this.random() * size)}`
    }
    return `<path d="${d}" stroke="${color}" stroke-width="${size}" stroke-linecap="${ends}" stroke-opacity="${opacity}" fill="none"/>`
  }

  get defs(): string {
    return this.definitions.join('')
  }

  addDefinition(definition: string): void {
    this.definitions.push(definition)
  }

  private define(kind: string, box: string, stops: readonly Stop[]): string {
    const id = `g${this.definitions.length}`
    const colors = stops
      .map(
        ([at, color, opacity = 1]) =>
          `<stop offset="${at}" stop-color="${color}"${opacity < 1 ? ` stop-opacity="${opacity.toFixed(3)}"` : ''}/>`,
      )
      .join('')
    this.definitions.push(`<${kind} id="${id}" ${box}>${colors}</${kind}>`)
    return `url(#${id})`
  }
}
