import { AnalyticsService } from '@/core/analytics/AnalyticsService'
import { CacheLifetimes } from '@/core/config/CacheLifetimes'
import { Environment } from '@/core/config/environment'
import { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { buildRemoteConfigDefaults } from '@/core/config/remoteConfigDefaults'
import { settings as builtIn } from '@/core/config/settings'
import { testReporter } from '@/core/diagnostics/reports/testReporter'
import { ApiClient } from '@/core/network/client/ApiClient'
import type { Connection } from '@/core/network/connection/Connection'
import { ApiDiagnostics } from '@/core/network/failures/ApiDiagnostics'
import { KeptSession } from '@/core/session/KeptSession'
import { SecureSessionStorage } from '@/core/storage/SecureSessionStorage'
import { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { FakeAddressBar } from '@/navigation/fakeAddressBar'
import { Router } from '@/navigation/Router'
import { appKeys } from '@/platform/appKeys/appKeys.native'
import { MemoryPreferences } from '@/platform/preferences/MemoryPreferences'
import { MemorySecureStore } from '@/platform/secureStore/MemorySecureStore'
import { Account, type AccountNeeds } from './Account'

interface TestPhone {
  keychain?: MemorySecureStore
  settings?: MemoryPreferences
  published?: Record<string, string>
  openedAt?: string
  connection?: Connection
  signOutMark?: AccountNeeds['signOutMark']
  keepsCookies?: AccountNeeds['keepsCookies']
  logoutSteps?: AccountNeeds['logoutSteps']
  readEarlierSession?: () => Promise<unknown>
  askForSession?: AccountNeeds['askForSession']
  mayKnowReader?: AccountNeeds['mayKnowReader']
}

/** For tests: the account on a phone of its own, with the newsroom at `origin`. */
export async function testAccount(
  origin: string,
  { keychain = new MemorySecureStore(), settings = new MemoryPreferences(), ...phone }: TestPhone = {},
) {
  // As phones know the newsroom: nobody puts the key in on the way.
  const environment = new Environment(origin, { ...builtIn, ...appKeys })
  const config = new RemoteConfigService(
    {
      activeValues: phone.published,
      lastFetchStatus: 'success',
      lastFetchTime: 0,
      applySettings: async () => {},
      fetchAndActivate: async () => false,
    },
    buildRemoteConfigDefaults(environment),
  )
  const storage = new SecureSessionStorage(keychain)
  const preferences = new SharedPreferencesService(async () => settings, storage)
  await preferences.ensureInitialized()
  const router = new Router(new FakeAddressBar(phone.openedAt ?? '/home'))
  router.start()
  const { reporter, notebook } = testReporter()
  const asked: string[] = []
  const account = new Account({
    kept: new KeptSession(storage, preferences),
    environment,
    config,
    lifetimes: new CacheLifetimes(config),
    preferences,
    reporter,
    clientFor: (baseUrl, fetch) =>
      new ApiClient({ baseUrl, fetch, diagnostics: new ApiDiagnostics(reporter) }),
    connection: phone.connection,
    analytics: new AnalyticsService(),
    router,
    platform: 'android',
    fetchWithTokens: (address, init) => {
      asked.push(new URL(address).pathname)
      return fetch(address, init)
    },
    mayKnowReader: phone.mayKnowReader ?? ((address) => address.startsWith(origin)),
    mayNavigate: () => true,
    hasScreen: () => false,
    reloadMenu: async () => {},
    socialProviders: [],
    socialKits: {},
    readEarlierSession: phone.readEarlierSession ?? (async () => undefined),
    askForSession: phone.askForSession,
    identify: () => {},
    onSignOut: () => {},
    keepsCookies: phone.keepsCookies ?? (() => true),
    forgetGuest: async () => {},
    tellEnded: () => {},
    logoutSteps: phone.logoutSteps ?? [],
    signOutMark: phone.signOutMark ?? { isSet: () => false, set() {}, clear() {} },
  })
  return { account, keychain, settings, preferences, router, notebook, asked, environment }
}
