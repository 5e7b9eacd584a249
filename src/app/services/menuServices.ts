import { whenIdle } from '@/core/async/whenIdle'
import { seconds } from '@/core/time/durations'
import { firstHomeHint } from '@/features/menu/frame/bottomTabs'
import type { MenuServices } from '@/features/menu/MenuScope'
import { coachMarkKey } from '@/ui/coachMarks/coachMarkKey'
import type { Services } from './Services'

/** What the bars and menus get from the app. */
export function menuServices(services: Services): MenuServices {
  const { config, menu, menuAnalytics, preferences, router, sectionLinks } = services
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
        const { name } = router.current.route
        const isStillHere = () => router.current.route.name === name
        try {
          const { permission, prompts } = (await services.late.load()).notifications
          if (!(await permission.isSubscribed())) await prompts.maybeShowSoftPrompt(isStillHere)
        } catch {
          // Without a network its code may not come: the page itself says so.
        }
        if (isStillHere()) router.pushNamed('notification-center')
      },
    },
    get activeHint() {
      return services.late.value?.coachMarks.activeId
    },
    onHomeShown() {
      // Whoever has been shown around needs none of its code.
      if (preferences.getBool(coachMarkKey(firstHomeHint))) return
      whenIdle(() => services.late.do((late) => late.showHomeAround()), 10 * seconds)
    },
  }
}
