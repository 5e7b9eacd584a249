import { useLayoutEffect } from 'react'
import { useIsPageOnTop } from '@/ui/sheets/LayerRoom'
import { openFields } from './openFields'

/** Every field in which the reader writes calls this: as long as it can be seen, no stranger's frame is near the keyboard. */
export function useOpenField() {
  const isOnTop = useIsPageOnTop()
  useLayoutEffect(() => (isOnTop ? openFields.add() : undefined), [isOnTop])
}
