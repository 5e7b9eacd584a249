import { useIsOnTop } from '@/navigation/useIsOnTop'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useMyNews } from '../MyNewsScope'

/**
 * Saves what was switched. True once the newspaper has it and the reader, who is told when it hasn't, still waits here to
 * go on.
 */
export function useTopicSaving() {
  const { myNews, session, analytics } = useMyNews()
  const snackBars = useSnackBars()
  const isOnTop = useIsOnTop()

  return async ({ isForNotifications = false } = {}): Promise<boolean> => {
    if (!session.isSignedIn) {
      snackBars.show('Inicie sesión para continuar', { isError: true })
      return false
    }
    if (!isForNotifications) {
      const names = myNews.selectedCategories.map(({ name }) => name.trim()).filter(Boolean)
      analytics.logEvent('apply_news_customization', { sections_added: names.join(',') })
    }
    if (!(await myNews.saveSelectedCategories({ isForNotifications }))) {
      snackBars.show('Error al actualizar las categorías seleccionadas', { isError: true })
      return false
    }
    void myNews.loadNews({ noCache: true })
    return isOnTop()
  }
}
