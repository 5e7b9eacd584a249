import settings from '../../../firebase.json'
import { nativeSide } from './state'

const done = async () => {}

/** What the project for crash reports, settings and analytics has been told. */
export const firebase = {
  /** Those that were started before any JavaScript, by the project's files: without these no project runs. */
  running: [] as object[],
  /** The pseudonym of whoever reads. */
  reader: '',
  crashes: [] as { message: string; keys: Record<string, string>; log: string[] }[],
  published: {} as Record<string, string>,
  /** Times that were taken: their names, and what was said of each. */
  timings: [] as { name: string; attributes: Record<string, string> }[],
  /** What the services have thrown away without a word, and why. */
  dropped: [] as string[],
}

const drop = (why: string, what: string) => void firebase.dropped.push(`${why}: ${what}`)

/** `UserMetadata` of Firebase's SDK for Android, `FIRCLSUserLogging.m` of the one for iOS. No place is given back. */
const crashKeys = new Map<string, string>()
const crashLog: string[] = []
function setCrashKeys(keys: Record<string, string>) {
  for (const [key, value] of Object.entries(keys)) {
    if (crashKeys.size >= 64 && !crashKeys.has(key)) drop('more than 64 keys', key)
    else crashKeys.set(key, value.slice(0, 1024))
  }
}

/** What `FirebaseAnalytics.logEvent` and `FIRAnalytics.h` say of names and values. The rest of the event is counted. */
function countable(event: string, parameters: Record<string, unknown>) {
  const fits = Object.entries(parameters).filter(([name, value]) => {
    const why =
      (!/^[a-z]\w{0,39}$/i.test(name) && 'no name for a parameter') ||
      (/^(firebase_|google_|ga_)/.test(name) && 'a name of its own') ||
      (String(value).length > 100 && 'more than 100 letters')
    if (why) drop(why, `${event}.${name}`)
    return !why
  })
  if (fits.length > 25) drop('more than 25 parameters', event)
  return Object.fromEntries(fits.slice(0, 25))
}

/** Decided at an earlier start, for all that begins before this one decides; at first by `firebase.json`. */
let isMeasuring = settings['react-native'].perf_auto_collection_enabled
const running = new Map<number, string>()
function stopTiming(id: number, { attributes }: { attributes: Record<string, string> }) {
  const name = running.get(id)
  if (name) firebase.timings.push({ name, attributes })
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
      const counted = countable(name, parameters)
      nativeSide.counted.push({ service: 'Firebase', name, parameters: counted, of: firebase.reader })
    },
    async setUserProperty(name: string, value: string | null) {
      if (name.length > 24 || (value ?? '').length > 36) drop('too long for a property', name)
    },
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
    log: (line: string) => void crashLog.push(line),
    logPromise: async (line: string) => void crashLog.push(line),
    setAttribute: async (key: string, value: string) => setCrashKeys({ [key]: value }),
    setAttributes: async (keys: Record<string, string>) => setCrashKeys(keys),
    setUserId: done,
    setCrashlyticsCollectionEnabled: done,
    async recordErrorPromise({ message }: { message: string }) {
      firebase.crashes.push({ message, keys: Object.fromEntries(crashKeys), log: [...crashLog] })
    },
  },
  NativeRNFBTurboFiam: {
    getConstants: () => ({ isMessagesDisplaySuppressed: false, isAutomaticDataCollectionEnabled: true }),
    setMessagesDisplaySuppressed: done,
  },
  NativeRNFBTurboPerf: {
    getConstants: () => ({ isPerformanceCollectionEnabled: isMeasuring, isInstrumentationEnabled: true }),
    async setPerformanceCollectionEnabled(isEnabled: boolean) {
      isMeasuring = isEnabled
    },
    // `Trace.start` and `HttpMetric` take no time while collecting is off.
    startTrace: (id: number, name: string) => void (isMeasuring && running.set(id, name)),
    stopTrace: stopTiming,
    startHttpMetric: (id: number, url: string, method: string) =>
      void (isMeasuring && running.set(id, `${method} ${new URL(url).pathname}`)),
    stopHttpMetric: stopTiming,
  },
  NativeRNFBTurboConfig: {
    getConstants: config,
    setConfigSettings: async () => ({ constants: config() }),
    // `UniversalFirebaseConfigModule.java` fetches here, on the one thread of all native calls.
    async ensureInitialized() {
      throw new Error('Every native call waits for the network')
    },
    activate: async () => ({ result: false, constants: config() }),
    fetchAndActivate: async () => ({ result: true, constants: config() }),
    setDefaults: async () => ({ result: null, constants: config() }),
  },
}
