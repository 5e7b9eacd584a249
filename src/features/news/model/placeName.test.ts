import { expect, test } from 'vitest'
import { placeName } from './placeName'

test.each([
  ['Fútbol colombiano', 'Fútbol colombiano'],
  ['Covid-19', 'Covid-19'],
  ['politica/elecciones-colombia-2026', 'Elecciones colombia 2026'],
  ['/economia/', 'Economia'],
  [' ', ''],
])('readers see %j as %j', (written, name) => expect(placeName(written)).toBe(name))
