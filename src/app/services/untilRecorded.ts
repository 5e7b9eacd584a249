import { when } from 'mobx'
import type { UrlAvailabilityChecker } from '@/core/network/client/UrlAvailabilityChecker'

interface Edition {
  /** When the front page was last brought up to date. */
  readonly lastUpdate: number | undefined
}

/** Once the front page has been brought up to date. */
export function whenRenewed(edition: Edition, act: () => void): () => void {
  const { lastUpdate } = edition
  return when(() => edition.lastUpdate !== lastUpdate, act)
}

/**
 * Tells whether a page's recording exists. Recordings are made after the articles: a missing one is looked for again with
 * the next edition. The returned function calls it off.
 */
export function untilRecorded(
  recordings: Pick<UrlAvailabilityChecker, 'whenKnown'>,
  edition: Edition,
  url: string,
  tell: (isThere: boolean) => void,
): () => void {
  let stop = () => {}
  const ask = (forceRefresh: boolean) => {
    stop = recordings.whenKnown(url, hear, { forceRefresh })
  }
  const hear = (isThere: boolean) => {
    tell(isThere)
    if (!isThere) stop = whenRenewed(edition, () => ask(true))
  }
  ask(false)
  return () => stop()
}
