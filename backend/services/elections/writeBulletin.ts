import { contenders } from './ballot'
import type { Moment } from './CountingNight'
import { lastStep } from './CountingNight'
import { allVotes, countDepartments, sumOf, type Tally, validVotes } from './tally'

/** Ways in which such files have gone wrong on the night. */
export const slips = {
  older: 'a bulletin older than the last',
  withoutCandidate: 'whoever leads is missing',
  zeros: 'a department has lost its votes',
  words: 'words stand where figures should',
} as const
export type Slip = keyof typeof slips

/** The files of one bulletin, as the authority publishes them. */
export interface Bulletin {
  'colombiaglobal.json': object
  'departamentos.json': object
  'departamentosglobal.json': object
  'boletin.json': object
  /** What stands in when the others fail. */
  'presidencia.json': object
}

/** How far back an older bulletin lies. */
const delay = 3

export function writeBulletin({ number, step, at }: Omit<Moment, 'pace'>, slip?: Slip): Bulletin {
  if (slip === 'older')
    return writeBulletin({ number: Math.max(1, number - delay), step: Math.max(0, step - delay), at })
  const departments = countDepartments((step / lastStep) ** 1.4)
  if (slip === 'zeros') {
    const [first] = departments
    Object.assign(first!, { tablesReported: 0, votes: contenders.map(() => 0), blank: 0, invalid: 0 })
  }
  const country = sumOf(departments)
  const leader = country.votes.indexOf(Math.max(...country.votes))
  const listed = contenders
    .map((_, index) => index)
    .filter((index) => slip !== 'withoutCandidate' || index !== leader)
  const isGarbled = (index: number) => slip === 'words' && index === leader

  const noData = 'sin dato'
  const ua = timeInBogota(at)
  const live = (tally: Tally, withNames: boolean) =>
    listed.map((index) => {
      const { idca, name, vicePresident, party } = contenders[index]!
      return {
        idca,
        nca: name,
        ...(withNames && { vca: vicePresident, np: party }),
        ...(isGarbled(index)
          ? { tv: noData, pv: noData }
          : { tv: thousands(tally.votes[index]!), pv: percent(tally.votes[index]!, validVotes(tally)) }),
      }
    })
  const planB = (tally: Tally, index: number) =>
    isGarbled(index)
      ? { vc: noData, pv: noData }
      : { vc: String(tally.votes[index]), pv: percent(tally.votes[index]!, validVotes(tally)) }

  return {
    'colombiaglobal.json': {
      nb: number,
      pme: percent(country.tablesReported, country.tables),
      me: String(country.tablesReported),
      tvv: thousands(allVotes(country)),
      tvb: String(country.blank),
      tvn: String(country.invalid),
      ua,
      cdts: live(country, true),
    },
    'departamentos.json': departments.map(({ id, name }) => ({ id, nd: name })),
    'departamentosglobal.json': {
      // Who has told nothing yet isn't on the list.
      dpto: departments
        .filter(({ tablesReported }) => tablesReported > 0 || slip === 'zeros')
        .map((department) => ({
          id: department.id,
          nd: department.name,
          nb: number,
          ua,
          pmi: percent(department.tablesReported, department.tables),
          tvv: thousands(allVotes(department)),
          cdts: live(department, false),
        })),
    },
    'boletin.json': { nb: number, tvb: String(country.blank), tvn: String(country.invalid) },
    'presidencia.json': {
      BOLETIN: {
        nb: number,
        pme: percent(country.tablesReported, country.tables),
        me: String(country.tablesReported),
        vt: String(allVotes(country)),
        vb: String(country.blank),
        vn: String(country.invalid),
        dt: ua,
      },
      CANDIDATOSN: listed.map((index) => {
        const { idc, name, vicePresident, party } = contenders[index]!
        return { idc, nca: name, nsv: vicePresident, np: party, ...planB(country, index) }
      }),
      CANDIDATOSD: departments
        .filter(({ tablesReported }) => tablesReported > 0)
        .flatMap((department) =>
          listed.map((index) => ({
            id_dpto: department.id,
            dpto: department.name,
            idc: contenders[index]!.idc,
            nca: contenders[index]!.name,
            ...planB(department, index),
            dt: ua,
            pme: percent(department.tablesReported, department.tables),
          })),
        ),
    },
  }
}

const thousands = (number: number) => String(number).replace(/\B(?=(\d{3})+$)/g, '.')
const percent = (part: number, whole: number) =>
  `${(whole > 0 ? (100 * part) / whole : 0).toFixed(2).replace('.', ',')}%`

/** "31/05/2026 17:45:00". The country has one time, all year round. */
function timeInBogota(at: number): string {
  const [day, time] = new Date(at - 5 * 3_600_000).toISOString().split(/[T.]/)
  return `${day!.split('-').reverse().join('/')} ${time}`
}
