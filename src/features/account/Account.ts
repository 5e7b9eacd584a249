import type { AnalyticsService } from '@/core/analytics/AnalyticsService'
import type { CacheLifetimes } from '@/core/config/CacheLifetimes'
import type { Environment } from '@/core/config/environment'
import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import type { ErrorReporter } from '@/core/diagnostics/reports/ErrorReporter'
import { ApiClient } from '@/core/network/client/ApiClient'
import type { ApiDiagnostics } from '@/core/network/failures/ApiDiagnostics'
import type { KeptSession } from '@/core/session/KeptSession'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { Router } from '@/navigation/Router'
import { AccountAnalytics } from './AccountAnalytics'
import { AuthProvider } from './AuthProvider'
import { AuthDatasource } from './data/AuthDatasource'
import { KeycloakConfig } from './identity/KeycloakConfig'
import { KeycloakRopcClient } from './identity/KeycloakRopcClient'
import { AccountSession } from './session/AccountSession'
import { LogoutCleanUp, type LogoutStep } from './session/LogoutCleanUp'
import { type Fetch, ReaderRequests } from './session/ReaderRequests'
import { SessionRefresh } from './session/SessionRefresh'
import { SignInPages } from './signIn/SignInPages'

export interface AccountNeeds {
  kept: KeptSession
  environment: Pick<Environment, 'get'>
  config: RemoteConfigService
  lifetimes: CacheLifetimes
  preferences: SharedPreferencesService
  reporter: ErrorReporter
  diagnostics?: ApiDiagnostics
  analytics: AnalyticsService
  router: Router
  /** "android", "ios" or "web". */
  platform: string
  /** Where a browser comes back to from the identity server's pages. */
  webRedirect?: string
  /** Sends what brings or carries tokens. */
  fetchWithTokens: Fetch
  /** Tokens go to these addresses, and to nobody else. */
  mayKnowReader: (address: string) => boolean
  /** A notification is opening its own target: nothing else may move the reader meanwhile. */
  mayNavigate: (caller: string) => boolean
  /** The menu as it is for this reader. */
  reloadMenu: () => Promise<void>
  /** What else in the app knows the reader and must forget them. */
  logoutSteps: readonly LogoutStep[]
}

/** The reader's account: one object for each thing that it knows or does. */
export class Account {
  readonly config: KeycloakConfig
  readonly pages: SignInPages
  readonly session: AccountSession
  readonly auth: AuthProvider
  readonly analytics: AccountAnalytics

  constructor(needs: AccountNeeds) {
    const { kept, environment, lifetimes, preferences, reporter, fetchWithTokens } = needs
    const accountApi = environment.get('API_AUTH') ?? ''
    const api = new ApiClient({
      baseUrl: accountApi,
      lifetimes,
      diagnostics: needs.diagnostics,
      fetch: (input, init) => fetchWithTokens(String(input), init),
    })
    const accounts = new AuthDatasource({ api, environment, lifetimes })
    this.config = new KeycloakConfig(needs)
    const identity = new KeycloakRopcClient(api, this.config)
    const cleanUp = new LogoutCleanUp({ kept, accounts, reporter, steps: needs.logoutSteps })
    const onEnded = () => cleanUp.clearLocalSession()
    const refresh = new SessionRefresh({ kept, accounts, identity, reporter, onEnded })
    this.pages = new SignInPages({ ...needs, isSignedIn: () => kept.isSignedIn })
    this.session = new AccountSession({
      kept,
      accounts,
      refresh,
      requests: new ReaderRequests({ ...needs, refresh, accountApi }),
      cleanUp,
      askToSignIn: () => this.pages.visit(),
    })
    this.analytics = new AccountAnalytics(needs.analytics)
    this.auth = new AuthProvider({
      session: this.session,
      kept,
      accounts,
      identity,
      config: this.config,
      preferences,
      analytics: this.analytics,
    })
  }
}
