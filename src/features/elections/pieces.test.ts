import { expect, test } from 'vitest'
import { builtInRoster } from './data/builtInRoster'
import { electionInfoText } from './model/electionInfoText'
import { leadersByDepartment } from './model/leadersByDepartment'
import { timeLeft } from './pieces/timeLeft'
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
  [['Puestos', 'Abren a las 8', 'y cierran a las 4.'], 'Puestos', 'Abren a las 8 y cierran a las 4.'],
  [['Puestos'], 'Puestos', /^este domingo/],
  [['\u200B', ' '], 'Lo que debe saber para votar', /^este domingo/],
  [[], 'Lo que debe saber para votar', /^este domingo/],
])('%j tells voters what they need', (lines, title, subtitle) => {
  expect(electionInfoText(lines)).toEqual({ title, subtitle: expect.stringMatching(subtitle) })
})

test('a department has the colour of who leads, and none while two are level', () => {
  const [ana, bruno] = builtInRoster().candidates.slice(0, 2)
  const department = (code: string, first: number, second: number) => ({
    code,
    bulletinNumber: 1,
    lastUpdate: '',
    tablesReportedPercent: 1,
    votes: first + second,
    candidateVotes: [
      { candidate: ana!, votes: first, percent: 0, withoutVotes: false },
      { candidate: bruno!, votes: second, percent: 0, withoutVotes: false },
    ],
  })
  const departments = [department('05', 1, 2), department('08', 2, 2), department('11', 0, 0)]
  const results = {
    bulletinNumber: 1,
    tablesReportedPercent: 1,
    totalVotes: 7,
    lastUpdate: '',
    candidates: [],
  }
  expect([...leadersByDepartment({ ...results, departments })]).toEqual([['05', bruno!.color]])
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
