import type { AudioPolicy } from '@/features/audio/policy/AudioPolicy'
import type { Article } from '@/features/news/model/Article'
import type { Board } from '../model/Board'

interface Recordings {
  policy: Pick<AudioPolicy, 'audioUrlOf' | 'isAudioQueueEntryAllowed'>
  /** Its recording has answered before: nobody waits for an answer now. */
  isKnownAvailable(url: string): boolean
}

/**
 * What is heard after the headphones of a card were tapped: all articles of the front page whose recording is known to
 * exist, in the order of the page. Where the tapped one isn't among them, it is heard alone.
 */
export function buildHomeAudioQueueEntries(
  boards: readonly Board[],
  tapped: Article,
  { policy, isKnownAvailable }: Recordings,
): Article[] {
  const isSame = (a: Article, b: Article) => sameAudioArticle(a, b, policy)
  const supported = articlesToHear(boards, policy)
  const available = supported.filter((article) => isKnownAvailable(policy.audioUrlOf(article)))
  if (available.some((article) => isSame(article, tapped))) return available
  return [supported.find((article) => isSame(article, tapped)) ?? tapped]
}

/** What the front page has to be heard, each once, whether its recording exists or not. */
export function articlesToHear(boards: readonly Board[], policy: Recordings['policy']): Article[] {
  return boards
    .flatMap(({ board, name, articles }) =>
      articles.filter((article) => policy.isAudioQueueEntryAllowed(article, board, name)),
    )
    .filter(
      (article, index, all) => all.findIndex((other) => sameAudioArticle(article, other, policy)) === index,
    )
}

/** Ids decide; items without one are told apart by what is heard. */
export function sameAudioArticle(a: Article, b: Article, policy: Pick<AudioPolicy, 'audioUrlOf'>): boolean {
  if (a.id > 0 && b.id > 0) return a.id === b.id
  const url = policy.audioUrlOf(a)
  return url !== '' && url === policy.audioUrlOf(b)
}
