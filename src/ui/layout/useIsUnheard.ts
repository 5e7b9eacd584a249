import { createContext, useContext } from 'react'

export const UnheardContext = createContext(false)

/** Whether a control around this has already said what it shows. */
export const useIsUnheard = () => useContext(UnheardContext)
