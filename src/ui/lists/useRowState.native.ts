import { useContext, useEffect, useState } from 'react'
import { RowOfList } from './RowOfList'

/**
 * Phones take down the rows of a list that are far away. What a reader has folded, stopped or leafed to in one is as they
 * left it when they come back to it. `name` tells it from what else the row keeps; what has none is forgotten.
 */
export function useRowState<State>(name: string | undefined, initial: State | (() => State)) {
  const row = useContext(RowOfList)
  const kept = name === undefined ? undefined : row?.kept
  const key = `${row?.name} ${name}`
  const [state, setState] = useState(kept?.has(key) ? (kept.get(key) as State) : initial)
  useEffect(() => void kept?.set(key, state), [kept, key, state])
  return [state, setState] as const
}
