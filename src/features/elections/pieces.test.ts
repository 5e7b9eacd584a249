import { expect, test } from 'vitest'
import { electionInfoText } from './model/electionInfoText'
import { timeLeft } from './pieces/useTimeLeft'
import { electionsEvent } from './results/resultsEvents'

const minute = 60_000

test.each([
  [0, 0, 0, 0],
  [-5 * minute, 0, 0, 0],
  [61 * minute, 0, 1, 1],
  [(120 * 24 + 23) * 60 * minute + 59.9 * minute, 120, 23, 59],
])('%i ms are %i days, %i hours and %i minutes', (left, days, hours, minutes) => {
  expect(timeLeft(1e12 + left, 1e12)).toEqual({ days, hours, minutes })
})

test.each([
  [['Puestos', '', 'Abren a las 8', '', 'y cierran a las 4.'], 'Puestos', 'Abren a las 8 y cierran a las 4.'],
  [['Puestos'], 'Puestos', /^este domingo/],
  [['\u200B', ' '], 'Lo que debe saber para votar', /^este domingo/],
  [[], 'Lo que debe saber para votar', /^este domingo/],
])('%j tells voters what they need', (lines, title, subtitle) => {
  expect(electionInfoText(lines)).toEqual({ title, subtitle: expect.stringMatching(subtitle) })
})

test.each([
  ['home', 'live', 'elections_map_clic', 'Home'],
  ['home', 'planB', 'elections_map_clic_plan_b', 'Home'],
  ['articleDetail', 'live', 'elections_map_clic', 'Detail_Article'],
] as const)('what is touched on %s with results of %s is told as %s', (place, source, name, screen_name) => {
  expect(electionsEvent('elections_map_clic', place, source)).toEqual([
    name,
    { screen_name, event_origin: 'app' },
  ])
})
