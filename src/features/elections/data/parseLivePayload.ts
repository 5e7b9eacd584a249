import { departmentCodeOf } from '../model/departments'
import type { DepartmentResults, ElectionResults } from '../model/ElectionResults'
import { DamagedBulletin, departmentRow, feedCandidates, isNoFigure } from './feedCandidates'
import type { Roster } from './Roster'
import {
  type Fields,
  firstNonBlank,
  parseIntLoose,
  parseIntOrNull,
  parsePercent,
  toFields,
  toList,
  toText,
} from './readers'

/** The four files of the night, decoded. */
export interface LiveFiles {
  /** colombiaglobal.json */
  country: unknown
  /** departamentos.json */
  departmentNames: unknown
  /** departamentosglobal.json */
  departments: unknown
  /** boletin.json; its figures count before those of the country's file. */
  bulletin?: unknown
}

export function parseLivePayload(files: LiveFiles, roster: Roster): ElectionResults {
  const country = toFields(files.country)
  const bulletin = toFields(files.bulletin)
  // The next bulletin may have come out between the two answers.
  const isSameBulletin = parseIntOrNull(bulletin.nb ?? country.nb) === parseIntOrNull(country.nb)
  const figures = isSameBulletin ? { ...country, ...bulletin } : country
  const candidates = feedCandidates('live', entriesOf(country), roster)
  const total = firstNonBlank(country.tvv, country.tvp)
  const totalVotes = parseIntLoose(total)
  const blankVotes = parseIntOrNull(firstNonBlank(figures.tvb, figures.vb))
  const nullVotes = parseIntOrNull(firstNonBlank(figures.tvn, figures.vn))
  const most = Math.max(...candidates.map(({ votes }) => votes))
  if (most > 0) {
    if ([total, country.pme].some(isNoFigure))
      throw new DamagedBulletin('Words where the country has figures')
    const counted = candidates.reduce((sum, { votes }) => sum + votes, (blankVotes ?? 0) + (nullVotes ?? 0))
    // Who won so many votes would lead, and isn't on the list.
    if (totalVotes - counted > most) throw new DamagedBulletin('A candidate is missing')
  }

  const names = new Map(toList(files.departmentNames).map(({ id, nd }) => [toText(id), toText(nd)]))
  const byCode = new Map(candidates.map((candidate) => [candidate.feedCode, candidate]))
  const departments = toList(toFields(files.departments).dpto).flatMap((entry): DepartmentResults[] => {
    const id = toText(entry.id)
    const code = departmentCodeOf(id, toText(entry.nd) || (names.get(id) ?? ''))
    if (code === undefined) return []
    const rows = entriesOf(entry).flatMap((row) => {
      const found = departmentRow('live', row, byCode, (name) => roster.exactlyNamed(name))
      return found ?? []
    })
    return [
      {
        code,
        bulletinNumber: parseIntLoose(entry.nb),
        lastUpdate: firstNonBlank(entry.ua, entry.dt),
        tablesReportedPercent: parsePercent(entry.pmi),
        votes: parseIntLoose(firstNonBlank(entry.tvv, entry.tvp)),
        candidateVotes: rows,
      },
    ]
  })

  return {
    bulletinNumber: parseIntLoose(country.nb),
    tablesReportedPercent: parsePercent(country.pme),
    tablesReported: parseIntOrNull(country.me),
    totalVotes,
    blankVotes,
    nullVotes,
    lastUpdate: firstNonBlank(country.ua, country.dt),
    candidates,
    departments,
  }
}

/** Feeds have used both names, and leave the wrong one empty. */
function entriesOf({ cdts, cdt }: Fields): Fields[] {
  return toList(Array.isArray(cdts) && cdts.length > 0 ? cdts : cdt)
}
