import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { webRoute } from '@/navigation/links/targetLocation'
import type { Router } from '@/navigation/Router'
import type { RouteName } from '@/navigation/routes'
import type { Firebase } from '@/platform/firebase/Firebase'
import type { Account } from './Account'
import type { AccountServices } from './AccountScope'
import { DeveloperOptionsStore } from './profile/DeveloperOptionsStore'
import { ProfileMenuProvider } from './profile/ProfileMenuProvider'

interface AccountPagesNeeds extends Pick<AccountServices, 'renderTextSize'> {
  account: Account
  app: Pick<AccountServices, 'theme' | 'translation'> & {
    config: RemoteConfigService
    environment: Environment
    firebase: Firebase
    hasScreen: (name: RouteName) => boolean
    installedPackage: { version?: string }
    preferences: SharedPreferencesService
    router: Router
  }
}

/** The account itself lives in the service tree, where every room can ask who reads. Its pages need a little more. */
export function openAccount({ account, app, renderTextSize }: AccountPagesNeeds): AccountServices {
  const { environment, preferences, router, theme, translation } = app
  return {
    ...account,
    environment,
    preferences,
    theme,
    translation,
    menu: new ProfileMenuProvider(app),
    developerOptions: new DeveloperOptionsStore(preferences, app.firebase),
    version: app.installedPackage.version ?? '1.0.0',
    renderTextSize,
    // The site's own pages are told there that the app shows them; a partner's are asked for as they are.
    openWebPage: (address, extra) => router.push(webRoute(address), extra),
  }
}
