import { inspect } from 'node:util'
import { Refusal } from './Refusal'

/** What an error says may hold all that was sent. */
const longestReport = 5_000

/** A fault of the newsroom itself. Where it refuses on purpose, a line is enough: under a crowd there are thousands. */
export function tellFailure(method: string, url: string, error: unknown): void {
  const report = error instanceof Refusal ? error.message : inspect(error).slice(0, longestReport)
  console.error(`${method} ${placeIn(url)}`, report)
}

/** An address for the log, without its query: that may hold the key of a letter. */
export const placeIn = (url: string) => url.split('?', 1)[0]!.slice(0, 200)
