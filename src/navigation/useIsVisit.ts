import { computed } from 'mobx'
import { useMemo, useState } from 'react'
import { usePage, useRouter } from './RouterScope'

/**
 * From when the reader comes to this page until they go elsewhere, for observers. Another page on top is no departure; a tab
 * ends with the choice of another one, and the home, which stays alive, with any other of the places in the bars.
 */
export function useIsVisit(isChosen = true): boolean {
  const { entry, isActive } = usePage()
  const { key } = entry
  const router = useRouter()
  const isOpen = useMemo(() => computed(() => router.stack.some((page) => page.key === key)), [router, key])
  const [wasVisit, setVisit] = useState(false)
  const isVisit = isChosen && isOpen.get() && (isActive || wasVisit)
  if (isVisit !== wasVisit) setVisit(isVisit)
  return isVisit
}
