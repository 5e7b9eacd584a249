import { setTimeout as wait } from 'node:timers/promises'

/** Gives what `look` finds as soon as it does. A busy machine takes its time; after a minute nothing comes any more. */
export async function until<Found>(what: string, look: () => Found | Promise<Found>) {
  for (const end = Date.now() + 60_000; Date.now() < end; await wait(50)) {
    const found = await look()
    if (found) return found
  }
  throw new Error(`In vain WebKit was waited for: ${what}`)
}
