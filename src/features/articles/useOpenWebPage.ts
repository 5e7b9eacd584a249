import { useCallback } from 'react'
import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'

/** Opens a page of the newspaper's site inside the app. */
export function useOpenWebPage(): (address: string) => void {
  const router = useRouter()
  return useCallback(
    (address) => router.push(locationOf('render-web-view', { url: appendWebviewFlag(address) })),
    [router],
  )
}
