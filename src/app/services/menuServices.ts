import type { MenuServices } from '@/features/menu/MenuScope'
import type { Services } from './Services'

/** What the bars and menus get from the app. Hints and notifications join when their features do. */
export function menuServices(services: Services): MenuServices {
  const { config, menu, menuAnalytics, router, sectionLinks } = services
  return {
    menu,
    analytics: menuAnalytics,
    links: sectionLinks,
    isSignedIn: () => services.isSignedIn,
    notifications: {
      get isEnabled() {
        return config.getFlag('home_notification_center_enabled')
      },
      unreadCount: 0,
      open: () => router.pushNamed('notification-center'),
    },
    activeHint: undefined,
    onHomeShown: () => {},
  }
}
