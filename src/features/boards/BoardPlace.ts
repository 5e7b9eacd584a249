import { createContext } from 'react'

/** What a board tells its cards about itself. */
export const BoardPlace = createContext({
  /** Some boards keep their items from being heard. */
  board: '',
  name: '',
  /** Its pictures are among the first things that the reader sees. */
  isOnTop: false,
  /** A heading stands over its cards. */
  hasTitle: false,
})
