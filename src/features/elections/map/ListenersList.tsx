import { createElement } from 'react'
import { DepartmentList } from './DepartmentList'
import type { ElectionMap } from './ElectionMap'

/** Browsers don't tell who listens: the list is there for all, and seen by nobody. */
export function ListenersList({ map }: { map: ElectionMap }) {
  return createElement('div', { style }, <DepartmentList map={map} isUnseen />)
}

const style = { position: 'absolute', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)' }
