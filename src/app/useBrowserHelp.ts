import { useEffect } from 'react'
import type { Connection } from '@/core/network/connection/Connection'
import type { Router } from '@/navigation/Router'

/** Nobody moves by keys before the first page stands: what that takes comes right after it. */
export function useBrowserHelp(connection: Connection, router: Router) {
  useEffect(() => {
    let isOver = false
    let end = () => {}
    const begin = async () => {
      try {
        const { helpBrowser } = await import('./helpBrowser')
        if (!isOver) end = helpBrowser(router)
      } catch {
        connection.whenBack(begin)
      }
    }
    void begin()
    return () => {
      isOver = true
      end()
    }
  }, [connection, router])
}
