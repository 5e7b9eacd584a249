import type { Story } from '../../../content/types'
import { wordsOf } from '../../../edition/wordsOf'

/** What a voice reads: headline, summary and body, without what only an eye can use. */
export function spokenText(story: Story): string {
  const body = story.body.flatMap((block) => {
    if (block.kind === 'paragraph') return [block.html]
    if (block.kind === 'heading') return [`${block.text}.`]
    if (block.kind === 'quote') return [`${block.text}. Lo dice ${block.author}.`]
    return []
  })
  return [`${story.title}.`, story.summary, ...body].map(spoken).join('\n\n')
}

const spoken = (html: string) =>
  wordsOf(html)
    .replace(/&/g, 'y')
    .replace(/[«»"“”]/g, '')
