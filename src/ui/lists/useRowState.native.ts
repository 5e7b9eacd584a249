import { useContext, useEffect, useState } from 'react'
import { RowOfList } from './RowOfList'

/**
 * Phones take down the rows of a list that are far away. What a reader has folded, stopped or leafed to in one is as they
 * left it when they come back to it. `name` tells it from what else the row keeps.
 */
export function useRowState<State>(name: string, initial: State | (() => State)) {
  const row = useContext(RowOfList)
  const key = `${row?.name} ${name}`
  const [state, setState] = useState(row?.kept.has(key) ? (row.kept.get(key) as State) : initial)
  useEffect(() => void row?.kept.set(key, state), [row, key, state])
  return [state, setState] as const
}
