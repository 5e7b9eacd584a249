import { whenSeen } from '@/ui/layout/whenSeen'
import type { BoardAudio } from '../BoardsScope'

interface Needs {
  recordings: {
    whenKnown(url: string, tell: (isThere: boolean) => void, options: { forceRefresh: boolean }): () => void
  }
  /** Once the front page has been brought up to date. */
  whenRenewed(act: () => void): () => void
}

/** Cards that only fly past are not worth a request each. */
const passingBy = 400

/** Recordings are made after the articles: what was missing is looked for again with the next edition. */
export function lookForRecordings({ recordings, whenRenewed }: Needs): BoardAudio['whenThere'] {
  const missing = new Set<string>()
  return (url, place, tell) => {
    let stop = () => {}
    const look = () => {
      stop = whenSeen(place, ask, passingBy)
    }
    const ask = () => {
      stop = recordings.whenKnown(url, hear, { forceRefresh: missing.delete(url) })
    }
    const hear = (isThere: boolean) => {
      if (isThere) return tell()
      missing.add(url)
      stop = whenRenewed(look)
    }
    look()
    return () => stop()
  }
}
