import type { ReactNode } from 'react'

export interface AboveKeyboardProps {
  /** Without it the keyboard covers what it will. */
  isNeeded?: boolean
  children: ReactNode
}
