import { within } from '@/core/async/within'
import { performanceUserType } from '@/core/diagnostics/performance/performanceAttributes'
import { seconds } from '@/core/time/durations'
import type { AccountNeeds } from '@/features/account/Account'
import { signInReturn } from '@/platform/authBrowser/signInReturn'
import { forgetCarMemories } from '@/platform/car/openCarMemory'
import { readEarlierSession } from '@/platform/earlierApp/readEarlierSession'
import { forgetSight } from '@/platform/firstSight/keepSight'
import { keepsCookies } from '@/platform/keepsCookies/keepsCookies'
import { callOtherTabs } from '@/platform/otherTabs/callOtherTabs'
import { askForSession } from '@/platform/readerFetch/askForSession'
import { readerFetch } from '@/platform/readerFetch/readerFetch'
import { openAppleSignIn } from '@/platform/socialSignIn/openAppleSignIn'
import { openGoogleSignIn } from '@/platform/socialSignIn/openGoogleSignIn'
import type { LateServices } from './LateServices'
import { mayKnowReader } from './mayKnowReader'
import type { Services } from './Services'

/** What the reader's account gets from the app. */
export function accountNeeds(late: LateServices): AccountNeeds {
  const services = late.app
  const {
    config,
    environment,
    errorReporter,
    happenings,
    lifetimes,
    menu,
    parts,
    preferences,
    router,
    runtime,
  } = services
  const endPlayingElsewhere = callOtherTabs('signOut', late.endPlaying)
  return {
    kept: services.keptSession,
    environment,
    config,
    lifetimes,
    preferences,
    reporter: errorReporter,
    clientFor: (baseUrl, fetch) => services.clientFor(baseUrl, fetch),
    connection: services.connection,
    analytics: services.analytics,
    router,
    platform: runtime.platform,
    ...signInReturn(),
    fetchWithTokens: readerFetch,
    mayKnowReader: (address, server) => mayKnowReader(address, server, services),
    mayNavigate: (caller) => !parts.isOpeningLink(caller),
    hasScreen: services.hasScreen,
    reloadMenu: () => menu.loadMenu(),
    ...socialSignIn(services),
    readEarlierSession,
    askForSession,
    identify: (pseudonym) => {
      void errorReporter.setUserIdentifier(pseudonym)
      void errorReporter.setCustomKeys({
        user_type: performanceUserType(services.measuredApp),
        subscription_type: services.keptSession.plan?.label ?? '',
      })
    },
    keepsCookies,
    forgetGuest: async () => {
      if (!late.web.isPageOpen()) await late.web.forgetAll()
    },
    tellEnded: () => services.snackBars.showTimed('Tu sesión terminó. Ingresa de nuevo.'),
    // A session that ends by itself takes only the playlist: see below. Its reader must understand the way back in.
    onSignOut: () => {
      menu.reset()
      late.endPlaying()
      endPlayingElsewhere()
      return within(15 * seconds, late.audience.tags.tellRest())
    },
    logoutSteps: [
      ['clearCrashlyticsUser', () => errorReporter.clearUserKeys()],
      ['clearWebViewData', () => late.web.forgetAll()],
      ['clearFirstSight', forgetSight],
      ['clearSavedCopies', () => late.savedCopies.clear()],
      ['clearPlaylist', () => late.playlist.forget()],
      ['clearVehicleSnapshots', () => (late.car ? late.car.forget() : forgetCarMemories())],
      ['clearNotifications', () => late.notifications.forget()],
      // Where the code of a room doesn't come, the sign-out goes on without it.
      ['tellRooms', () => within(4 * seconds, happenings.tell('readerChanged', { isSignedIn: false }))],
    ],
  }
}

/** Google and Apple know an app by its keys. */
function socialSignIn({
  environment,
  runtime,
}: Services): Pick<AccountNeeds, 'socialProviders' | 'socialKits'> {
  const googleId = environment.get('GOOGLE_SERVER_CLIENT_ID')
  const hasApple = runtime.platform !== 'android' && environment.get('APPLE_SERVICE_ID') !== undefined
  const iosClientId = environment.get('GOOGLE_IOS_CLIENT_ID')
  const isIos = runtime.platform === 'ios'
  // Apple's store wants its own way in beside any other.
  const hasGoogle = googleId !== undefined && (!isIos || hasApple)
  return {
    socialProviders: [...(hasApple ? ['apple' as const] : []), ...(hasGoogle ? ['google' as const] : [])],
    socialKits: {
      // On iOS the library signs nobody in without a key of that system.
      google:
        hasGoogle && (!isIos || iosClientId)
          ? openGoogleSignIn({ webClientId: googleId, iosClientId })
          : undefined,
      apple: hasApple ? openAppleSignIn() : undefined,
    },
  }
}
