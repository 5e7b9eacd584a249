import { useSyncExternalStore } from 'react'
import { openFields } from '@/ui/fields/openFields'
import { useIsPageOnTop } from '@/ui/sheets/LayerRoom'
import { type FrameKind, frameRules } from './frameRules'

/** Whether the keyboard belongs to something else than what is around here. */
function useIsCovered(): boolean {
  const areFieldsThere = useSyncExternalStore(openFields.subscribe, openFields.areThere)
  return !useIsPageOnTop() || areFieldsThere
}

/** What the table says of this frame for now. */
export function useFrameLife(kind: FrameKind): 'stays' | 'sleeps' | 'ends' {
  return useIsCovered() ? frameRules[kind].whenCovered : 'stays'
}
