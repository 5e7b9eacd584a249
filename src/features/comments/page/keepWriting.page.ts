import { callHandler, tellApp } from '@/ui/webPage/page/callHandler'
import { whenReady } from '@/ui/webPage/page/whenReady'

/** What somebody is writing in a debate, by the names of the fields and the comments that they answer. */
export type Writing = Record<string, string>

/**
 * Pages end without a warning: the phone needs their room, a browser loads everything anew. So the app keeps what isn't
 * sent yet, and the next page gives it back to the same field.
 */
export default function keepWriting(): void {
  whenReady(async () => {
    const waiting = await callHandler<Writing>('CommentsInlineKeptWriting')
    let told = JSON.stringify(waiting)
    const look = () => {
      const writing = { ...waiting }
      for (const field of document.querySelectorAll('textarea')) {
        const name = nameOf(field)
        const kept = waiting[name]
        delete waiting[name]
        if (kept && field.value === '') give(field, kept)
        if (field.value) writing[name] = field.value
        else delete writing[name]
      }
      const now = JSON.stringify(writing)
      if (now !== told) tellApp('CommentsInlineKeepWriting', writing)
      told = now
    }
    addEventListener('input', look)
    new MutationObserver(look).observe(document, { childList: true, subtree: true })
    look()
  })
}

/** All answers are written in fields of one name: each belongs below the words that it answers. */
function nameOf(field: HTMLTextAreaElement): string {
  const name = field.getAttribute('aria-label') || field.placeholder || field.name
  const answered = field.closest('article,li,[role="article"]')?.querySelector('p')?.textContent
  return answered ? `${name}: ${answered}` : name
}

/** As if it had been typed: the service's own script may look after the field. */
function give(field: HTMLTextAreaElement, text: string) {
  Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value')?.set?.call(field, text)
  field.dispatchEvent(new Event('input', { bubbles: true }))
}
