import { createContext, useContext } from 'react'

/** How much of a page's foot lies under something that floats there. Lists go on below it and end above it. */
export const FootRoom = createContext(0)

export const useFootRoom = () => useContext(FootRoom)

/** How high the small film is that floats over the pages: what they end with can be scrolled above it. */
export const FilmRoom = createContext(0)

/** What a page that scrolls leaves free after its end. */
export const useEndRoom = () => useContext(FootRoom) + useContext(FilmRoom)
