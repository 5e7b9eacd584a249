import { failureMessages } from '@/core/network/failures/readerMessages'
import { useIsOnTop } from '@/navigation/useIsOnTop'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useMyNews } from '../MyNewsScope'

interface Wish {
  isForNotifications?: boolean
  /** All topics on or off, in place of what was switched one by one. */
  areAll?: boolean
}

/**
 * Saves what was switched. True once the newspaper has it and the reader, who is told when it hasn't, still waits here to
 * go on.
 */
export function useTopicSaving() {
  const { myNews, session, analytics } = useMyNews()
  const snackBars = useSnackBars()
  const connection = useConnection()
  const isOnTop = useIsOnTop()

  return async ({ isForNotifications = false, areAll }: Wish = {}): Promise<boolean> => {
    if (!session.isSignedIn) {
      snackBars.show('Inicie sesión para continuar', { isError: true })
      return false
    }
    if (!isForNotifications) {
      const names = myNews.selectedCategories.map(({ name }) => name.trim()).filter(Boolean)
      analytics.logEvent('apply_news_customization', { sections_added: names.join(',') })
    }
    const isSaved =
      areAll === undefined
        ? await myNews.saveSelectedCategories({ isForNotifications })
        : await myNews.setAllSelected(areAll)
    if (!isSaved) {
      const { isDeviceOffline } = connection
      const failed = 'Error al actualizar las categorías seleccionadas'
      snackBars.show(isDeviceOffline ? failureMessages.connection : failed, { isError: true })
      return false
    }
    void myNews.loadNews({ noCache: true })
    return isOnTop()
  }
}
