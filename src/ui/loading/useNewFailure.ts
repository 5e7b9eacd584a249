import { useEffect, useState } from 'react'

interface Source {
  readonly failure: unknown
  readonly isLoading: boolean
}

/**
 * Why there is nothing, for a page that asks as soon as it opens: what its reader met with on an earlier visit is not said
 * again while the new answer is on its way. For observers.
 */
export function useNewFailure({ failure, isLoading }: Source): unknown {
  const [old] = useState(failure)
  const [isOpening, setOpening] = useState(failure !== undefined)
  useEffect(() => setOpening(false), [])
  return failure === old && (isOpening || isLoading) ? undefined : failure
}
