import { whenReady } from '@/ui/webPage/page/whenReady'

interface Options {
  /** Each fixed text of the page in the reader's language. Without any the page speaks Spanish again. */
  texts: Record<string, string>
}

declare global {
  interface Window {
    __kvSearchTranslationObserver?: MutationObserver | null
    /** Each puts a text that was translated back into Spanish. */
    __kvSearchWaysBack?: (() => void)[]
  }
}

const found = /Se encontraron más de\s*([\d.,]+)\s*resultados/i
const foundTemplate = 'Se encontraron más de {{count}} resultados'
/** Translators may write another word into it. */
const placeOfCount = /\{.*\}/s
const attributes: [name: string, elements: string][] = [
  ['placeholder', '[placeholder]'],
  ['title', '[title]'],
  ['aria-label', '[aria-label]'],
  // Of all other fields it is what the reader has written or chosen.
  ['value', 'input[type="submit"], input[type="button"], input[type="reset"]'],
]
const calmFor = 120

/** The page around the results in the reader's language, now and whenever it changes. */
export default function translateTexts({ texts }: Options): void {
  window.__kvSearchTranslationObserver?.disconnect()
  window.__kvSearchTranslationObserver = null
  for (const putBack of window.__kvSearchWaysBack ?? []) putBack()
  const waysBack: (() => void)[] = []
  window.__kvSearchWaysBack = waysBack
  if (Object.keys(texts).length === 0) return

  const known = new Map(Object.entries(texts))
  const template = known.get(foundTemplate) ?? ''
  const translated = (text: string) => {
    const trimmed = text.trim()
    const whole = text.replace(trimmed, () => known.get(trimmed) ?? trimmed)
    return placeOfCount.test(template)
      ? whole.replace(found, (_, count) => template.replace(placeOfCount, count))
      : whole
  }
  const translate = (read: () => string | null, write: (text: string) => void) => {
    const text = read() ?? ''
    const shown = translated(text)
    if (shown === text) return
    write(shown)
    waysBack.push(() => read() === shown && write(text))
  }
  const translatePage = () => {
    const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    while (nodes.nextNode()) {
      const node = nodes.currentNode
      translate(
        () => node.nodeValue,
        (text) => {
          node.nodeValue = text
        },
      )
    }
    for (const [name, elements] of attributes)
      for (const element of document.querySelectorAll(elements))
        translate(
          () => element.getAttribute(name),
          (text) => element.setAttribute(name, text),
        )
  }
  whenReady(() => {
    let waiting: ReturnType<typeof setTimeout>
    const observer = new MutationObserver(() => {
      clearTimeout(waiting)
      // The reader may have chosen another language meanwhile.
      waiting = setTimeout(
        () => window.__kvSearchTranslationObserver === observer && translatePage(),
        calmFor,
      )
    })
    observer.observe(document.body, { subtree: true, childList: true, characterData: true, attributes: true })
    window.__kvSearchTranslationObserver = observer
    translatePage()
  })
}
