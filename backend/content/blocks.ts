import type { StoryBlock, StoryPicture } from './types'

/** Short names for the blocks of a story, so that its file reads like a manuscript. */

export const text = (html: string): StoryBlock => ({ kind: 'paragraph', html })

export const heading = (words: string): StoryBlock => ({ kind: 'heading', text: words })

export const quote = (words: string, author: string, role?: string): StoryBlock => ({
  kind: 'quote',
  text: words,
  author,
  ...(role === undefined ? {} : { role }),
})

export const note = (title: string, html: string): StoryBlock => ({ kind: 'note', title, html })

export const list = (...items: string[]): StoryBlock => ({ kind: 'list', items })

export const picture = (drawn: StoryPicture): StoryBlock => ({ kind: 'picture', picture: drawn })
