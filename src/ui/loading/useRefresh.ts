import { useCallback } from 'react'
import { isForWantOfConnection } from '@/core/network/failures/ApiException'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useConnection } from './useReloadOnReturn'

/**
 * For readers who pull a page down: loads it anew, and says so when nothing new could be had. `source` knows afterwards
 * what went wrong, if anything did.
 */
export function useRefresh(
  load: () => Promise<unknown>,
  source: { readonly failure: unknown },
): () => Promise<void> {
  const snackBars = useSnackBars()
  const connection = useConnection()
  return useCallback(async () => {
    await load()
    const { failure } = source
    if (!failure) return
    const isOffline = connection.isDeviceOffline && isForWantOfConnection(failure)
    snackBars.showTimed(
      isOffline
        ? 'No pudimos actualizar: no hay conexión a internet.'
        : 'No pudimos actualizar. Inténtalo de nuevo en un momento.',
    )
  }, [load, source, snackBars, connection])
}
