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
      get unreadCount() {
        return services.late.value?.notifications.centre.unreadCount ?? 0
      },
      /** Whoever gets none is asked first, now and then. */
      async open() {
        try {
          const { permission, prompts } = (await services.late.load()).notifications
          if (!(await permission.isSubscribed())) await prompts.maybeShowSoftPrompt()
        } finally {
          router.pushNamed('notification-center')
        }
      },
    },
    activeHint: undefined,
    onHomeShown: () => {},
  }
}
