// The least of a phone's native side, for the bundle as phones get it: it runs in the same bare context, just before. The
// names are those that React Native and Expo look for in `globalThis`. Whatever is asked for that isn't here gets a module
// that answers everything with nothing, if the libraries' own sources say that this kind of phone has one of that name.

;({ moduleNames, startLink, answer, fail, draw }) => {
  const phone = globalThis

  // The engine of phones is older than that of Node.
  for (const name of ['toReversed', 'toSorted', 'toSpliced', 'with']) delete Array.prototype[name]
  for (const [place, name] of [
    [Array, 'fromAsync'],
    [Object, 'groupBy'],
    [Map, 'groupBy'],
    [Promise, 'withResolvers'],
    [phone, 'Iterator'],
    [phone, 'SharedArrayBuffer'],
    [phone, 'WebAssembly'],
  ])
    delete place[name]
  for (const name of Object.getOwnPropertyNames(Intl))
    if (!['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'].includes(name))
      delete Intl[name]

  const later = (work) => setTimeout(work, 0)
  const done = async () => null
  const nothing = () => {}
  const listen = () => ({ remove() {} })
  Object.assign(phone, {
    global: phone,
    window: phone,
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker: ({ onUnhandled }) => void onUnhandled,
      getRuntimeProperties: () => ({ 'OSS Release Version': 'none' }),
    },
    performance: { now: () => Date.now() },
    nativePerformanceNow: () => Date.now(),
    requestAnimationFrame: (draw) => setTimeout(() => draw(Date.now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativeLoggingHook: (text, level) => level > 2 && fail(new Error(text)),
  })

  // React Native

  const callable = {}
  Object.assign(phone, {
    RN$Bridgeless: true,
    RN$enableMicrotasksInReact: true,
    RN$isRuntimeReady: () => true,
    RN$registerExceptionListener: nothing,
    RN$registerCallableModule(name, factory) {
      callable[name] = factory
    },
    RN$handleException(error) {
      fail(error)
      return true
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({
      NativeProps: {},
      bubblingEventTypes: {},
      directEventTypes: {},
    }),
    RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    __turboModuleProxy: findModule,
    nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(name) }),
  })

  const screen = { width: 390, height: 844, scale: 3, fontScale: 1, densityDpi: 480 }
  const pixels = { ...screen, width: 1170, height: 2532 }
  const constants = {
    PlatformConstants: {
      Version: 34,
      osVersion: '26.0',
      interfaceIdiom: 'phone',
      reactNativeVersion: { major: 0, minor: 88, patch: 2 },
    },
    DeviceInfo: {
      isEdgeToEdge: true,
      Dimensions: { window: screen, screen, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
    },
    SourceCode: { scriptURL: 'file:///index.bundle' },
    AppState: { initialAppState: 'active' },
    BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' },
    RNCSafeAreaContext: {
      initialWindowMetrics: {
        insets: { top: 47, bottom: 34, left: 0, right: 0 },
        frame: { x: 0, y: 0, width: screen.width, height: screen.height },
      },
    },
    ReactNativeBlobUtil: { CacheDir: '/cache' },
    SettingsManager: { settings: {} },
  }
  const links = { getInitialURL: async () => startLink }
  const say = (value) => (tell) => tell?.(value)
  const own = {
    AccessibilityInfo: {
      isReduceMotionEnabled: say(false),
      isTouchExplorationEnabled: say(false),
      isHighTextContrastEnabled: say(false),
    },
    Appearance: { getColorScheme: () => 'light' },
    AppState: { getCurrentAppState: say({ app_state: 'active' }) },
    IntentAndroid: links,
    LinkingManager: links,
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work) => later(() => work({ didTimeout: false, timeRemaining: () => 40 })),
      cancelIdleCallback: clearTimeout,
    },
    NativeMicrotasksCxx: { queueMicrotask: (work) => void Promise.resolve().then(work) },
    // Nothing of the toolkit that is still being tried.
    NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => false, has: () => true }),
    // The reader's small storage is empty.
    RNCAsyncStorage: {
      multiGet: (keys, tell) =>
        tell(
          null,
          keys.map((key) => [key, null]),
        ),
      multiSet: (_, tell) => tell(null),
      multiRemove: (_, tell) => tell(null),
      getAllKeys: (tell) => tell(null, []),
    },
  }

  const found = {}
  function findModule(name) {
    if (typeof name !== 'string' || !(moduleNames.includes(name) || name in own)) return null
    found[name] ??= answersAll(Object.assign(own[name] ?? {}, { getConstants: () => constants[name] ?? {} }))
    return found[name]
  }

  /** What is not written down is a function that does nothing. Those that only take something give nothing back. */
  function answersAll(module) {
    return new Proxy(module, {
      get(_, name) {
        if (name in module || typeof name !== 'string' || /^(then|toJSON|[A-Z_\d$]+)$/.test(name))
          return module[name]
        const isOrder = /^(add|remove|set|create|install|register|on[A-Z])/.test(name) && !/Async$/.test(name)
        module[name] = isOrder ? nothing : done
        return module[name]
      },
    })
  }

  // The views: a tree that React builds anew with each change, from copies of the old one.

  let tellView = nothing
  const measured = new Set()
  /** Each view hears once how large it is: as large as it wants to be, or as the screen. */
  const layOut = ({ tag, props, handle, children }) => {
    if (props?.onLayout && !measured.has(tag)) {
      measured.add(tag)
      const { width, height } = props
      const size = (wanted, whole) => (typeof wanted === 'number' ? wanted : whole)
      const layout = { x: 0, y: 0, width: size(width, screen.width), height: size(height, screen.height) }
      later(() => tellView(handle, 'topLayout', { layout }))
    }
    children.forEach(layOut)
  }
  const copy = (view, children, props) => ({ ...view, props: { ...view.props, ...props }, children })
  phone.nativeFabricUIManager = {
    createNode: (tag, type, _root, props, handle) => ({ tag, type, props, handle, children: [] }),
    cloneNode: (view) => copy(view, [...view.children]),
    cloneNodeWithNewChildren: (view, children = []) => copy(view, children),
    cloneNodeWithNewProps: (view, props) => copy(view, [...view.children], props),
    cloneNodeWithNewChildrenAndProps: (view, ...rest) =>
      Array.isArray(rest[0]) ? copy(view, rest[0], rest[1]) : copy(view, rest[1] ?? [], rest[0]),
    createChildSet: () => [],
    appendChild(view, child) {
      view.children.push(child)
      return view
    },
    appendChildToSet: (views, view) => void views.push(view),
    completeRoot(_root, views) {
      views.forEach(layOut)
      draw(views)
    },
    registerEventHandler(handler) {
      tellView = handler
    },
    measure: (_, tell) => tell(0, 0, screen.width, 44, 0, 0),
    measureInWindow: (_, tell) => tell(0, 0, screen.width, 44),
    measureLayout: (_view, _around, _fail, tell) => tell(0, 0, screen.width, 44),
    configureNextLayoutAnimation: nothing,
    dispatchCommand: nothing,
    findShadowNodeByTag_DEPRECATED: () => null,
    sendAccessibilityEvent: nothing,
    setIsJSResponder: nothing,
    setNativeProps: nothing,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  }
  phone.nativeRuntimeScheduler = {
    unstable_scheduleCallback: (_priority, work) => later(() => finish(work)),
    unstable_cancelCallback: clearTimeout,
    unstable_shouldYield: () => false,
    unstable_requestPaint: nothing,
    unstable_now: () => Date.now(),
    unstable_getCurrentPriorityLevel: () => 3,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  }
  const finish = (work) => {
    for (let rest = work; typeof rest === 'function'; ) rest = rest(false)
  }

  // Expo

  class EventEmitter {
    addListener = listen
    removeListener() {}
    removeAllListeners() {}
    emit() {}
    listenerCount = () => 0
  }
  class SharedObject extends EventEmitter {
    release() {}
  }
  class File extends SharedObject {
    constructor(uri) {
      super()
      this.uri = uri
    }
    validatePath() {}
    exists = false
    create() {}
    write = done
    delete() {}
    listAsRecords = () => []
  }
  class Request extends SharedObject {
    constructor(response) {
      super()
      this.response = response
    }
    async start(address, { credentials }) {
      // Android would begin with its web engine to look for them, and send what the site has set there.
      if (credentials !== 'omit') fail(new Error(`${address} is asked for with cookies`))
      this.response.got = await answer(address)
    }
    cancel() {}
  }
  class Response extends SharedObject {
    get status() {
      return this.got.status
    }
    get url() {
      return this.got.address
    }
    get _rawHeaders() {
      return this.got.headers
    }
    text = async () => this.got.text
    arrayBuffer = async () => new TextEncoder().encode(this.got.text).buffer
    startStreaming = async () => new TextEncoder().encode(this.got.text)
  }
  const expoModules = {
    ExpoFetchModule: { NativeRequest: Request, NativeResponse: Response },
    FileSystem: {
      FileSystemFile: File,
      FileSystemDirectory: File,
      FileSystemDownloadTask: SharedObject,
      FileSystemUploadTask: SharedObject,
      FileSystemWatcher: SharedObject,
      cacheDirectory: 'file:///cache',
      documentDirectory: 'file:///documents',
      bundleDirectory: 'file:///bundle',
    },
    ExpoAudio: {
      AudioPlayer: SharedObject,
      AudioPlaylist: SharedObject,
      AudioRecorder: SharedObject,
      AudioStream: SharedObject,
    },
    ExpoImage: { Image: SharedObject, configureCache() {} },
    ExpoNetwork: {
      getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
    },
    ExpoApplication: {
      applicationId: 'com.kovarelo.app',
      nativeApplicationVersion: '1.0.0',
      nativeBuildVersion: '1',
    },
    ExpoCrypto: { getRandomValues: (bytes) => bytes.fill(7) },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    // On iOS React Native's own only knows the link that started the code.
    ExpoLinking: { getLinkingURL: () => startLink },
    ExponentConstants: { manifest: '{"name":"Kovarelo","slug":"kovarelo","scheme":"kovarelo"}' },
  }
  const foundExpo = {}
  phone.expo = {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: new Proxy(foundExpo, {
      get(_, name) {
        if (typeof name !== 'string' || !(moduleNames.includes(name) || name in expoModules)) return undefined
        foundExpo[name] ??= answersAll({ addListener: listen, ...expoModules[name] })
        return foundExpo[name]
      },
    }),
  }

  /** What the phone does once it has read the bundle. */
  return () =>
    callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true }, {})
}
