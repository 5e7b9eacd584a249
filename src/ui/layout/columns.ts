import { useTextScale } from '@/platform/textScale/useTextScale'

/**
 * The columns in which the paper is set, by what fits into them: from this width on, in points at the usual size of
 * letters. Larger letters make every column a smaller one.
 */
const widths = {
  /** Two words to the line: nothing stands beside anything. */
  scrap: 0,
  /** Half a phone. */
  half: 125,
  /** A quarter of a tablet. */
  quarter: 200,
  /** The smallest phones. */
  slim: 300,
  phone: 340,
  /** Half a tablet. */
  wide: 430,
  /** A picture fits beside its story. */
  double: 560,
  /** A page with columns of its own. */
  page: 700,
} as const

export type Column = keyof typeof widths

const fromWidest = (Object.keys(widths) as Column[]).reverse()

/** What a column so many points wide is for this reader. */
export function useColumn(width: number): Column {
  const textScale = useTextScale()
  return fromWidest.find((column) => width / textScale >= widths[column]) ?? 'scrap'
}

export const holds = (column: Column, wanted: Column) => widths[column] >= widths[wanted]
