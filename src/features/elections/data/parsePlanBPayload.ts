import { departmentCodeOf } from '../model/departments'
import type { DepartmentResults, ElectionResults } from '../model/ElectionResults'
import { departmentRows, feedCandidates } from './feedCandidates'
import type { Roster } from './Roster'
import {
  firstNonBlank,
  parseIntLoose,
  parseIntOrNull,
  parsePercent,
  toFields,
  toList,
  toText,
} from './readers'
import { refuseDamaged } from './refuseDamaged'

/** The one file that stands in when those of the night fail. */
export function parsePlanBPayload(payload: unknown, roster: Roster): ElectionResults {
  const { BOLETIN, CANDIDATOSN, CANDIDATOSD } = toFields(payload)
  const bulletin = toFields(BOLETIN)
  const entries = toList(CANDIDATOSN)
  const candidates = feedCandidates('planB', entries, roster)
  const rowOf = departmentRows('planB', candidates, roster)
  const departments = new Map<string, DepartmentResults>()
  for (const row of toList(CANDIDATOSD)) {
    const code = departmentCodeOf(toText(row.id_dpto), toText(row.dpto))
    const found = rowOf(row)
    if (code === undefined || !found) continue
    const known = departments.get(code)
    departments.set(code, {
      code,
      bulletinNumber: parseIntLoose(bulletin.nb),
      lastUpdate: known?.lastUpdate ?? firstNonBlank(row.dt, bulletin.dt),
      tablesReportedPercent:
        known?.tablesReportedPercent ?? parsePercent(firstNonBlank(row.pme, bulletin.pme)),
      votes: (known?.votes ?? 0) + (found.votes || 0),
      candidateVotes: [...(known?.candidateVotes ?? []), found],
    })
  }

  const results = {
    bulletinNumber: parseIntLoose(bulletin.nb),
    tablesReportedPercent: parsePercent(bulletin.pme),
    tablesReported: parseIntOrNull(bulletin.me),
    totalVotes: parseIntLoose(bulletin.vt),
    blankVotes: parseIntOrNull(bulletin.vb),
    nullVotes: parseIntOrNull(bulletin.vn),
    lastUpdate: firstNonBlank(bulletin.dt),
    candidates,
    departments: [...departments.values()],
  }
  return refuseDamaged(results, [bulletin.vt, bulletin.pme], roster.candidates.length)
}
