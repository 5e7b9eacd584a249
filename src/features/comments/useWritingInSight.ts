import type { RefObject } from 'react'
import type { ViewInstance } from 'react-native'
import type { WritingPlace } from './page/tellWriting.page'

/** Browsers scroll to the field that is written in by themselves. */
export function useWritingInSight(_box: RefObject<ViewInstance | null>) {
  return { showWriting: (_place: WritingPlace | null) => {}, room: 0 }
}
