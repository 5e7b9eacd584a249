import { schemeOf } from '@/platform/openAddress/isRefusedAddress'
import { decodeEntities } from './entities'

/** A stretch of text in one style. */
export interface TextRun {
  readonly text: string
  readonly bold?: boolean
  readonly italic?: boolean
  readonly underline?: boolean
  readonly raised?: 'sup' | 'sub'
  readonly href?: string
}

export type HtmlBlock =
  | { readonly kind: 'text'; readonly heading?: 2 | 3 | 4; readonly runs: readonly TextRun[] }
  | { readonly kind: 'list'; readonly ordered: boolean; readonly items: readonly (readonly HtmlBlock[])[] }
  | { readonly kind: 'quote'; readonly blocks: readonly HtmlBlock[] }

const tokens = /<!--[\s\S]*?-->|<(\/?)([a-z][a-z\d]*)((?:"[^"]*"|'[^']*'|[^"'>])*)>/gi
const unreadable = /<(script|style|iframe|object|noscript)\b[\s\S]*?<\/\1\s*>/gi

/**
 * The newsroom's rich text as what the app can draw. Only the tags below have a meaning; of any other tag
 * the text remains. Unclosed and crossed tags are common and harmless.
 */
export function parseHtml(html: string): readonly HtmlBlock[] {
  const builder = new BlockBuilder()
  const source = html.includes('<') ? html.replace(unreadable, '') : html
  let end = 0
  for (const match of source.matchAll(tokens)) {
    builder.text(source.slice(end, match.index))
    end = match.index + match[0].length
    const [, slash, name, attributes = ''] = match
    if (name === undefined) continue
    if (slash) builder.close(name.toLowerCase())
    else builder.open(name.toLowerCase(), attributes)
  }
  builder.text(source.slice(end))
  return builder.finish()
}

/** The words alone, for screen readers and previews. */
export function plainTextOf(html: string): string {
  return blocksText(parseHtml(html))
}

function blocksText(blocks: readonly HtmlBlock[]): string {
  const textOf = (block: HtmlBlock): string => {
    if (block.kind === 'text') return block.runs.map(({ text }) => text).join('')
    return block.kind === 'quote' ? blocksText(block.blocks) : block.items.map(blocksText).join(' ')
  }
  return blocks.map(textOf).join(' ').replace(/\s+/g, ' ').trim()
}

interface Container {
  readonly kind: 'root' | 'quote' | 'ul' | 'ol' | 'item'
  readonly outer?: Container
  readonly blocks: HtmlBlock[]
  /** Of a list. */
  readonly items: (readonly HtmlBlock[])[]
}

type Mark = 'bold' | 'italic' | 'underline' | 'sup' | 'sub'
const marks: Record<string, Mark | undefined> = {
  b: 'bold',
  strong: 'bold',
  i: 'italic',
  em: 'italic',
  u: 'underline',
  sup: 'sup',
  sub: 'sub',
}
const headings: Record<string, 2 | 3 | 4 | undefined> = { h1: 2, h2: 2, h3: 3, h4: 4, h5: 4, h6: 4 }
const paragraphs = new Set(['p', 'div', 'section', 'article', 'figure', 'table', 'tr'])

class BlockBuilder {
  private readonly root: Container = { kind: 'root', blocks: [], items: [] }
  private inner = this.root
  private readonly openMarks = new Map<Mark, number>()
  private runs: TextRun[] = []
  private heading?: 2 | 3 | 4
  private href?: string

  text(source: string) {
    let text = decodeEntities(source).replace(/[ \t\r\n]+/g, ' ')
    if (/^$|[ \n]$/.test(this.runs.at(-1)?.text ?? '')) text = text.replace(/^ /, '')
    if (text !== '') this.add(text)
  }

  open(name: string, attributes: string) {
    const mark = marks[name]
    if (mark) this.openMarks.set(mark, (this.openMarks.get(mark) ?? 0) + 1)
    else if (name === 'a') this.href = safeHref(attributes)
    else if (name === 'br') this.breakLine()
    else if (headings[name]) {
      this.endText()
      this.heading = headings[name]
    } else if (name === 'blockquote') this.enter('quote')
    else if (name === 'ul' || name === 'ol') this.enter(name)
    else if (name === 'li') {
      this.endText()
      if (this.inner.kind === 'item') this.leaveInnermost()
      this.enter('item')
    } else if (paragraphs.has(name)) this.endText()
  }

  close(name: string) {
    const mark = marks[name]
    if (mark) this.openMarks.set(mark, Math.max(0, (this.openMarks.get(mark) ?? 0) - 1))
    else if (name === 'a') this.href = undefined
    else if (headings[name] || paragraphs.has(name)) this.endText()
    else if (name === 'blockquote') this.leave('quote')
    else if (name === 'ul' || name === 'ol') this.leave(name)
    else if (name === 'li') this.leave('item')
  }

  finish(): readonly HtmlBlock[] {
    this.endText()
    while (this.inner !== this.root) this.leaveInnermost()
    return this.root.blocks
  }

  private add(text: string) {
    const isOn = (mark: Mark) => (this.openMarks.get(mark) ?? 0) > 0 || undefined
    const raised = isOn('sup') ? 'sup' : isOn('sub') ? 'sub' : undefined
    this.runs.push({
      text,
      bold: isOn('bold'),
      italic: isOn('italic'),
      underline: isOn('underline'),
      raised,
      href: this.href,
    })
  }

  private breakLine() {
    if (this.runs.length > 0) this.add('\n')
  }

  private endText() {
    const runs = trimEnd(this.runs)
    if (runs.length > 0) this.put({ kind: 'text', heading: this.heading, runs })
    this.runs = []
    this.heading = undefined
  }

  private put(block: HtmlBlock) {
    if (isList(this.inner)) this.inner.items.push([block])
    else this.inner.blocks.push(block)
  }

  private enter(kind: Container['kind']) {
    this.endText()
    this.inner = { kind, outer: this.inner, blocks: [], items: [] }
  }

  private leave(kind: Container['kind']) {
    this.endText()
    let container: Container | undefined = this.inner
    while (container && container.kind !== kind) container = container.outer
    if (!container) return
    while (this.inner !== container) this.leaveInnermost()
    this.leaveInnermost()
  }

  private leaveInnermost() {
    const { kind, outer, blocks, items } = this.inner
    if (!outer) return
    this.inner = outer
    if (items.length > 0) this.put({ kind: 'list', ordered: kind === 'ol', items })
    else if (blocks.length === 0) return
    else if (kind === 'quote') this.put({ kind: 'quote', blocks })
    else if (isList(outer)) outer.items.push(blocks)
    else outer.blocks.push(...blocks)
  }
}

function isList({ kind }: Container): boolean {
  return kind === 'ul' || kind === 'ol'
}

function trimEnd(runs: readonly TextRun[]): TextRun[] {
  const kept = [...runs]
  for (let last = kept.pop(); last; last = kept.pop()) {
    const text = last.text.trimEnd()
    if (text !== '') return [...kept, { ...last, text }]
  }
  return []
}

/** Links lead to the web, to a mail or to a phone call, never into a script. */
function safeHref(attributes: string): string | undefined {
  const match = /\shref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/i.exec(` ${attributes}`)
  const href = decodeEntities(match?.[1] ?? match?.[2] ?? match?.[3] ?? '').trim()
  if (href === '' || href.startsWith('#')) return undefined
  const scheme = schemeOf(href)
  return scheme === undefined || ['http', 'https', 'mailto', 'tel'].includes(scheme) ? href : undefined
}
