import { clamp } from '@/core/numbers/clamp'
import { blocksText, type TableCell } from './parseHtml'

interface Column {
  /** How many letters its cells have room for in a line. */
  letters: number
  /** These stand under each other with their last digits. */
  isOfNumbers: boolean
}

const fewest = 4
/** Longer texts go on in a new line. */
const most = 20

/** Also with a sign, a currency or a measure: "$ 1.200", "−4,8 %", "48 L". */
const isNumber = (text: string) => /^[^\p{L}\d]{0,4}\d[\d.,\s]*(?:\s?[%º°]|\s\p{L}{1,3})?$/u.test(text)

/** What the columns of a table need, from what stands in them. */
export function columnsOf(rows: readonly (readonly TableCell[])[]): Column[] {
  const texts: { words: string[]; values: string[] }[] = []
  for (const row of rows) {
    let column = 0
    for (const { span, isHead, blocks } of row) {
      texts[column] ??= { words: [], values: [] }
      const text = blocksText(blocks)
      if (span === 1) texts[column]!.words.push(text)
      if (span === 1 && !isHead && text !== '') texts[column]!.values.push(text)
      column += span
    }
  }
  return Array.from(texts, (column) => ({
    letters: clamp(Math.max(0, ...(column?.words ?? []).map(({ length }) => length)), fewest, most),
    isOfNumbers: Boolean(column?.values.length && column.values.every(isNumber)),
  }))
}
