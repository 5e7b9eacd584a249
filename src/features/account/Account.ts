import { reaction, when } from 'mobx'
import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import type { ApiClient } from '@/core/network/client/ApiClient'
import type { Connection } from '@/core/network/connection/Connection'
import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import type { KeptSession } from '@/core/session/KeptSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { Router } from '@/navigation/Router'
import { openAuthBrowser } from '@/platform/authBrowser/openAuthBrowser'
import { signOutMark as browserMark } from '@/platform/signOutMark/signOutMark'
import type { SocialSignIn } from '@/platform/socialSignIn/SocialAccount'
import { AccountAnalytics } from './AccountAnalytics'
import { AuthProvider } from './AuthProvider'
import { AuthDatasource } from './data/AuthDatasource'
import { CountriesProvider } from './data/CountriesProvider'
import { LegacySessionMigrator } from './earlier/LegacySessionMigrator'
import { BrowserSignIn } from './identity/BrowserSignIn'
import { type IdentityNeeds, KeycloakConfig } from './identity/KeycloakConfig'
import { KeycloakRopcClient } from './identity/KeycloakRopcClient'
import { AccountSession } from './session/AccountSession'
import { LogoutCleanUp, type LogoutStep } from './session/LogoutCleanUp'
import { type Fetch, ReaderRequests, type RequestNeeds } from './session/ReaderRequests'
import { askedKey, recallSession } from './session/recallSession'
import { SessionRefresh } from './session/SessionRefresh'
import { RememberedEmail } from './signIn/RememberedEmail'
import { type SignInNeeds, SignInPages } from './signIn/SignInPages'
import { SocialAuthProvider, type SocialLoginProvider } from './social/SocialAuthProvider'

export interface AccountNeeds
  extends Pick<SignInNeeds, 'mayNavigate' | 'hasScreen' | 'reloadMenu'>,
    Pick<RequestNeeds, 'mayKnowReader' | 'fetchWithTokens'>,
    Pick<IdentityNeeds, 'platform' | 'webRedirect'> {
  kept: KeptSession
  environment: Pick<Environment, 'get'>
  config: RemoteConfigService
  lifetimes: CacheLifetimes
  preferences: SharedPreferencesService
  reporter: ErrorReporter
  clientFor: (baseUrl: string, fetch: Fetch) => ApiClient
  connection?: Pick<Connection, 'reloadOnReturn'>
  analytics: AnalyticsService
  router: Router
  /** Google and Apple, as far as this build has their keys. */
  socialProviders: readonly SocialLoginProvider[]
  socialKits: Partial<Record<SocialLoginProvider, SocialSignIn>>
  /** What the app before this one left on the phone. */
  readEarlierSession: () => Promise<unknown>
  /** In browsers: what the newsroom knows of a session that they have forgotten. */
  askForSession?: () => Promise<unknown>
  /** In browsers: the address that has started the app. */
  startLink?: string
  /** Names the reader, by a pseudonym, to those who only need to tell readers apart. Also when their plan has changed. */
  identify: (pseudonym: string) => unknown
  /** A browser that doesn't forgets its reader at once. */
  keepsCookies: () => boolean
  /** Pages inside the app may know a guest as somebody else. */
  forgetGuest: () => Promise<unknown>
  /** Tells the reader that their session has ended by itself. */
  tellEnded: () => void
  /** The reader says goodbye: what ends then, though it goes on when a session ends by itself. The session waits for it. */
  onSignOut: () => unknown
  /** What else in the app knows the reader and must forget them. */
  logoutSteps: readonly LogoutStep[]
  /** Another one in tests. */
  signOutMark?: typeof browserMark
}

/** The reader's account: one object for each thing that it knows or does. */
export class Account {
  readonly config: KeycloakConfig
  readonly pages: SignInPages
  readonly session: AccountSession
  readonly auth: AuthProvider
  readonly analytics: AccountAnalytics
  readonly countries: CountriesProvider
  readonly social: SocialAuthProvider
  readonly rememberedEmail: RememberedEmail
  readonly earlierApp: LegacySessionMigrator
  /** Finds the reader again whom this browser has forgotten. */
  readonly recall: () => Promise<void>
  /** Goes on with a sign-in in the browser whose way back nobody waits for any more. */
  readonly resumeSignIn: (link: string) => Promise<void>

  constructor(needs: AccountNeeds) {
    const { kept, environment, lifetimes, preferences, reporter, fetchWithTokens } = needs
    const { askForSession, signOutMark = browserMark } = needs
    const accountApi = environment.get('API_AUTH') ?? ''
    const api = needs.clientFor(accountApi, fetchWithTokens)
    const accounts = new AuthDatasource({ api, environment, lifetimes, reporter })
    this.config = new KeycloakConfig(needs)
    const identity = new KeycloakRopcClient(api, this.config, reporter)
    const cleanUp = new LogoutCleanUp({
      kept,
      accounts,
      reporter,
      renew: () => refresh.run({ force: true }),
      connection: needs.connection,
      steps: needs.logoutSteps,
      signOutMark,
    })
    const onEnded = () => {
      // Not to whoever is signing out at this moment.
      if (!kept.isLeaving) {
        needs.tellEnded()
        kept.awaitReader()
      }
      return cleanUp.clearLocalSession()
    }
    const refresh = new SessionRefresh({ kept, accounts, identity, reporter, onEnded })
    this.rememberedEmail = new RememberedEmail(preferences)
    this.session = new AccountSession({
      kept,
      keepsCookies: needs.keepsCookies,
      forgetGuest: needs.forgetGuest,
      accounts,
      refresh,
      requests: new ReaderRequests({ ...needs, refresh }),
      cleanUp,
      askToSignIn: () => this.pages.visit(),
      onBegin: () => {
        // Whoever has signed in here by hand is not to become the earlier app's reader again.
        this.earlierApp.finish()
        void preferences.remove(askedKey)
      },
      onLogout: () => {
        const end = needs.onSignOut()
        this.analytics.logout()
        this.rememberedEmail.keep('')
        return end
      },
    })
    this.recall = async () => {
      const renew = () => this.session.callRefreshSession({ force: true })
      if (askForSession)
        await recallSession({ kept, preferences, hasLeft: signOutMark.isSet(), ask: askForSession, renew })
    }
    this.analytics = new AccountAnalytics(needs.analytics)
    this.auth = new AuthProvider({
      session: this.session,
      kept,
      accounts,
      identity,
      config: this.config,
      preferences,
      analytics: this.analytics,
      reporter,
    })
    this.countries = new CountriesProvider(accounts, needs.connection)
    const inBrowser = new BrowserSignIn({ config: this.config, identity, kept, openBrowser: openAuthBrowser })
    this.social = new SocialAuthProvider({
      auth: this.auth,
      accounts,
      known: needs.socialProviders,
      kits: needs.socialKits,
      isIdentityServerInUse: () => this.config.isLoginEnabled,
      authorize: (provider) => inBrowser.signIn(provider),
    })
    if (needs.startLink) this.social.goOn(inBrowser.takeUp(needs.startLink))
    this.pages = new SignInPages({
      ...needs,
      isSignedIn: () => kept.isSignedIn,
      isAsking: () => this.auth.isLoading || this.social.isOpen,
    })
    this.resumeSignIn = async (link) => {
      const { router } = needs
      // Whoever still waits for it has the link as well.
      await when(() => !this.social.isOpen)
      const provider = kept.isSignedIn ? undefined : inBrowser.takeUp(link)
      if (!provider) return
      await when(() => router.current.route.name !== 'splash')
      router.pushNamed('login')
      this.social.goOn(provider)
    }
    this.earlierApp = new LegacySessionMigrator({
      ...needs,
      accounts,
      announce: () => this.session.openSiteSession(),
    })
    reaction(
      () => ({ email: this.session.reader?.email, plan: this.session.plan }),
      ({ email }) => {
        if (email) needs.identify(hashUserIdFromEmail(email))
      },
      { fireImmediately: true },
    )
  }
}
