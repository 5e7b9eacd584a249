import type { Story } from '../../content/types'
import { sectionName } from '../../edition/menu'
import { wordsOf } from '../../edition/wordsOf'
import { sentencesOf, termsOf } from './words'

export interface Passage {
  sentences: string[]
  terms: Set<string>
}

export interface FiledStory {
  story: Story
  /** Headline, tags and section: what the story is about. */
  subject: Set<string>
  passages: Passage[]
}

export interface Found extends FiledStory {
  /** How much of the question the story speaks of, from 0 to 1. Rare words count for more. */
  coverage: number
  score: number
}

/** Everything that the newspaper has reported, by its words. */
export class Archive {
  private readonly filed: FiledStory[]
  private readonly spread = new Map<string, number>()

  constructor(stories: Story[]) {
    this.filed = stories.map(file)
    for (const { subject, passages } of this.filed) {
      const terms = new Set([...subject, ...passages.flatMap((passage) => [...passage.terms])])
      for (const term of terms) this.spread.set(term, (this.spread.get(term) ?? 0) + 1)
    }
  }

  /** A word that few stories use says more; one that none uses says most. */
  weight(term: string): number {
    return Math.log(1 + this.filed.length / ((this.spread.get(term) ?? 0) + 0.5))
  }

  weightOf(terms: Iterable<string>): number {
    let sum = 0
    for (const term of terms) sum += this.weight(term)
    return sum
  }

  /** Best first. A story must have the words near each other: in one passage, or in what it is about. */
  find(terms: readonly string[]): Found[] {
    const wanted = new Set(terms)
    const all = this.weightOf(wanted)
    if (all === 0) return []
    return this.filed
      .map((filed) => {
        const inSubject = [...wanted].filter((term) => filed.subject.has(term))
        const best = Math.max(
          ...filed.passages.map((passage) =>
            this.weightOf([...wanted].filter((term) => passage.terms.has(term) || inSubject.includes(term))),
          ),
        )
        const coverage = best / all
        const freshness = 1 / (1 + filed.story.hoursAgo / 240)
        return {
          ...filed,
          coverage,
          score: coverage + (1.5 * this.weightOf(inSubject)) / all + 0.15 * freshness,
        }
      })
      .filter(({ coverage }) => coverage > 0)
      .sort((one, other) => other.score - one.score)
  }
}

function file(story: Story): FiledStory {
  const texts = story.body.flatMap((block) =>
    block.kind === 'paragraph' || block.kind === 'note' ? [wordsOf(block.html)] : [],
  )
  return {
    story,
    subject: new Set(termsOf([story.title, ...story.tags, sectionName(story.section)].join(' '))),
    passages: [story.summary, ...texts].map((text) => ({
      sentences: sentencesOf(text),
      terms: new Set(termsOf(text)),
    })),
  }
}
