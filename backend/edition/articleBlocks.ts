import type { Story, StoryBlock, StoryPicture } from '../content/types'
import type { Addresses } from './Addresses'
import { pictureSizes } from './pictureSizes'

/** One part of an article's page, as the app reads it. */
export interface Block {
  type: string
  content: unknown
}

/** The body as blocks, with a link to a related story where a reader takes breath. */
export function bodyBlocks(story: Story, readAlso: Story | undefined, addresses: Addresses): Block[] {
  let pictures = 0
  const blocks = story.body.map((block) => {
    if (block.kind === 'picture') pictures += 1
    return blockOf(block, `${story.id}-${pictures}`, addresses)
  })
  // Between two paragraphs: a heading announces something else, and so does the line above a list.
  const isParagraph = (place: number) => story.body[place]?.kind === 'paragraph'
  const pause = blocks.findIndex((_, place) => place >= 4 && isParagraph(place - 1) && isParagraph(place))
  if (readAlso && pause >= 0 && blocks.length > pause + 2) {
    blocks.splice(pause, 0, {
      type: 'paragraph',
      content: `<p>(Lea también: <a href="${addresses.story(readAlso)}">${readAlso.title}</a>)</p>`,
    })
  }
  return blocks
}

function blockOf(block: StoryBlock, pictureName: string, addresses: Addresses): Block {
  switch (block.kind) {
    case 'paragraph':
      return { type: 'paragraph', content: `<p>${addresses.absoluteLinks(block.html)}</p>` }
    case 'heading':
      return { type: 'subtitle-h2', content: block.text }
    case 'quote':
      return {
        type: 'phrase',
        content: { author: block.author, image: '', text: block.text, cargo: block.role ?? '' },
      }
    case 'picture':
      return {
        type: block.picture.upright ? 'vertical_image' : 'image',
        content: imageContent(pictureName, block.picture, addresses),
      }
    case 'note':
      return {
        type: 'paragraph',
        content: `<blockquote><b>${block.title}</b><br>${addresses.absoluteLinks(block.html)}</blockquote>`,
      }
    case 'list':
      return {
        type: 'paragraph',
        content: `<ul>${block.items.map((item) => `<li>${addresses.absoluteLinks(item)}</li>`).join('')}</ul>`,
      }
  }
}

/** All pictures of a story, under the names of their files. */
export function picturesOf({ id, picture, body }: Story): { name: string; picture: StoryPicture }[] {
  const inBody = body.flatMap((block) => (block.kind === 'picture' ? [block.picture] : []))
  return [
    ...(picture ? [{ name: String(id), picture }] : []),
    ...inBody.map((each, index) => ({ name: `${id}-${index + 1}`, picture: each })),
  ]
}

export function imageContent(name: string, picture: StoryPicture, addresses: Addresses) {
  return {
    image: addresses.picture(name, pictureSizes.lead(picture)),
    description: picture.caption ?? '',
    author: '',
  }
}
