import { appendWebviewFlag } from '@/core/text/webviewFlag'
import type { AccountServices } from '@/features/account/AccountScope'
import { DeveloperOptionsStore } from '@/features/account/profile/DeveloperOptionsStore'
import { ProfileMenuProvider } from '@/features/account/profile/ProfileMenuProvider'
import { isPdfUrl } from '@/navigation/links/isPdfUrl'
import { locationOf } from '@/navigation/location'
import { LateScreenView } from '../screens/LateScreen'
import { lateScreens } from '../screens/lateScreens'
import { hasScreen } from '../screens/renderScreen'
import type { LateServices } from './LateServices'

/** What the pages of the account get from the app. */
export function accountServices({ app, account }: LateServices): AccountServices {
  const { analytics, config, environment, firebase, installedPackage, preferences, router, theme } = app
  return {
    ...account,
    environment,
    preferences,
    theme,
    menu: new ProfileMenuProvider({
      environment,
      hasScreen,
      hasNotificationSettings: () => config.getFlag('home_notification_center_enabled'),
      // Comes with the sheet that chooses a language.
      hasTranslation: () => false,
    }),
    developerOptions: new DeveloperOptionsStore(preferences, firebase),
    version: installedPackage.version ?? '1.0.0',
    renderTextSize: (isOpen, onClose) => (
      <LateScreenView screen={lateScreens.textSize} given={{ isOpen, onClose }} />
    ),
    openWebPage: (address, extra) =>
      router.push(
        isPdfUrl(address)
          ? locationOf('pdf-viewer-view', { url: address })
          : locationOf('render-web-view', { url: appendWebviewFlag(address) }),
        extra,
      ),
    logMenuEvent: (select_menu) =>
      analytics.logEvent('menu', {
        screen_name: 'Preferencias',
        select_menu,
        ubication_menu: 'Preferencias',
      }),
    logEvent: (name, parameters) => analytics.logEvent(name, parameters),
  }
}
