import { useSyncExternalStore } from 'react'
import { openFields } from '@/ui/fields/openFields'
import { useIsPageOnTop } from '@/ui/sheets/LayerRoom'
import { type FrameKind, type FrameRules, frameRules } from './frameRules'

/** Whether the keyboard belongs to something else than what is around here. */
function useIsCovered(kind: FrameKind): boolean {
  // The site's pages have fields of their own.
  const areFieldsThere = useSyncExternalStore(
    openFields.subscribe,
    kind === 'site' ? openFields.areInApp : openFields.areThere,
  )
  return !useIsPageOnTop() || areFieldsThere
}

/** What the table says of this frame for now. */
export function useFrameLife(kind: FrameKind): 'stays' | FrameRules['whenCovered'] {
  return useIsCovered(kind) ? frameRules[kind].whenCovered : 'stays'
}
