import { isJsonObject } from '@/core/text/json'
import type { CandidateVotes, ElectionCandidate, ElectionResults } from '../model/ElectionResults'
import type { Roster } from './Roster'
import {
  type Fields,
  firstNonBlank,
  parseCandidateColor,
  parseIntLoose,
  parseIntOrNull,
  parsePercentText,
  toText,
} from './readers'

/**
 * A whole election in one document: what the newsroom publishes by hand when every feed fails, and what the app brings
 * along to know the candidates. With a `roster` its candidates get their colours and pictures from there.
 */
export function parseResultsJson(document: Fields, roster?: Roster): ElectionResults {
  const written = objectsOf(document.candidatos).map(candidateOf)
  const candidates = written.map((candidate) => known(candidate, roster))
  const byNumber = new Map([
    ...candidates.map((candidate) => [candidate.number, candidate] as const),
    // The rows of the departments use the document's own numbers.
    ...candidates.map((candidate, index) => [written[index]!.number, candidate] as const),
  ])
  return {
    bulletinNumber: parseIntLoose(document.boletin),
    tablesReportedPercent: parsePercentText(document.mesas_escrutadas),
    tablesReported: parseIntOrNull(firstNonBlank(document.mesas_informadas, document.me)),
    totalVotes: parseIntLoose(document.votos_totales),
    blankVotes: parseIntOrNull(firstNonBlank(document.votos_en_blanco, document.tvb)),
    nullVotes: parseIntOrNull(firstNonBlank(document.votos_nulos, document.tvn)),
    lastUpdate: toText(document.ultima_actualizacion),
    candidates,
    departments: objectsOf(document.departamentos).map((department) => ({
      code: toText(department.id),
      bulletinNumber: parseIntLoose(department.boletin),
      lastUpdate: toText(department.ultima_actualizacion),
      tablesReportedPercent: parsePercentText(department.mesas_escrutadas),
      votes: parseIntLoose(department.votos),
      candidateVotes: objectsOf(department.resultados).flatMap((row): CandidateVotes[] => {
        const candidate = byNumber.get(parseIntLoose(row.candidato))
        const votes = parseIntLoose(row.votos)
        return candidate ? [{ candidate, votes, percent: parsePercentText(row.porcentaje) }] : []
      }),
    })),
  }
}

function candidateOf(fields: Fields): ElectionCandidate {
  return {
    number: parseIntLoose(fields.numero),
    name: toText(fields.nombre),
    vicePresident: toText(fields.vp),
    party: toText(fields.partido),
    color: parseCandidateColor(fields.color),
    imageUrl: toText(fields.imagen),
    votes: parseIntLoose(fields.votos),
    percent: parsePercentText(fields.porcentaje),
  }
}

function known(candidate: ElectionCandidate, roster?: Roster): ElectionCandidate {
  const match = roster?.named(candidate.name) ?? roster?.pictured(candidate.imageUrl)
  if (!match) return candidate
  const { number, color, imageUrl } = match
  return { ...candidate, number, color, imageUrl }
}

/** Editors write this document by hand: a slip in it must not pass for a result. */
function objectsOf(value: unknown): Fields[] {
  if (value === undefined || value === null) return []
  if (!Array.isArray(value) || !value.every(isJsonObject)) throw new TypeError('Not a document of results')
  return value
}
