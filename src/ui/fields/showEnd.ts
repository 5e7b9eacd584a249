import type { TextInputInstance } from 'react-native'

/** A field into which something else writes than its reader: what was written last is in sight. */
export function showEnd(field: TextInputInstance | null, _length: number) {
  const area = field as unknown as HTMLTextAreaElement | null
  if (area) area.scrollTop = area.scrollHeight
}
