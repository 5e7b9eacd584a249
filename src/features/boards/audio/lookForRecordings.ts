import type { Article } from '@/features/news/model/Article'
import { whenSeen } from '@/ui/layout/whenSeen'
import type { BoardAudio } from '../BoardsScope'

interface Needs {
  recordings: {
    whenKnown(url: string, tell: (isThere: boolean) => void, options: { forceRefresh: boolean }): () => void
  }
  /** When the front page was last brought up to date. */
  edition(): number | undefined
  /** Once it has been brought up to date again. */
  whenRenewed(act: () => void): () => void
}

/** Cards that only fly past are not worth a request each. */
const passingBy = 400

/**
 * Recordings are made after the articles: what was missing is looked for again with the next edition, or with a new record of
 * its article. Until then nobody is asked, however often a list makes the card anew.
 */
export function lookForRecordings({ recordings, edition, whenRenewed }: Needs): BoardAudio['whenThere'] {
  const missing = new Set<string>()
  const editions = new WeakMap<Article, number | undefined>()
  return (url, article, place, tell) => {
    let stop = () => {}
    const look = () => {
      stop = whenSeen(place, ask, passingBy)
    }
    const ask = () => {
      const isAnswered = editions.has(article) && editions.get(article) === edition()
      stop = recordings.whenKnown(url, hear, { forceRefresh: missing.has(url) && !isAnswered })
    }
    const hear = (isThere: boolean) => {
      if (isThere) {
        missing.delete(url)
        return tell()
      }
      missing.add(url)
      editions.set(article, edition())
      stop = whenRenewed(look)
    }
    look()
    return () => stop()
  }
}
