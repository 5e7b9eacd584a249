import type { Story } from '../../../content/types'

/** What a voice reads: headline, summary and body, without what only an eye can use. */
export function spokenText(story: Story): string {
  const body = story.body.flatMap((block) => {
    if (block.kind === 'paragraph') return [block.html]
    if (block.kind === 'heading') return [`${block.text}.`]
    if (block.kind === 'quote') return [`${block.text}. Lo dice ${block.author}.`]
    return []
  })
  return [`${story.title}.`, story.summary, ...body].map(plain).join('\n\n')
}

function plain(html: string): string {
  return html
    .replace(/<[^>]*>/g, '')
    .replace(/&nbsp;/g, ' ')
    .replace(/&amp;/g, 'y')
    .replace(/[«»"“”]/g, '')
}
