import { Dimensions, Platform } from 'react-native'
import { filmsInAds, lockScreenModule, NativeAudio } from './audio'
import { cookieStore } from './cookies'
import { fileSystem, keepPicture } from './files'
import { firebaseModules } from './firebase'
import { locationModule } from './location'
import { mapModules } from './maps'
import { networkModule } from './network'
import { pushService } from './push'
import { speechModule } from './speech'
import { nativeSide } from './state'
import { tablet } from './window'

const done = async () => {}
const nobodyListens = () => ({ remove() {} })

function hearScreenshots(_event: 'onScreenshot', listener: () => void) {
  nativeSide.takeScreenshot = listener
  return { remove() {} }
}

/** ALL, PORTRAIT and PORTRAIT_DOWN, which iPhones refuse. */
const standOnTheirHead = [1, 2, 4]
const isPad = () => Dimensions.get('window').width >= tablet.width

type Answer = (error: unknown, result?: unknown) => void

/** How Google's library says that its reader has changed their mind. */
const cancelled = Platform.OS === 'ios' ? '-5' : '12501'

/** React Native's own and the libraries' that are built like it. */
export const nativeModules: Record<string, object> = {
  ...mapModules,
  ...firebaseModules,
  RNCSafeAreaContext: {
    getConstants: () => {
      const insets = { top: 47, bottom: 34, left: 0, right: 0 }
      const frame = { x: 0, y: 0, width: 390, height: 844 }
      // On an iPad, below the buttons of the window: `RNCSafeAreaProviderComponentView.mm`.
      const verticalCornerAdaptedInsets = { ...insets, top: 72 }
      return { initialWindowMetrics: { insets, verticalCornerAdaptedInsets, frame } }
    },
  },
  RNCWebViewModule: { isFileUploadSupported: async () => true, shouldStartLoadWithLockIdentifier() {} },
  CookieManager: cookieStore,
  RNCAsyncStorage: {
    multiGet(keys: string[], answer: Answer) {
      const pairs = keys.map((key) => [key, nativeSide.kept.get(key) ?? null] as const)
      // `config_cursorWindowSize`. The others aren't given either.
      const isTooLong = Platform.OS === 'android' && pairs.some(([, text]) => text && text.length > 2 ** 21)
      if (isTooLong) answer([{ message: 'Row too big to fit into CursorWindow' }])
      else answer(null, pairs)
    },
    multiSet(pairs: [string, string][], answer: Answer) {
      for (const [key, text] of pairs) nativeSide.kept.set(key, text)
      answer(null)
    },
    multiRemove(keys: string[], answer: Answer) {
      for (const key of keys) nativeSide.kept.delete(key)
      answer(null)
    },
    getAllKeys: (answer: Answer) => answer(null, [...nativeSide.kept.keys()]),
    clear(answer: Answer) {
      nativeSide.kept.clear()
      answer(null)
    },
  },
  // The reader of documents has it for files that it would fetch itself.
  ReactNativeBlobUtil: {
    getConstants: () => ({ CacheDir: '/cache' }),
    fetchBlob() {},
    fetchBlobForm() {},
    unlink: (_path: string, answer: Answer) => answer('There is no such file'),
    // Takes an address, and says nothing when it is none: `ReactNativeBlobUtil.mm`.
    async excludeFromBackupKey(address: string) {
      if (URL.canParse(address)) nativeSide.notBackedUp.push(address)
    },
    addListener() {},
    removeListeners() {},
  },
  RNViewShot: {
    async captureRef(view: number) {
      if (typeof view !== 'number') throw new Error(`No view found with reactTag: ${view}`)
      return keepPicture()
    },
    releaseCapture() {},
  },
  RNGoogleSignin: {
    getConstants: () => ({
      BUTTON_SIZE_ICON: 0,
      BUTTON_SIZE_WIDE: 1,
      BUTTON_SIZE_STANDARD: 2,
      SIGN_IN_CANCELLED: cancelled,
    }),
    async configure({ iosClientId }: { iosClientId?: string }) {
      if (Platform.OS === 'ios' && !iosClientId)
        throw new Error('RNGoogleSignin: failed to determine clientID')
    },
    // `ErrorDto.kt`. `rejectWithSigninError` in `RNGoogleSignin.mm` reads only the number, which is the same for a lost
    // connection (`OIDErrorCodeNetworkError`) and a change of mind.
    async signIn() {
      const [code, message] =
        nativeSide.hasNetwork || Platform.OS === 'ios' ? [cancelled, 'cancelled'] : ['7', 'NETWORK_ERROR']
      throw Object.assign(new Error(message), { code })
    },
    signOut: done,
  },
  OneSignal: pushService,
  CleverTapReact: {
    getConstants: () => ({}),
    addListener() {},
    removeListeners() {},
    setLibrary() {},
    setDebugLevel() {},
    enableDeviceNetworkInfoReporting() {},
    createNotificationChannel() {},
    recordEvent(name: string, parameters: Record<string, unknown>) {
      const of = String(nativeSide.campaignProfile.Identity ?? '')
      nativeSide.counted.push({ service: 'CleverTap', name, parameters, of })
    },
    // What a guest did before the first sign-in becomes that reader's. Nothing ends a reader but the next one: "use this
    // method to switch between subsequent separate identified users", in `src/index.js`.
    onUserLogin(profile: Record<string, unknown>) {
      const { campaignProfile: before } = nativeSide
      const isOther = before.Identity !== undefined && before.Identity !== profile.Identity
      nativeSide.campaignProfile = { ...(!isOther && before), ...profile }
    },
    profileSet: (profile: object) => void Object.assign(nativeSide.campaignProfile, profile),
    // `CTProfileBuilder.m`: "Empty multi-value property value for key …".
    profileSetMultiValues: (values: string[], key: string) =>
      void (values.length > 0 && Object.assign(nativeSide.campaignProfile, { [key]: values })),
    profileRemoveValueForKey: (key: string) => void delete nativeSide.campaignProfile[key],
  },
  // The share sheet of Android, and that of iOS.
  ShareModule: {
    async share(content: object) {
      nativeSide.shared.push(content)
      return { action: 'sharedAction' }
    },
  },
  ActionSheetManager: {
    showShareActionSheetWithOptions(content: object, _fail: unknown, succeed: (done: boolean) => void) {
      nativeSide.shared.push(content)
      succeed(true)
    },
  },
  DeviceEventManager: {
    invokeDefaultBackPressHandler() {
      nativeSide.hasLeftApp = true
    },
  },
}

/** Those of the Expo libraries, by the name that the library asks for. A feature adds what it needs. */
export const expoModules: Record<string, object> = {
  ExpoApplication: {
    applicationId: 'com.kovarelo.app',
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
  },
  ExpoAudio: {
    AudioPlayer: NativeAudio,
    AudioRecorder: class {},
    setAudioModeAsync: done,
    async setIsAudioActiveAsync(isActive: boolean) {
      NativeAudio.isActive = isActive
    },
    preload: NativeAudio.fetchAhead,
    clearPreloadedSource: done,
  },
  ExpoClipboard: {
    getStringAsync: async () => nativeSide.clipboard,
    hasStringAsync: async () => nativeSide.clipboard !== '',
    async setStringAsync(text: string) {
      nativeSide.clipboard = text
      return true
    },
    addListener: nobodyListens,
  },
  // `ExpoLinkingRegistry` on iOS: it notes the link for which a window is made, and forgets it when it is told to.
  ExpoLinking: {
    getLinkingURL: () => nativeSide.startLink,
    clearInitialURL() {
      nativeSide.startLink = null
    },
    // `FIRIAMActionURLFollower.m`: what a button in a message of Firebase leads to is told here alone.
    addListener(_event: 'onURLReceived', listener: (event: { url: string }) => void) {
      nativeSide.touchMessage = (url) => listener({ url })
      return { remove() {} }
    },
  },
  ExpoSpeechRecognition: speechModule,
  // On Android it hears the first window only: `isRegistered` in `ScreenCaptureModule.kt`.
  ExpoScreenCapture: { addListener: Platform.OS === 'ios' ? hearScreenshots : nobodyListens },
  // Google's store has a question of its own; of Apple's the app asks a web service.
  ...(Platform.OS === 'android' && {
    ExpoInAppUpdates: {
      FLEXIBLE: 0,
      IMMEDIATE: 1,
      async checkForUpdate() {
        if (!nativeSide.storeOffer) throw new Error('Failed to check for updates: -10')
        return nativeSide.storeOffer
      },
      async startUpdate(kind?: number) {
        nativeSide.updatesBegun.push(kind)
        return true
      },
    },
  }),
  ExpoLocation: locationModule,
  LockScreen: lockScreenModule,
  WebData: {
    async clear(keepsStorage: boolean) {
      nativeSide.cookies.clear()
      if (!keepsStorage) nativeSide.webStorageClears++
    },
  },
  // Ours, which only iOS has.
  ...(Platform.OS === 'ios' && {
    AppBadge: {
      async set(count: number) {
        nativeSide.badge = count
      },
    },
  }),
  ExpoNetwork: networkModule,
  ...(Platform.OS === 'android' && {
    ExpoNavigationBar: {
      setHidden: done,
      async setStyle(buttons: 'light' | 'dark') {
        nativeSide.navigationButtons = buttons
      },
    },
  }),
  ExpoScreenOrientation: {
    // `isSupportedByDevice` in `ScreenOrientationModule.swift`.
    supportsOrientationLockAsync: async (lock: number) => isPad() || !standOnTheirHead.includes(lock),
    async lockAsync(lock: number) {
      if (Platform.OS === 'android')
        throw new Error('The reader may have locked the screen: use `lockPlatformAsync`')
      if (!isPad() && standOnTheirHead.includes(lock)) throw new Error(`This device doesn't support ${lock}`)
      nativeSide.orientationLock = lock
    },
    async lockPlatformAsync(lock: number) {
      nativeSide.orientationLock = lock
    },
    addListener: nobodyListens,
  },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => nativeSide.secrets.get(key) ?? null,
    setValueWithKeyAsync: async (text: string, key: string) => void nativeSide.secrets.set(key, text),
    deleteValueWithKeyAsync: async (key: string) => void nativeSide.secrets.delete(key),
  },
  // Ours, which only Android has.
  SmallWindow: {
    isSupported: () => Platform.OS === 'android',
    follow(shape: number) {
      nativeSide.shapeToTakeAlong = shape
    },
    addListener(_: 'change', listener: (event: { isSmall: boolean }) => void) {
      nativeSide.shrinkWindow = (isSmall) => listener({ isSmall })
      return { remove() {} }
    },
  },
  ...(Platform.OS === 'android' && {
    SeenPicture: {
      addListener: hearScreenshots,
      async take(view: number) {
        if (typeof view !== 'number') throw new Error(`Unable to find the View view with tag ${view}`)
        return `file://${keepPicture('seen')}`
      },
      async share(url: string, _mimeType: string, _title: string, message: string) {
        nativeSide.shared.push({ url, message })
      },
    },
    // As on Android 14 with letters of twice the size.
    LineHeights: { grown: (height: number) => height * 1.25 },
    PasswordSaving: {
      async offer() {
        nativeSide.passwordOffers++
      },
    },
  }),
  Car: {
    say: (text: string) => nativeSide.sayToCar(text),
    addListener(_: 'said', listener: (event: { text: string }) => void) {
      nativeSide.sayToApp = (text) => listener({ text })
      return { remove() {} }
    },
  },
  FileSystem: fileSystem,
  ExpoSharing: {
    // Whoever names a type on an iPhone gets its own ending behind the file's: `prepareShareUrl` in `SharingModule.swift`.
    async shareAsync(url: string, { mimeType = '' }: { mimeType?: string }) {
      const ending = mimeType.replace(/^\w+\/|\+xml$/g, '')
      const isOther = Platform.OS === 'ios' && ending !== '' && !url.endsWith(`.${ending}`)
      nativeSide.shared.push({ url: isOther ? `${url}.${ending}` : url })
    },
  },
  ExpoWebBrowser: {
    // `BrowserProxyActivity` names no address that Android could tell from the one before: where the window of an earlier
    // page is still there, that one comes to the front again. A page within the app's own windows ends as soon as its reader
    // touches the app's icon.
    async openBrowserAsync(address: string, { createTask = true }: { createTask?: boolean }) {
      if (createTask) nativeSide.pageBeside ??= address
      nativeSide.opened.push(createTask ? nativeSide.pageBeside! : address)
      return { type: 'opened' }
    },
    openAuthSessionAsync: async () => ({ type: 'cancel' }),
    dismissBrowser: done,
    dismissAuthSession() {},
    warmUpAsync: done,
    coolDownAsync: done,
  },
}

/** Only in builds that Google knows: a journey that wants its banners puts them in place. */
export const advertisingModules = Object.fromEntries(
  [
    'Module',
    ...['AppOpen', 'Consent', 'IconAd', 'Interstitial', 'Native', 'PictureInPicture', 'Pool'].map(moduleOf),
    ...['Rewarded', 'RewardedInterstitial', 'SwipeableInterstitialAd'].map(moduleOf),
  ].map((name): [string, object] => [`RNGoogleMobileAds${name}`, { initialize: async () => [] }]),
)
Object.assign(advertisingModules.RNGoogleMobileAdsModule!, {
  setAudioSessionIsApplicationManaged(isOurs: boolean) {
    filmsInAds.isKeptOut = isOurs
  },
})
advertisingModules.RNAppModule = {
  addListener() {},
  removeListeners() {},
  eventsNotifyReady() {},
  eventsAddListener() {},
}

function moduleOf(format: string) {
  return `${format}Module`
}
