/** An answer taken apart, for whoever draws it. */

export interface Words {
  text: string
  isBold?: boolean
  isItalic?: boolean
  /** Where they lead. */
  address?: string
}

export interface Source {
  title: string
  address: string
  imageUrl: string
  section: string
  date: string
}

export type Block =
  | { kind: 'paragraph' | 'heading' | 'quote'; words: Words[] }
  | { kind: 'item'; mark: string; words: Words[] }
  | { kind: 'picture'; imageUrl: string; alt: string }
  | { kind: 'source'; source: Source }

const source = /^\[!\[(.*)\]\((.*?)\)\]\((.*?)\)\s*$/
const picture = /^!\[(.*)\]\((.*?)\)\s*$/
const heading = /^#{1,6}\s+(.*)$/
const quote = /^>\s?(.*)$/
const item = /^\s*(?:([-*•])|(\d+[.)]))\s+(.*)$/

/** What newsrooms and their assistants write: paragraphs, headings, lists, quotes, pictures and cited articles. */
export function readMarkdown(markdown: string): Block[] {
  return markdown.split(/\n\s*\n/).flatMap((part) => {
    const lines = part.split('\n').filter((line) => line.trim() !== '')
    const cited = source.exec(lines[0] ?? '')
    if (cited) {
      const [, title = '', imageUrl = '', address = ''] = cited
      const [section = '', date = ''] = lines.slice(2).map((line) => line.trim().replace(/^_|_$/g, ''))
      return [{ kind: 'source', source: { title, address, imageUrl, section, date } }]
    }
    const blocks: Block[] = []
    let running: string[] = []
    const finish = () => {
      if (running.length > 0) blocks.push({ kind: 'paragraph', words: readWords(running.join('\n')) })
      running = []
    }
    for (const line of lines) {
      const block = blockOf(line)
      if (!block) running.push(line.trimEnd())
      else {
        finish()
        blocks.push(block)
      }
    }
    finish()
    return blocks
  })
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

const marks = /\*\*(.+?)\*\*|\*(\S.*?)\*|(?<![\p{L}\d])_(\S.*?)_(?![\p{L}\d])|\[([^\]]*)\]\(([^)\s]*)\)/su

function readWords(text: string, style: Omit<Words, 'text'> = {}): Words[] {
  const found = marks.exec(text)
  if (!found) return text === '' ? [] : [{ text, ...style }]
  const [whole, bold, star, line, label, address] = found
  const inside =
    bold !== undefined
      ? readWords(bold, { ...style, isBold: true })
      : label !== undefined
        ? [{ text: label, ...style, address }]
        : readWords(star ?? line ?? '', { ...style, isItalic: true })
  return [
    ...readWords(text.slice(0, found.index), style),
    ...inside,
    ...readWords(text.slice(found.index + whole.length), style),
  ]
}
