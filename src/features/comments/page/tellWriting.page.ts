import { tellApp } from '@/ui/webPage/page/callHandler'

/** Where the reader sees the field that they write in, in points from the top of the view. */
export interface WritingPlace {
  top: number
  bottom: number
}

/** A page that stands still in full height can't move its own field out of the keyboard's way: the app does. */
export default function tellWriting(): void {
  const tell = () => {
    const field = document.activeElement
    const isField = field?.matches('textarea,input,[contenteditable]:not([contenteditable="false"])')
    const box = isField ? field?.getBoundingClientRect() : undefined
    const place: WritingPlace | null = box ? { top: box.top, bottom: box.bottom } : null
    tellApp('CommentsInlineWriting', place)
  }
  for (const event of ['focusin', 'focusout', 'input', 'scroll'])
    addEventListener(event, () => setTimeout(tell))
}
