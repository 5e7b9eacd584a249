import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useMyNews } from '../MyNewsScope'

/** Saves what was switched; true once the newspaper has it. The reader is told when it hasn't. */
export function useTopicSaving() {
  const { myNews, session, analytics } = useMyNews()
  const snackBars = useSnackBars()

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
    return true
  }
}
