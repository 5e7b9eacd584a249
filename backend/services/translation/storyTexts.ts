import type { Story, StoryBlock, StoryPicture } from '../../content/types'

/** All that a story says, in the order of its manuscript: translations are written down in the same order. */
export function storyTexts({ title, summary, picture, body }: Story): string[] {
  return [title, summary, ...pictureTexts(picture), ...body.flatMap(blockTexts)]
}

function blockTexts(block: StoryBlock): string[] {
  switch (block.kind) {
    case 'paragraph':
      return [block.html]
    case 'heading':
      return [block.text]
    case 'quote':
      return [block.text, ...(block.role ? [block.role] : [])]
    case 'picture':
      return pictureTexts(block.picture)
    case 'note':
      return [block.title, block.html]
    case 'list':
      return block.items
  }
}

function pictureTexts(picture?: StoryPicture): string[] {
  return picture ? [picture.alt, ...(picture.caption ? [picture.caption] : [])] : []
}
