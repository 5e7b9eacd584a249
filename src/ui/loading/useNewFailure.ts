import { useEffect, useState } from 'react'
import { useConnection } from './useReloadOnReturn'

interface Source {
  readonly failure: unknown
  readonly isLoading: boolean
}

/**
 * Why there is nothing, for a page that asks whenever its reader comes: what they met with on an earlier visit is not said
 * again while the new answer is on its way. `isHere` while no other page covers it. For observers.
 */
export function useNewFailure({ failure, isLoading }: Source, isHere: boolean): unknown {
  // Without a network the same comes back at once: it would only flicker.
  const old = useConnection().isDeviceOffline ? undefined : failure
  const [visit, setVisit] = useState({ isHere, old })
  if (isHere !== visit.isHere) setVisit({ isHere, old: isHere ? old : visit.old })
  const [isOpening, setOpening] = useState(failure !== undefined)
  useEffect(() => setOpening(false), [])
  return failure === visit.old && (isOpening || isLoading) ? undefined : failure
}
