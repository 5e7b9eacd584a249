import { whenReady } from '@/ui/webPage/page/whenReady'

interface Options {
  /** Each fixed text of the page in the reader's language. Without any the page speaks Spanish again. */
  texts: Record<string, string>
}

declare global {
  interface Window {
    __kvSearchTranslationObserver?: MutationObserver | null
  }
}

const found = /Se encontraron más de\s*([\d.,]+)\s*resultados/i
const foundTemplate = 'Se encontraron más de {{count}} resultados'
const attributes = ['placeholder', 'title', 'aria-label', 'value']
const labelled = 'input, textarea, button, [title], [aria-label]'
const calmFor = 120

/** The page around the results in the reader's language, now and whenever it changes. */
export default function translateTexts({ texts }: Options): void {
  window.__kvSearchTranslationObserver?.disconnect()
  window.__kvSearchTranslationObserver = null
  if (Object.keys(texts).length === 0) return

  const known = new Map(Object.entries(texts))
  const template = known.get(foundTemplate)
  const translated = (text: string) => {
    const trimmed = text.trim()
    const whole = text.replace(trimmed, () => known.get(trimmed) ?? trimmed)
    return template ? whole.replace(found, (_, count) => template.replace('{{count}}', count)) : whole
  }
  const translatePage = () => {
    const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
    while (nodes.nextNode()) {
      const node = nodes.currentNode
      const text = translated(node.nodeValue ?? '')
      if (text !== node.nodeValue) node.nodeValue = text
    }
    for (const element of document.querySelectorAll(labelled))
      for (const name of attributes) {
        const value = element.getAttribute(name)
        if (value && translated(value) !== value) element.setAttribute(name, translated(value))
      }
  }
  whenReady(() => {
    let waiting: ReturnType<typeof setTimeout>
    const observer = new MutationObserver(() => {
      clearTimeout(waiting)
      waiting = setTimeout(translatePage, calmFor)
    })
    observer.observe(document.body, { subtree: true, childList: true, characterData: true, attributes: true })
    window.__kvSearchTranslationObserver = observer
    translatePage()
  })
}
