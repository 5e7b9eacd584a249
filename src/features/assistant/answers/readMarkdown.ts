import type { HtmlBlock, TextRun } from '@/features/news/html/parseHtml'

/** An answer taken apart, for whoever draws it. */

export interface Source {
  title: string
  address: string
  imageUrl: string
  section: string
  date: string
}

export type Block =
  | { kind: 'paragraph' | 'heading' | 'quote'; words: TextRun[] }
  | { kind: 'item'; mark: string; words: TextRun[] }
  | { kind: 'code'; text: string }
  | { kind: 'picture'; imageUrl: string; alt: string }
  | { kind: 'source'; source: Source }
  | Extract<HtmlBlock, { kind: 'table' }>

/** What stands between two lines of three ticks, or after the first where the second is missing. */
const code = /^ *```.*\n([\s\S]*?)(?:^ *``` *$|(?![\s\S]))/m
const source = /^\[!\[(.*)\]\((.*?)\)\]\((.*?)\)\s*$/
/** What stands in quotes behind an address is a title for the mouse. */
const picture = /^!\[(.*)\]\((.*?)(?:\s+".*")?\)\s*$/
/** Among words, or as an entry of a list. In a link it belongs to that. */
const pictureInLine = /(?:^\s*(?:[-*•>]|#+)\s+|(^|[^[]))(!\[[^\]]*\]\((?:[^()]|\([^()]*\))*\))\s*/g
const heading = /^#{1,6}\s+(.*)$/
const quote = /^>\s?(.*)$/
const item = /^\s*(?:([-*•])|(\d+[.)]))\s+(.*)$/
const row = /^\s*\|(.*?)\|?\s*$/
/** Headlines in links may hold one as well: "En vivo | Elecciones". */
const cellEnd = /\|(?!(?:[^[\]]|\[[^[\]]*\])*\]\()/
/** Below the head of a table, or between two parts of the answer. */
const rule = /^(?=.*--)[\s|:-]+$/

/** What newsrooms and their assistants write: paragraphs, headings, lists, tables, quotes, pictures and cited articles. */
export function readMarkdown(markdown: string): Block[] {
  return markdown
    .replace(/\r\n?/g, '\n')
    .split(code)
    .flatMap((part, index): Block[] => {
      if (index % 2 === 1) return [{ kind: 'code', text: part.trimEnd() }]
      return part.split(/\n\s*\n/).flatMap(readPart)
    })
}

/** What stands between two empty lines. */
function readPart(part: string): Block[] {
  const lines = part
    .split('\n')
    .flatMap((line) => (row.test(line) ? line : line.replace(pictureInLine, '$1\n$2\n').split('\n')))
    .filter((line) => line.trim() !== '' && !rule.test(line))
  const cited = source.exec(lines[0] ?? '')
  if (cited) {
    const [, title = '', imageUrl = '', address = ''] = cited
    const [section = '', date = ''] = lines.slice(2).map((line) => line.trim().replace(/^_|_$/g, ''))
    return [{ kind: 'source', source: { title, address, imageUrl, section, date } }]
  }
  const blocks: Block[] = []
  /** Lines of one paragraph, or of one table. */
  let running: string[] = []
  const finish = () => {
    const [first] = running
    if (first === undefined) return
    blocks.push(
      row.test(first) ? readTable(running) : { kind: 'paragraph', words: readWords(running.join('\n')) },
    )
    running = []
  }
  for (const line of lines) {
    const block = blockOf(line)
    if (block || row.test(line) !== row.test(running[0] ?? line)) finish()
    if (block) blocks.push(block)
    else running.push(line.trimEnd())
  }
  finish()
  return blocks
}

function blockOf(line: string): Block | undefined {
  const title = heading.exec(line)?.[1]
  if (title !== undefined) return { kind: 'heading', words: readWords(title) }
  const said = quote.exec(line)?.[1]
  if (said !== undefined) return { kind: 'quote', words: readWords(said) }
  const [, dot, number, text = ''] = item.exec(line) ?? []
  if (dot || number) return { kind: 'item', mark: number ?? '•', words: readWords(text) }
  const [, alt, imageUrl] = picture.exec(line) ?? []
  return imageUrl ? { kind: 'picture', imageUrl, alt: alt ?? '' } : undefined
}

function readTable(lines: readonly string[]): Block {
  const rows = lines.map((line, index) =>
    (row.exec(line)?.[1] ?? '').split(cellEnd).map((text) => ({
      isHead: index === 0,
      span: 1,
      blocks: [{ kind: 'text' as const, runs: readWords(text.trim()) }],
    })),
  )
  return { kind: 'table', caption: [], rows }
}

/** Bold, italic twice, links, and what is to be read letter by letter. Headlines in links may hold brackets: "[Video] Así fue". */
const marks =
  /\*\*(.+?)\*\*(?!\*)|\*(\S.*?)\*|\[((?:[^[\]]|\[[^[\]]*\]|\](?!\())*)\]\(([^)\s]*)(?:\s+"[^"]*")?\)|`([^`]+)`|(^|[^\p{L}\d])_(\S.*?)_(?![\p{L}\d_])/su

function readWords(text: string, style: Omit<TextRun, 'text'> = {}): TextRun[] {
  const found = marks.exec(text)
  if (!found) return text === '' ? [] : [{ text, ...style }]
  const [whole, bold, star, label, href, literal, before = '', line] = found
  const inside =
    bold !== undefined
      ? readWords(bold, { ...style, bold: true })
      : (label ?? literal) !== undefined
        ? [{ text: label ?? literal ?? '', ...style, ...(href !== undefined && { href }) }]
        : readWords(star ?? line ?? '', { ...style, italic: true })
  return [
    ...readWords(text.slice(0, found.index) + before, style),
    ...inside,
    ...readWords(text.slice(found.index + whole.length), style),
  ]
}
