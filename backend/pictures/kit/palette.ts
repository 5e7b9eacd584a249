import type { Mood } from '../../content/types'

/** The newspaper's paint box. Scenes take their colours from here and let the mood tint them. */
export const paint = {
  ink: '#17324a',
  night: '#0e2234',
  paper: '#f4ead6',
  cream: '#e8d7b4',
  sand: '#d8bd8e',
  ochre: '#d8983a',
  amber: '#f0bd5e',
  brick: '#b24f38',
  clay: '#cb7c5b',
  wine: '#73343a',
  wood: '#8a5a3c',
  bark: '#54392d',
  moss: '#7b8a47',
  leaf: '#566f42',
  forest: '#2f4f44',
  teal: '#4f8586',
  mist: '#a8c3bf',
  stone: '#a39d8f',
  slate: '#5c6b73',
  charcoal: '#28333c',
  white: '#fbf6ea',
} as const

export const skins = ['#8a5a3f', '#a87050', '#c48d68', '#6b432f', '#d6a582', '#b57c58'] as const
export const hairs = ['#1f1a1c', '#2d2220', '#3b2a22', '#54392d', '#25262c'] as const
export const clothes = [
  paint.brick,
  paint.ochre,
  paint.teal,
  paint.ink,
  paint.cream,
  paint.moss,
  paint.clay,
  paint.slate,
  paint.wine,
] as const

export interface Light {
  /** From the top of the sky to the horizon. */
  sky: readonly [string, string, string, string]
  /** What far things fade into. */
  haze: string
  /** Colours are multiplied with this, outdoors and indoors. */
  tint: string
  indoorTint: string
  /** Glow of the sun, moon or lamps on the finished picture. */
  glow: string
  glowStrength: number
  sun: string
  /** Share of windows with a lamp behind them. */
  lamps: number
}

/** What street lamps and floodlights make of the night. */
export const lampTint = '#cdbfae'

export const lights: Record<Mood, Light> = {
  dawn: {
    sky: ['#6f93a3', '#b9b9ae', '#efc5a0', '#f9deb0'],
    haze: '#ecccae',
    tint: '#f6dccd',
    indoorTint: '#f9e4d0',
    glow: '#ffcf96',
    glowStrength: 0.38,
    sun: '#fff0cf',
    lamps: 0.14,
  },
  day: {
    sky: ['#5f9aa6', '#93bdbb', '#cfdcc8', '#f3e9cd'],
    haze: '#d3dfd2',
    tint: '#ffffff',
    indoorTint: '#fffaf0',
    glow: '#fff1c8',
    glowStrength: 0.3,
    sun: '#fffbe9',
    lamps: 0,
  },
  dusk: {
    sky: ['#2f4562', '#7f5a6b', '#d9795a', '#f4b766'],
    haze: '#c98368',
    tint: '#d9a79b',
    indoorTint: '#f6d8b8',
    glow: '#ff9f52',
    glowStrength: 0.34,
    sun: '#ffe0a0',
    lamps: 0.42,
  },
  night: {
    sky: ['#0b1a2e', '#13293f', '#234358', '#46666f'],
    haze: '#2d4c60',
    tint: '#8299ae',
    indoorTint: '#c9b59c',
    glow: '#9fc0cc',
    glowStrength: 0.14,
    sun: '#f3ead0',
    lamps: 0.6,
  },
  rain: {
    sky: ['#6b7f87', '#8f9fa1', '#b2bcb5', '#cfd3c6'],
    haze: '#b8c2bc',
    tint: '#d3dcdb',
    indoorTint: '#d6dad3',
    glow: '#e3e8dc',
    glowStrength: 0.16,
    sun: '#dfe3da',
    lamps: 0.3,
  },
}

type Rgb = [number, number, number]

const parse = (color: string): Rgb => {
  const value = Number.parseInt(color.slice(1), 16)
  return [value >> 16, (value >> 8) & 255, value & 255]
}

const write = (rgb: Rgb) =>
  `#${rgb
    .map((part) =>
      Math.round(Math.min(255, Math.max(0, part)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`

/** `share` 0 gives the first colour, 1 the second. */
export function mix(first: string, second: string, share: number): string {
  const [a, b] = [parse(first), parse(second)]
  return write([0, 1, 2].map((i) => (a[i] as number) * (1 - share) + (b[i] as number) * share) as Rgb)
}

export function multiply(color: string, tint: string): string {
  const [a, b] = [parse(color), parse(tint)]
  return write([0, 1, 2].map((i) => ((a[i] as number) * (b[i] as number)) / 255) as Rgb)
}

export const darker = (color: string, share: number) => mix(color, paint.night, share)
export const lighter = (color: string, share: number) => mix(color, paint.white, share)
