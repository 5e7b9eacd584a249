const { existsSync, readdirSync } = require('node:fs')
const { withAndroidManifest, withAppDelegate, withPodfile } = require('expo/config-plugins')

/** The files that the crash, performance and analytics project gives out. Without them the app runs without it. */
const firebaseFiles = { android: './google-services.json', ios: './GoogleService-Info.plist' }
const hasFirebase = Object.values(firebaseFiles).every(existsSync)

const reportingPods = [
  'RNFBApp',
  'RNFBAnalytics',
  'RNFBAuth',
  'RNFBCrashlytics',
  'RNFBInAppMessaging',
  'RNFBPerf',
  'RNFBRemoteConfig',
]

/** Signing in with Google or Apple needs keys of theirs. */
const googleIosId = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID
const hasApple = Boolean(process.env.EXPO_PUBLIC_APPLE_SERVICE_ID)
const googleScheme = googleIosId?.split('.').reverse().join('.')

/** Firebase's own plugin doesn't find its place in the app delegate of Expo 58, and only warns. */
const startFirebase = (config) =>
  withAppDelegate(config, (delegate) => {
    const { modResults: file } = delegate
    if (!file.contents.includes('FirebaseApp.configure()'))
      file.contents = file.contents.replace(/^( *)let delegate =/m, '$1FirebaseApp.configure()\n$&')
    if (!file.contents.includes('FirebaseApp.configure()')) throw new Error('Firebase would not start on iOS')
    return delegate
  })

/** As Swift packages, which they prefer, Firebase's libraries can't be linked into static frameworks. */
const firebaseFromPods = (config) =>
  withPodfile(config, (podfile) => {
    podfile.modResults.contents = `$RNFirebaseDisableSPM = true\n${podfile.modResults.contents}`
    return podfile
  })

const fonts = readdirSync(`${__dirname}/assets/fonts`)
  .filter((file) => file.endsWith('.ttf'))
  .map((file) => `./assets/fonts/${file}`)

/** Where the paper's own links lead into the app. A build for the newsroom on a developer's machine has none. */
const siteDomain = process.env.EXPO_PUBLIC_SITE_DOMAIN
const siteHosts = siteDomain ? [siteDomain, `www.${siteDomain}`] : []

/** Other apps that links in articles may open. Both systems answer "nobody opens that" for what is not named here. */
const schemesOfOthers = ['mailto', 'tel', 'sms', 'whatsapp']

const askForOtherApps = (config) =>
  withAndroidManifest(config, (manifest) => {
    const [queries] = manifest.modResults.manifest.queries
    queries.intent.push(
      ...schemesOfOthers.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    )
    return manifest
  })

/** Why our code and that of the libraries uses what Apple wants explained. */
const privacyReasons = {
  UserDefaults: 'CA92.1',
  FileTimestamp: 'C617.1',
  DiskSpace: 'E174.1',
  SystemBootTime: '35F9.1',
}

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Kovarelo',
  slug: 'kovarelo',
  version: '1.0.0',
  scheme: 'kovarelo',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  icon: './assets/brand/icon.png',
  ios: {
    bundleIdentifier: 'com.kovarelo.app',
    supportsTablet: true,
    ...(siteDomain && { associatedDomains: siteHosts.map((host) => `applinks:${host}`) }),
    infoPlist: {
      // The system's own words inside the app, such as "Copiar", follow this.
      CFBundleDevelopmentRegion: 'es',
      CFBundleLocalizations: ['es'],
      LSApplicationQueriesSchemes: schemesOfOthers,
      UIBackgroundModes: ['audio'],
      // Pages of the site offer these by themselves, and iOS ends an app that can't say why.
      NSCameraUsageDescription: 'Para tomar la foto o el video que quieras adjuntar a un formulario.',
      NSPhotoLibraryAddUsageDescription: 'Para guardar en tus fotos las imágenes que elijas.',
    },
    privacyManifests: {
      NSPrivacyTracking: false,
      NSPrivacyAccessedAPITypes: Object.entries(privacyReasons).map(([name, reason]) => ({
        NSPrivacyAccessedAPIType: `NSPrivacyAccessedAPICategory${name}`,
        NSPrivacyAccessedAPITypeReasons: [reason],
      })),
    },
    usesAppleSignIn: hasApple,
    ...(hasFirebase && { googleServicesFile: firebaseFiles.ios }),
  },
  android: {
    package: 'com.kovarelo.app',
    ...(siteDomain && {
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          category: ['BROWSABLE', 'DEFAULT'],
          data: siteHosts.map((host) => ({ scheme: 'https', host })),
        },
      ],
    }),
    // Libraries ask for these for things that the app doesn't do.
    blockedPermissions: [
      'SYSTEM_ALERT_WINDOW',
      'READ_EXTERNAL_STORAGE',
      'WRITE_EXTERNAL_STORAGE',
      'DOWNLOAD_WITHOUT_NOTIFICATION',
      'ACCESS_WIFI_STATE',
      'RECORD_AUDIO',
    ].map((name) => `android.permission.${name}`),
    ...(hasFirebase && { googleServicesFile: firebaseFiles.android }),
    adaptiveIcon: {
      foregroundImage: './assets/brand/adaptive-icon.png',
      monochromeImage: './assets/brand/adaptive-icon.png',
      backgroundImage: './assets/brand/adaptive-icon-ground.png',
      backgroundColor: '#002241',
    },
  },
  web: { bundler: 'metro', output: 'single' },
  // What several late screens share comes with the first of them, not with the start.
  experiments: { chunking: { mode: 'granular' } },
  plugins: [
    askForOtherApps,
    firebaseFromPods,
    ['expo-font', { fonts }],
    // Keeps what only this phone can read out of its backups.
    ['expo-secure-store', { faceIDPermission: false }],
    // The reporting libraries for iOS can only be linked this way.
    [
      'expo-build-properties',
      {
        ios: { useFrameworks: 'static', forceStaticLinking: reportingPods },
        // The reader of documents brings a copy of its own.
        android: { packagingOptions: { pickFirst: ['**/libc++_shared.so'] } },
      },
    ],
    ...(hasFirebase
      ? [
          '@react-native-firebase/app',
          '@react-native-firebase/crashlytics',
          '@react-native-firebase/perf',
          startFirebase,
        ]
      : []),
    ...(hasApple ? ['expo-apple-authentication'] : []),
    ...(googleScheme ? [['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme }]] : []),
    [
      'expo-audio',
      {
        recordAudioAndroid: false,
        // Android's lock screen is that of `modules/lock-screen`.
        enableBackgroundPlayback: false,
        // The app itself never records; a form of the site may offer to take a video.
        microphonePermission: 'Para grabar el sonido del video que quieras adjuntar a un formulario.',
      },
    ],
    './modules/small-window/app.plugin.js',
    './modules/outside-services/app.plugin.js',
    ...(process.env.CARPLAY ? ['./modules/car/app.plugin.js'] : []),
    '@maplibre/maplibre-react-native',
    [
      'expo-splash-screen',
      {
        // Half the width of the splash's logo, which grows from here.
        imageWidth: 110,
        image: './assets/brand/launch-light.png',
        backgroundColor: '#FFFFFF',
        dark: { image: './assets/brand/launch-dark.png', backgroundColor: '#363636' },
      },
    ],
  ],
}
