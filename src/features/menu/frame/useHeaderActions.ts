import { useRouter } from '@/navigation/RouterScope'
import { useMenu } from '../MenuScope'
import { tabs } from '../model/tabs'

/** The strip moves to "Hoy" on its own after a tap on the logo, at most this often. */
const stripMovesAfterLogo = 4

/** What the buttons of the header do. */
export function useHeaderActions(currentTab: number) {
  const { menu, analytics, notifications } = useMenu()
  const router = useRouter()
  return {
    onLogoTap() {
      analytics.logMenuEvent('Logo KV', 'Header APP')
      analytics.suppressNewsBarEventsBriefly(stripMovesAfterLogo)
      menu.returnToStart()
      router.go('/home')
    },
    onMenuToggle() {
      const opens = currentTab !== tabs.sections
      if (opens) analytics.logHamburgerMenuOpened()
      menu.onNavigate(opens ? tabs.sections : tabs.home)
    },
    onSearch() {
      router.pushNamed('search-home-view')
    },
    onNotifications() {
      analytics.logMenuEvent('Notificaciones', 'Header APP')
      void notifications.open()
    },
  }
}
