import type { Story } from '../content/types'
import { wordsOf } from './wordsOf'

/** A story told in the sentences that its writer put first. */
export function storySummary(story: Story): { Summary: string } {
  const paragraphs = story.body.flatMap((block) => (block.kind === 'paragraph' ? [wordsOf(block.html)] : []))
  const firstSentences = paragraphs.slice(0, 3).map((text) => /^.*?[.!?»](?=\s|$)/.exec(text)?.[0] ?? text)
  return { Summary: [story.summary, ...firstSentences].join('\n\n') }
}
