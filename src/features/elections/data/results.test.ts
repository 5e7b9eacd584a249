import { expect, test } from 'vitest'
import { formatThousands } from '@/core/numbers/formatThousands'
import { writeBulletin } from '../../../../backend/services/elections/writeBulletin'
import { leadersOf } from '../map/leaders'
import { candidateRows } from '../model/candidateRows'
import type { ElectionResults } from '../model/ElectionResults'
import { formatLastUpdate, formatPercentText, formatShortPercent, tablesReportedText } from '../model/figures'
import { formatPartyName, formatPersonName } from '../model/names'
import { builtInRoster } from './builtInRoster'
import { parseLivePayload } from './parseLivePayload'
import { parsePlanBPayload } from './parsePlanBPayload'
import { parseResultsJson } from './parseResultsJson'
import { parseCandidateColor, parsePercent, toText } from './readers'
import { DamagedBulletin } from './refuseDamaged'

const roster = builtInRoster()

test('a file that begins with a figure is not the portrait that the app calls by that number', () => {
  expect(roster.pictured('/retratos/1_persona_nueva.png')).toBeUndefined()
  expect(roster.pictured('/retratos/1.png')).toBeDefined()
})
const night = { number: 12, step: 9, at: Date.parse('2026-05-31T22:45:00Z') }

function live(files = writeBulletin(night), changes: object = {}): ElectionResults {
  const country = { ...files['colombiaglobal.json'], ...changes }
  return parseLivePayload(
    {
      country,
      departmentNames: files['departamentos.json'],
      departments: files['departamentosglobal.json'],
      bulletin: files['boletin.json'],
    },
    roster,
  )
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0)

test('the departments of a bulletin add up to the country, candidate by candidate', () => {
  const results = live(writeBulletin({ ...night, step: 16 }))
  expect(results.departments).toHaveLength(33)
  expect(sum(results.departments.map(({ votes }) => votes))).toBe(results.totalVotes)
  for (const { number, votes } of results.candidates) {
    const rows = results.departments.flatMap(({ candidateVotes }) => candidateVotes)
    expect(sum(rows.filter(({ candidate }) => candidate.number === number).map((row) => row.votes))).toBe(
      votes,
    )
  }
  const counted = sum(results.candidates.map(({ votes }) => votes))
  expect(counted + results.blankVotes! + results.nullVotes!).toBe(results.totalVotes)
})

test('both feeds tell the same of the same bulletin, and everybody in them is known', () => {
  const results = live()
  const { feedCode: _, ...first } = results.candidates[0]!
  expect(first).toMatchObject({ number: 8, name: 'Octavio Landeros Peña', color: '#7FB7E6' })
  expect(new Set(results.candidates.map(({ number }) => number)).size).toBe(13)
  expect(results.candidates.every(({ imageUrl }) => imageUrl !== '')).toBe(true)

  const other = planB()
  const rowsOf = (each: ElectionResults) => candidateRows(each).map((row) => ({ ...row }))
  expect(rowsOf(other)).toEqual(rowsOf(results))
  expect(other).toMatchObject({ totalVotes: results.totalVotes, bulletinNumber: 12 })
  // Their running mates and parties too are those of the feed, in every department.
  for (const { candidates, departments } of [results, other]) {
    const rows = departments.flatMap(({ candidateVotes }) => candidateVotes)
    expect(rows.filter(({ candidate }) => !candidates.includes(candidate))).toEqual([])
  }
})

const planB = (files = writeBulletin(night)) => parsePlanBPayload(files['presidencia.json'], roster)

test.each(['words', 'withoutCandidate'] as const)(
  'neither feed shows anybody in front who is not there, whatever the slip "%s" says',
  (slip) => {
    for (const read of [live, planB])
      expect(() => read(writeBulletin(night, slip)), read.name).toThrow(DamagedBulletin)
    expect(() => live(undefined, { pme: 'sin dato' })).toThrow(DamagedBulletin)
  },
)

test('whoever is missing among the first two is missed, and nobody else', () => {
  // Earlier in the night the third has as many as the second: then nobody can tell which of them is missing.
  const files = writeBulletin({ ...night, step: 16 })
  const { cdts } = files['colombiaglobal.json'] as { cdts: { tv: string }[] }
  const votes = ({ tv }: { tv: string }) => Number(tv.replaceAll('.', ''))
  const order = [...cdts].sort((one, other) => votes(other) - votes(one))
  const without = (place: number) => live(files, { cdts: cdts.filter((each) => each !== order[place]) })
  expect(() => without(0)).toThrow(DamagedBulletin)
  expect(() => without(1)).toThrow(DamagedBulletin)
  for (let place = 2; place < cdts.length; place++) expect(without(place).candidates).toHaveLength(12)
})

type Entry = Record<string, unknown>
interface Count extends Entry {
  tvv: string
  cdts: Entry[]
}
const votesIn = ({ tv }: Entry) => Number(`${tv}`.replaceAll('.', ''))

/** The night's bulletin after a change to the country's count and to those of the departments. */
function changed(change: (country: Count, departments: Count[]) => void): ElectionResults {
  const files = structuredClone(writeBulletin(night))
  const country = files['colombiaglobal.json'] as Count
  change(country, (files['departamentosglobal.json'] as { dpto: Count[] }).dpto)
  return live(files, country)
}
const eachRow = (rewrite: (row: Entry, whole: number) => Entry) =>
  changed((country, departments) => {
    for (const count of [country, ...departments])
      count.cdts = count.cdts.map((row) => ({ ...row, ...rewrite(row, votesIn({ tv: count.tvv })) }))
  })
/** How many are told in the country, and in each department. */
const toldIn = ({ candidates, departments }: ElectionResults) => [
  candidates.length,
  ...departments.map(({ candidateVotes }) => candidateVotes.length),
]

test.each<[string, () => ElectionResults]>([
  ['blanks between the thousands', () => eachRow(({ tv }) => ({ tv: `${tv}`.replaceAll('.', ' ') }))],
  ['signs for the millions', () => eachRow(({ tv }) => ({ tv: `${tv}`.replace(/\.(?=.{7}$)/, "'") }))],
  ['numbers in place of texts', () => eachRow((row) => ({ tv: votesIn(row) }))],
  ['shares of all votes', () => eachRow((row, all) => ({ pv: (100 * votesIn(row)) / all }))],
  ['whole shares', () => eachRow(({ pv }) => ({ pv: `${pv}`.split(',')[0] }))],
  ['a total that lags behind', () => changed((country) => Object.assign(country, { tvv: '1.000.000' }))],
  [
    'blank votes that nobody tells',
    () =>
      changed((country, departments) => {
        for (const count of [country, ...departments]) {
          const all = Math.round(votesIn({ tv: count.tvv }) * 1.4)
          const cdts = count.cdts.map((row) => ({ ...row, pv: (100 * votesIn(row)) / all }))
          Object.assign(count, { tvv: `${all}`, cdts })
        }
      }),
  ],
  ['shares without a nought', () => eachRow(({ pv }) => ({ pv: `${pv}`.replace(/^0/, '') }))],
  ['a gap in its list', () => changed((country) => Object.assign(country, { cdts: { ...country.cdts } }))],
])('with %s, a sound bulletin is told whole', (_, read) => {
  expect(toldIn(read())).toEqual(toldIn(live()))
})

test('figures that contradict each other cost whom they are of, and the whole bulletin only where that is one of the first two', () => {
  const damages = [{ tv: null }, { tv: '0' }, { pv: '' }, { pv: '2664' }, { tv: 'sin dato', pv: 'sin dato' }]
  const [first, ...others] = toldIn(live())
  const ranked = (rows: Entry[]) => [...rows].sort((one, other) => votesIn(other) - votesIn(one))
  for (const damage of damages) {
    const damaged = (place: number) => () =>
      changed(({ cdts }) => Object.assign(ranked(cdts)[place]!, damage))
    expect(damaged(0)).toThrow(DamagedBulletin)
    expect(damaged(1)).toThrow(DamagedBulletin)
    expect(toldIn(damaged(4)())).toEqual([first! - 1, ...others])
    const results = changed((_, [department]) => Object.assign(ranked(department!.cdts)[0]!, damage))
    expect(toldIn(results)).toEqual([first, ...others.slice(1)])
  }
  for (const nobody of [{ cdts: [] }, { cdts: [], tvv: '' }])
    expect(() => changed((country) => Object.assign(country, nobody))).toThrow(DamagedBulletin)
})

const leadersIn = (results: ElectionResults) =>
  [...leadersOf(results)].map(([code, { candidate }]) => `${code} ${candidate.name}`)
const inDepartments = (change: (rows: Entry[]) => Entry[]) =>
  changed((_, departments) => {
    for (const department of departments) department.cdts = change(department.cdts)
  })

test('departments that list their first three alone, or have no shares, keep their leaders', () => {
  const leaders = leadersIn(live())
  const ranked = (rows: Entry[]) => [...rows].sort((one, other) => votesIn(other) - votesIn(one))
  expect(leadersIn(inDepartments((rows) => ranked(rows).slice(0, 3)))).toEqual(leaders)
  expect(leadersIn(inDepartments((rows) => rows.map(({ pv: _, ...row }) => row)))).toEqual(leaders)
})

test('nobody leads a department by a slip: another number, fewer votes, or a leader who is on no list', () => {
  const truth = leadersIn(live())
  const leaderOf = (rows: Entry[]) => rows.reduce((best, row) => (votesIn(row) > votesIn(best) ? row : best))
  const slips: ((leader: Entry, rows: Entry[]) => Entry[])[] = [
    (leader, rows) => [{ ...leader, idca: rows.at(-1)!.idca }],
    (leader) => [{ ...leader, tv: `${Math.round(votesIn(leader) * 0.7)}` }],
    (leader) => [{ ...leader, pv: '1,00%' }],
    () => [],
  ]
  for (const slip of slips) {
    const leaders = leadersIn(
      inDepartments((rows) => {
        const leader = leaderOf(rows)
        return rows.flatMap((row) => (row === leader ? slip(leader, rows) : [row]))
      }),
    )
    expect(truth).toEqual(expect.arrayContaining(leaders))
  }
})

test('before the first table there are candidates and no votes', () => {
  const results = live(writeBulletin({ ...night, step: 0 }))
  expect(results.candidates).toHaveLength(13)
  expect(sum(results.candidates.map(({ votes }) => votes))).toBe(0)
  const { cdts } = writeBulletin({ ...night, step: 0 })['colombiaglobal.json'] as Count
  const dashes = { cdts: cdts.map((row) => ({ ...row, tv: '-', pv: '-' })) }
  expect(live(writeBulletin({ ...night, step: 0 }), dashes).candidates).toEqual(results.candidates)
})

test('who has no votes may have a dash for their share', () => {
  const [last, ...others] = (writeBulletin(night)['colombiaglobal.json'] as Count).cdts.toReversed()
  const { candidates } = live(undefined, { cdts: [...others, { ...last, tv: '0', pv: '-' }] })
  expect(candidates.at(-1)).toMatchObject({ votes: 0, percent: 0 })
})

test('before the first vote, a feed without candidates brings those of the app', () => {
  const results = live(writeBulletin({ ...night, step: 0 }), { cdts: [], cdt: [] })
  expect(results.candidates).toEqual(roster.candidates)
  expect(roster.candidates.every(({ votes, percent }) => votes === 0 && percent === 0)).toBe(true)
})

test('figures of two bulletins are never mixed', () => {
  const files = writeBulletin(night)
  const next = { ...files, 'boletin.json': { nb: 13, tvb: '999999999', tvn: '1' } }
  expect(live(next).blankVotes).toBe(live().blankVotes)
  expect(live({ ...next, 'boletin.json': { nb: 12, tvb: '7' } }, { tvv: 0 }).blankVotes).toBe(7)
})

test('what the newsroom writes by hand takes its colours from the roster and its numbers to the departments', () => {
  const written = {
    boletin: 3,
    votos_totales: '1.200',
    candidatos: [{ numero: 99, nombre: 'OCTAVIO LANDEROS', votos: 700, porcentaje: '58,3%' }],
    departamentos: [{ id: '05', votos: 700, resultados: [{ candidato: 99, votos: 700 }, { candidato: 5 }] }],
  }
  const { candidates, departments, totalVotes } = parseResultsJson(written, roster)
  expect(totalVotes).toBe(1200)
  expect(candidates[0]).toMatchObject({
    number: 8,
    name: 'OCTAVIO LANDEROS',
    color: '#7FB7E6',
    percent: 58.3,
  })
  expect(departments[0]!.candidateVotes).toMatchObject([{ candidate: { number: 8 }, votes: 700 }])
  expect(() => parseResultsJson({ candidatos: 'ninguno' })).toThrow()
})

test.each([
  [parsePercent, 4567, 45.67],
  [parsePercent, '45,67%', 45.67],
  [parsePercent, '100', 100],
  [parsePercent, '101', 1.01],
  [parseCandidateColor, '0xFF00FF00', '#00FF00'],
  [parseCandidateColor, '00ff00', '#00FF00'],
  [parseCandidateColor, '#00FF00', '#D8DDE1'],
  [toText, 'informaciÃ\u0083Â³n', 'información'],
  [formatPersonName, 'EL CAMINO DE LA LUZ-SOL', 'El Camino de la Luz-Sol'],
  [formatPartyName, 'MOVIMIENTO A.B.C. DE MIRAR', 'Movimiento A.B.C. de Mirar'],
  [formatThousands, 1234567, '1.234.567'],
  [formatPercentText, 100, '100%'],
  [formatPercentText, 45.6789, '45.68%'],
  [formatShortPercent, 19.04, '19%'],
  [formatLastUpdate, '31/05/2026 16:05:00', '4:05 PM'],
  [formatLastUpdate, '00:30', '12:30 AM'],
  [formatLastUpdate, 'Hoy, 4:05pm', '4:05PM'],
  [formatLastUpdate, '31/05/2026 4:05:33 p.\u00A0m.', '4:05 PM'],
  [formatLastUpdate, ' ', '--'],
  [formatLastUpdate, 'al cierre', 'al cierre'],
] as [(given: never) => unknown, unknown, unknown][])('%o of "%s" is "%s"', (read, given, expected) => {
  expect(read(given as never)).toBe(expected)
})

test('without a count of the tables their share says how many there are', () => {
  expect(tablesReportedText({ ...live(), tablesReported: undefined, tablesReportedPercent: 50 })).toBe(
    '62.630',
  )
})
