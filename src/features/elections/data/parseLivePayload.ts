import { departmentCodeOf } from '../model/departments'
import type { DepartmentResults, ElectionResults } from '../model/ElectionResults'
import { departmentRows, feedCandidates } from './feedCandidates'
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
import { refuseDamaged } from './refuseDamaged'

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
  const entries = entriesOf(country)
  const candidates = feedCandidates('live', entries, roster)
  const total = firstNonBlank(country.tvv, country.tvp)

  const names = new Map(toList(files.departmentNames).map(({ id, nd }) => [toText(id), toText(nd)]))
  const rowOf = departmentRows('live', candidates, roster)
  const departments = toList(toFields(files.departments).dpto).flatMap((entry): DepartmentResults[] => {
    const id = toText(entry.id)
    const code = departmentCodeOf(id, toText(entry.nd) || (names.get(id) ?? ''))
    if (code === undefined) return []
    return [
      {
        code,
        bulletinNumber: parseIntLoose(entry.nb),
        lastUpdate: firstNonBlank(entry.ua, entry.dt),
        tablesReportedPercent: parsePercent(entry.pmi),
        votes: parseIntLoose(firstNonBlank(entry.tvv, entry.tvp)),
        candidateVotes: entriesOf(entry).flatMap((row) => rowOf(row) ?? []),
      },
    ]
  })

  const results = {
    bulletinNumber: parseIntLoose(country.nb),
    tablesReportedPercent: parsePercent(country.pme),
    tablesReported: parseIntOrNull(country.me),
    totalVotes: parseIntLoose(total),
    blankVotes: parseIntOrNull(firstNonBlank(figures.tvb, figures.vb)),
    nullVotes: parseIntOrNull(firstNonBlank(figures.tvn, figures.vn)),
    lastUpdate: firstNonBlank(country.ua, country.dt),
    candidates,
    departments,
  }
  return refuseDamaged(results, [total, country.pme], roster.candidates.length)
}

/** Feeds have used both names, and leave the wrong one empty. */
function entriesOf({ cdts, cdt }: Fields): Fields[] {
  const entries = toList(cdts)
  return entries.length > 0 ? entries : toList(cdt)
}
