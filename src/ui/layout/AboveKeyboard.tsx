import type { AboveKeyboardProps } from './AboveKeyboardProps'

/** Browsers bring what is written in into sight by themselves. */
export function AboveKeyboard({ children }: AboveKeyboardProps) {
  return children
}
