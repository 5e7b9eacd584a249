import { inspect } from 'node:util'

/** What an error says may hold all that was sent. */
const longestReport = 5_000

/** A fault of the newsroom itself. */
export function tellFailure(method: string, url: string, error: unknown): void {
  console.error(`${method} ${placeIn(url)}`, inspect(error).slice(0, longestReport))
}

/** An address for the log, without its query: that may hold the key of a letter. */
export const placeIn = (url: string) => url.split('?', 1)[0]!.slice(0, 200)
