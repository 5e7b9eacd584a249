import { clamp } from '@/core/numbers/clamp'
import { decodeEntities } from '@/core/text/entities'
import { isRefusedAddress, schemeOf } from '@/platform/openAddress/isRefusedAddress'
import { attributesOf } from './attributes'
import { htmlTokens } from './htmlTokens'
import { contactSchemes, meantAddress } from './meantAddress'
import { unseen } from './stripHtmlToText'

/** A stretch of text in one style. */
export interface TextRun {
  readonly text: string
  readonly bold?: boolean
  readonly italic?: boolean
  readonly underline?: boolean
  /** It holds no more: a former price. */
  readonly struck?: boolean
  readonly raised?: 'sup' | 'sub'
  readonly href?: string
}

export interface TableCell {
  readonly isHead: boolean
  /** How many columns it fills. */
  readonly span: number
  readonly blocks: readonly HtmlBlock[]
}

export type HtmlBlock =
  | { readonly kind: 'text'; readonly heading?: 2 | 3 | 4; readonly runs: readonly TextRun[] }
  | {
      readonly kind: 'list'
      readonly ordered: boolean
      /** The number of its first item, where that isn't 1: a picture may part a list. */
      readonly start?: number
      readonly items: readonly (readonly HtmlBlock[])[]
    }
  | { readonly kind: 'quote'; readonly blocks: readonly HtmlBlock[] }
  | {
      readonly kind: 'table'
      readonly caption: readonly HtmlBlock[]
      readonly rows: readonly (readonly TableCell[])[]
    }

/**
 * The newsroom's rich text as what the app can draw. Only the tags below have a meaning; of any other tag
 * the text remains. Unclosed and crossed tags are common and harmless.
 */
export function parseHtml(html: string): readonly HtmlBlock[] {
  const builder = new BlockBuilder()
  for (const token of htmlTokens(html)) {
    if (token.kind === 'text') builder.text(token.text)
    else if (token.kind === 'close') builder.close(token.name)
    else if (token.kind === 'open') builder.open(token.name, token.attributes)
  }
  return builder.finish()
}

/** The words alone, for screen readers and previews. */
export function plainTextOf(html: string): string {
  return blocksText(parseHtml(html))
}

export function blocksText(blocks: readonly HtmlBlock[]): string {
  const textOf = (block: HtmlBlock): string => {
    switch (block.kind) {
      case 'text':
        return block.runs.map(({ text }) => text).join('')
      case 'quote':
        return blocksText(block.blocks)
      case 'list':
        return block.items.map(blocksText).join(' ')
      case 'table':
        return [block.caption, ...block.rows.flat().map((cell) => cell.blocks)].map(blocksText).join(' ')
    }
  }
  return blocks.map(textOf).join(' ').replace(/\s+/g, ' ').trim()
}

type ContainerKind = 'root' | 'quote' | 'ul' | 'ol' | 'item' | 'table' | 'row' | 'cell' | 'head'

interface Container {
  readonly kind: ContainerKind
  readonly outer?: Container
  readonly span: number
  readonly start: number
  readonly blocks: HtmlBlock[]
  /** Of a list. */
  readonly items: HtmlBlock[][]
  /** Of a row. */
  readonly cells: TableCell[]
  /** Of a table. */
  readonly rows: (readonly TableCell[])[]
}

const newContainer = (kind: ContainerKind, outer?: Container, span = 1, start = 1): Container => ({
  kind,
  outer,
  span,
  start,
  blocks: [],
  items: [],
  cells: [],
  rows: [],
})

/** Nobody sets quotes within quotes this deep; a damaged text may. What lies deeper stands in the last of them. */
const deepest = 24
const mostColumns = 20

type Mark = 'bold' | 'italic' | 'underline' | 'struck' | 'sup' | 'sub'
const marks: Record<string, Mark | undefined> = {
  b: 'bold',
  strong: 'bold',
  i: 'italic',
  em: 'italic',
  u: 'underline',
  s: 'struck',
  strike: 'struck',
  del: 'struck',
  sup: 'sup',
  sub: 'sub',
}
const headings: Record<string, 2 | 3 | 4 | undefined> = { h1: 2, h2: 2, h3: 3, h4: 4, h5: 4, h6: 4 }
const paragraphs = new Set(
  'p div section article aside header footer main nav form figure figcaption caption center address pre hr dt dd details summary'.split(
    ' ',
  ),
)
const containers: Record<string, ContainerKind | undefined> = {
  blockquote: 'quote',
  ul: 'ul',
  ol: 'ol',
  li: 'item',
  table: 'table',
  tr: 'row',
  td: 'cell',
  th: 'head',
}
/** A new one of these ends the one before it, whether or not that was closed. */
const siblings: Partial<Record<ContainerKind, readonly ContainerKind[]>> = {
  item: ['item'],
  row: ['row', 'cell', 'head'],
  cell: ['cell', 'head'],
  head: ['cell', 'head'],
}

class BlockBuilder {
  private readonly root = newContainer('root')
  private inner = this.root
  private depth = 0
  /** Containers that were opened below the deepest and not closed yet. */
  private passedOver = 0
  private readonly openMarks = new Map<Mark, number>()
  private runs: TextRun[] = []
  private heading?: 2 | 3 | 4
  private href?: string

  text(source: string) {
    let text = decodeEntities(source)
      .replace(unseen, '')
      .replace(/[ \t\r\n]+/g, ' ')
    const last = this.runs.at(-1)?.text.at(-1)
    if (last === undefined || last === ' ' || last === '\n') text = text.replace(/^ /, '')
    if (text !== '') this.add(text)
  }

  open(name: string, attributes: string) {
    const mark = marks[name]
    const container = containers[name]
    if (mark) this.openMarks.set(mark, (this.openMarks.get(mark) ?? 0) + 1)
    else if (name === 'a') this.href = safeHref(attributes)
    else if (name === 'br') this.breakLine()
    else if (headings[name]) {
      this.endText()
      this.heading = headings[name]
    } else if (container) this.enter(container, attributes)
    else if (paragraphs.has(name)) this.endText()
  }

  close(name: string) {
    const mark = marks[name]
    const container = containers[name]
    if (mark) this.openMarks.set(mark, Math.max(0, (this.openMarks.get(mark) ?? 0) - 1))
    else if (name === 'a') this.href = undefined
    else if (container) this.leave(container)
    else if (headings[name] || paragraphs.has(name)) this.endText()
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
      struck: isOn('struck'),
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
    const { blocks, items } = this.inner
    const last = block.kind === 'list' ? items.at(-1) : undefined
    // A list between two items belongs to the first of them.
    if (last) last.push(block)
    else if (isList(this.inner)) items.push([block])
    else blocks.push(block)
  }

  private enter(kind: ContainerKind, attributes: string) {
    this.endText()
    while (siblings[kind]?.includes(this.inner.kind)) this.leaveInnermost()
    if (this.depth >= deepest) this.passedOver++
    else {
      const written = attributesOf(attributes)
      const [span, start] = ['colspan', 'start'].map(
        (name) => Number.parseInt(written.get(name) ?? '', 10) || 1,
      )
      this.inner = newContainer(kind, this.inner, clamp(span!, 1, mostColumns), start)
      this.depth++
    }
  }

  private leave(kind: ContainerKind) {
    this.endText()
    if (this.passedOver > 0) return void this.passedOver--
    let container: Container | undefined = this.inner
    while (container && container.kind !== kind) container = container.outer
    if (!container) return
    while (this.inner !== container) this.leaveInnermost()
    this.leaveInnermost()
  }

  private leaveInnermost() {
    const { kind, outer, span, start, blocks, items, cells, rows } = this.inner
    if (!outer) return
    this.inner = outer
    this.depth--
    if ((kind === 'cell' || kind === 'head') && outer.kind === 'row')
      outer.cells.push({ isHead: kind === 'head', span, blocks })
    else if (kind === 'row' && outer.kind === 'table' && cells.some(({ blocks }) => blocks.length > 0))
      outer.rows.push(cells)
    else if (kind === 'table' && rows.length > 0) this.put({ kind: 'table', caption: blocks, rows })
    else if (items.length > 0)
      this.put({ kind: 'list', ordered: kind === 'ol', ...(start !== 1 && { start }), items })
    else if (blocks.length === 0) return
    else if (kind === 'quote') this.put({ kind: 'quote', blocks })
    else if (isList(outer)) outer.items.push(blocks)
    else for (const block of blocks) outer.blocks.push(block)
  }
}

function isList({ kind }: Container): boolean {
  return kind === 'ul' || kind === 'ol'
}

function trimEnd(runs: readonly TextRun[]): TextRun[] {
  const kept = [...runs]
  for (let last = kept.pop(); last; last = kept.pop()) {
    const text = last.text.trimEnd()
    if (text !== '') {
      kept.push({ ...last, text })
      return kept
    }
  }
  return []
}

/** Links lead to the web or to somebody, never into a script. */
function safeHref(attributes: string): string | undefined {
  const href = meantAddress(attributesOf(attributes).get('href') ?? '')
  if (href === '' || href.startsWith('#') || isRefusedAddress(href)) return undefined
  const scheme = schemeOf(href)
  return scheme === undefined || ['http', 'https', ...contactSchemes].includes(scheme) ? href : undefined
}
