import settings from '../../../firebase.json'
import { nativeSide } from './state'

const done = async () => {}

/** What the project for crash reports, settings and analytics has been told. */
export const firebase = {
  /** Those that were started before any JavaScript, by the project's files: without these no project runs. */
  running: [] as object[],
  /** The pseudonym of whoever reads. */
  reader: '',
  crashes: [] as string[],
  published: {} as Record<string, string>,
}

const config = () => ({
  fetchTimeout: 60,
  minimumFetchInterval: 43_200,
  lastFetchTime: 1_767_225_600_000,
  lastFetchStatus: 'success',
  values: Object.fromEntries(
    Object.entries(firebase.published).map(([key, value]) => [key, { value, source: 'remote' }]),
  ),
})

export const project = {
  appConfig: { name: '[DEFAULT]' },
  options: { apiKey: 'a-key', appId: '1:2:android:3', projectId: 'kovarelo', messagingSenderId: '2' },
}

/** Every build has the libraries, whether there is a project or not. */
export const firebaseModules = {
  NativeRNFBTurboApp: {
    getConstants: () => ({ NATIVE_FIREBASE_APPS: firebase.running, FIREBASE_RAW_JSON: '{}' }),
    // `CrashlyticsCore.onPreExecution`: "The Crashlytics build ID is missing".
    initializeApp() {
      throw new Error('A project without its files ends the app')
    },
    addListener() {},
    removeListeners() {},
    eventsNotifyReady() {},
    eventsAddListener() {},
    eventsRemoveListener() {},
  },
  NativeRNFBTurboAnalytics: {
    setAnalyticsCollectionEnabled: done,
    async logEvent(name: string, parameters: Record<string, unknown>) {
      nativeSide.counted.push({ service: 'Firebase', name, parameters, of: firebase.reader })
    },
    setUserProperty: done,
    async setUserId(pseudonym: string | null) {
      firebase.reader = pseudonym ?? ''
    },
  },
  NativeRNFBTurboAuth: {
    getConstants: () => ({ APP_LANGUAGE: {}, APP_USER: {} }),
    addAuthStateListener() {},
    addIdTokenListener() {},
    signInAnonymously: async () => ({ user: { uid: 'nobody', isAnonymous: true, providerData: [] } }),
  },
  NativeRNFBTurboCrashlytics: {
    // As `RNFBCrashlyticsInitProvider` and `RNFBCrashlyticsInitProvider.m` read them.
    getConstants: () => ({
      isCrashlyticsCollectionEnabled: true,
      isErrorGenerationOnJSCrashEnabled:
        settings['react-native'].crashlytics_is_error_generation_on_js_crash_enabled,
      isCrashlyticsJavascriptExceptionHandlerChainingEnabled:
        settings['react-native'].crashlytics_javascript_exception_handler_chaining_enabled,
    }),
    log() {},
    logPromise: done,
    setAttribute: done,
    setAttributes: done,
    setUserId: done,
    setCrashlyticsCollectionEnabled: done,
    recordErrorPromise: async ({ message }: { message: string }) => void firebase.crashes.push(message),
  },
  NativeRNFBTurboFiam: {
    getConstants: () => ({ isMessagesDisplaySuppressed: false, isAutomaticDataCollectionEnabled: true }),
    setMessagesDisplaySuppressed: done,
  },
  NativeRNFBTurboPerf: {
    getConstants: () => ({ isPerformanceCollectionEnabled: true, isInstrumentationEnabled: true }),
    setPerformanceCollectionEnabled: done,
    startTrace() {},
    stopTrace() {},
    startHttpMetric() {},
    stopHttpMetric() {},
  },
  NativeRNFBTurboConfig: {
    getConstants: config,
    setConfigSettings: async () => ({ constants: config() }),
    ensureInitialized: async () => ({ constants: config() }),
    fetchAndActivate: async () => ({ result: true, constants: config() }),
    setDefaults: async () => ({ result: null, constants: config() }),
  },
}
