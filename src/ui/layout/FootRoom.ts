import { createContext, useContext } from 'react'

/** How much of a page's foot lies under something that floats there. Lists go on below it and end above it. */
export const FootRoom = createContext(0)

export const useFootRoom = () => useContext(FootRoom)
