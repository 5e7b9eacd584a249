import { createContext, useContext } from 'react'

/** Moves the list around a row by some points, downwards with a positive number. Nothing outside of lists. */
export const ListMover = createContext<(distance: number) => void>(() => {})

export const useListMover = () => useContext(ListMover)
