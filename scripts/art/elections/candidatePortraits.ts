import type { PortraitTraits } from '../../../backend/content/types'
import { drawPortrait } from '../../../backend/pictures'
import roster from '../../../src/features/elections/data/data_elecciones.json'

/** By the candidates' numbers on the ballot. */
const faces: Readonly<Record<number, PortraitTraits>> = {
  1: { seed: 311, hair: 'grey-long' },
  2: { seed: 322, hair: 'short', beard: true },
  3: { seed: 333, hair: 'bun', glasses: true },
  4: { seed: 344, hair: 'grey-short' },
  5: { seed: 355, hair: 'curly' },
  6: { seed: 366, hair: 'bald', glasses: true },
  7: { seed: 377, hair: 'long' },
  8: { seed: 388, hair: 'short', glasses: true },
  9: { seed: 399, hair: 'long', glasses: true },
  10: { seed: 410, hair: 'grey-short', beard: true },
  11: { seed: 421, hair: 'bun' },
  12: { seed: 432, hair: 'short' },
  13: { seed: 443, hair: 'bald', beard: true },
}

/** Twice the size of the largest place on a phone. */
const size = 288

/** The candidates as the app shows them, each before the colour of their bars. */
export const candidatePortraits = roster.candidatos.map(({ numero, color }) => ({
  name: String(numero),
  drawing: drawPortrait(faces[numero]!, size, `#${color.slice(2).toLowerCase()}`),
}))
