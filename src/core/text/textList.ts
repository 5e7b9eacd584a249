import { figureOf } from './figureOf'

/** A list that people type by hand: `["a", "b"]` or `a, b`. Empty items don't count. */
export function parseTextList(text: string): string[] {
  return itemsOf(text.trim())
    .map((item) => figureOf(item).trim())
    .filter((item) => item !== '')
}

function itemsOf(text: string): unknown[] {
  if (text.startsWith('[')) {
    try {
      const list: unknown = JSON.parse(text)
      if (Array.isArray(list)) return list
    } catch {
      // A text that only looks like JSON is split like any other.
    }
  }
  return text.split(',')
}
