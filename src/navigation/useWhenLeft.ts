import { useEffect, useRef } from 'react'
import { usePage, useRouter } from './RouterScope'

/**
 * Does it once the reader has left this page for good. Android may make the app's window anew, and its pages with it: what is
 * heard in a pocket meanwhile goes on.
 */
export function useWhenLeft(act: () => void) {
  const { key } = usePage().entry
  const router = useRouter()
  const latest = useRef(act)
  latest.current = act
  useEffect(
    () => () => {
      if (!router.stack.some((page) => page.key === key)) latest.current()
    },
    [router, key],
  )
}
