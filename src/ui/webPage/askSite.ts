import { PageError } from './PageError'

/**
 * Safari tells neither that a page could not be had nor with which status one has come: there the site is asked beside the
 * frame. Who tells the one tells the other.
 */
export const isSilent = !('responseStatus' in PerformanceResourceTiming.prototype)

/** Nothing without an answer. */
export const statusOf = (address: string) =>
  fetch(address, { method: 'HEAD', mode: 'no-cors' }).then(
    ({ status }) => status,
    () => undefined,
  )

/** Of a page that has come, only what the gate of a server that is down says counts: some links are good for one visit. */
export async function statusOfGate(address: string): Promise<number> {
  const status = await statusOf(address)
  return status !== undefined && status >= 502 && status <= 504 ? status : 200
}

/** What could not be reached is closed to us, and so is its reason: but who leads elsewhere can be caught at the first step. */
export async function whyClosed(address: string): Promise<PageError> {
  const answer = await fetch(address, { redirect: 'manual' }).catch(() => undefined)
  if (answer?.type !== 'opaqueredirect') return new PageError('unreachable', 'The page is out of reach')
  // A circle has no end; another site's page can be reached, though not read.
  const end = await fetch(address, { mode: 'no-cors' }).catch(() => undefined)
  return end?.type === 'opaque'
    ? new PageError('foreign', 'The page leads to another site')
    : new PageError('redirects', 'The page leads in circles')
}
