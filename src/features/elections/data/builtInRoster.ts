import document from './data_elecciones.json'
import { parseResultsJson } from './parseResultsJson'
import { Roster } from './Roster'

let roster: Roster | undefined

/** The candidates that come with the app. They bring no votes along, so that none can pass for a result. */
export function builtInRoster(): Roster {
  roster ??= new Roster(parseResultsJson(document).candidates)
  return roster
}
