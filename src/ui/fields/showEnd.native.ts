import type { TextInputInstance } from 'react-native'

/** Phones show the place where the next letter would stand. */
export function showEnd(field: TextInputInstance | null, length: number) {
  field?.setSelection(length, length)
}
