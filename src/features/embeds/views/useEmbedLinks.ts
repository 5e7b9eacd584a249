import { useCallback } from 'react'
import { useWeb } from '@/features/web/WebScope'
import type { PageRequest } from '@/ui/webPage/WebPageProps'
import { decideEmbedNavigation, type EmbedPlace } from '../model/decideEmbedNavigation'

/** What a touch in a piece of the web opens is opened by the app. */
export function useEmbedLinks(kind: EmbedPlace['kind'], address?: string, isForeign?: boolean) {
  const { openLink } = useWeb()
  return useCallback(
    (target: string, request: PageRequest) => {
      const decision = decideEmbedNavigation(target, request, { kind, address, isForeign })
      if (decision === 'open') openLink(target)
      return decision === 'stay'
    },
    [kind, address, isForeign, openLink],
  )
}
