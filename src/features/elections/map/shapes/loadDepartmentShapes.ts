import { normalizeKey } from '../../model/names'
import type { DepartmentShape } from './DepartmentShape'
import { parseDepartmentShapes } from './parseDepartmentShapes'

/** Where most readers live comes first. */
const first = ['11', '25', '05']
const rankOf = ({ code }: DepartmentShape) => (first.includes(code) ? first.indexOf(code) : first.length)

/** The outlines are heavy, and nobody needs them who doesn't look at the map. */
export async function loadDepartmentShapes(): Promise<DepartmentShape[]> {
  const { outlines } = await import('./outlines')
  return parseDepartmentShapes(outlines).sort(
    (one, other) =>
      rankOf(one) - rankOf(other) || (normalizeKey(one.name) < normalizeKey(other.name) ? -1 : 1),
  )
}
