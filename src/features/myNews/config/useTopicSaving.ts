import { failureMessages } from '@/core/network/failures/readerMessages'
import { useIsOnTop } from '@/navigation/useIsOnTop'
import { useConnection } from '@/ui/loading/useReloadOnReturn'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useMyNews } from '../MyNewsScope'

/**
 * Saves what was switched, or something else. True once the newspaper has it and the reader, who is told when it hasn't,
 * still waits here to go on.
 */
export function useTopicSaving({ isForNotifications = false } = {}) {
  const { myNews, session, analytics } = useMyNews()
  const snackBars = useSnackBars()
  const connection = useConnection()
  const isOnTop = useIsOnTop()

  return async (saving = () => myNews.saveSelectedCategories({ isForNotifications })): Promise<boolean> => {
    if (!session.isSignedIn) {
      snackBars.show('Inicie sesión para continuar', { isError: true })
      return false
    }
    if (!isForNotifications) {
      const names = myNews.selectedCategories.map(({ name }) => name.trim()).filter(Boolean)
      analytics.logEvent('apply_news_customization', { sections_added: names.join(',') })
    }
    if (!(await saving())) {
      // Whose session has ended meanwhile knows, and would rather not sign in again.
      if (!session.isSignedIn) return false
      const { isDeviceOffline } = connection
      const failed = 'Error al actualizar las categorías seleccionadas'
      snackBars.show(isDeviceOffline ? failureMessages.connection : failed, { isError: true })
      return false
    }
    void myNews.stories.refresh()
    return isOnTop()
  }
}
