const { existsSync, readdirSync } = require('node:fs')
const { withAppDelegate, withPodfile } = require('expo/config-plugins')
const { hasKeys } = require('./modules/outside-services/keyedPackages')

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

/**
 * As Swift packages, which they prefer, Firebase's libraries can't be linked into static frameworks. One of them would read
 * the advertising number, by which nobody is followed here.
 */
const firebaseFromPods = (config) =>
  withPodfile(config, (podfile) => {
    const wishes = '$RNFirebaseDisableSPM = true\n$RNFirebaseAnalyticsWithoutAdIdSupport = true\n'
    podfile.modResults.contents = wishes + podfile.modResults.contents
    return podfile
  })

const fonts = readdirSync(`${__dirname}/assets/fonts`)
  .filter((file) => file.endsWith('.ttf'))
  .map((file) => `./assets/fonts/${file}`)

/** Where the paper's own links lead into the app. A build for the newsroom on a developer's machine has none. */
const siteDomain = process.env.EXPO_PUBLIC_SITE_DOMAIN
const siteHosts = siteDomain ? [siteDomain, `www.${siteDomain}`] : []

/** Other apps that links in articles may open. Both systems answer "nobody opens that" for what is not named to them. */
const schemesOfOthers = ['mailto', 'tel', 'sms', 'whatsapp']

/** Why our code and that of the libraries uses what Apple wants explained. */
const privacyReasons = {
  UserDefaults: 'CA92.1',
  FileTimestamp: 'C617.1',
  DiskSpace: 'E174.1',
  SystemBootTime: '35F9.1',
}

/** The newspaper's campaigns know readers by name, what they do, and where they are. */
const hasCampaigns = hasKeys('clevertap-react-native')
const own = hasCampaigns ? ['AppFunctionality', 'DeveloperAdvertising'] : ['AppFunctionality']

/** What the reader gives us, and what for. Nothing of it follows them into other apps. */
const collectedData = {
  EmailAddress: { isLinked: true, for: own },
  Name: { isLinked: true, for: own },
  PhoneNumber: { isLinked: true, for: own },
  UserID: { isLinked: true, for: own },
  DeviceID: { isLinked: false, for: ['Analytics', 'AppFunctionality'] },
  ProductInteraction: { isLinked: hasCampaigns, for: ['Analytics', 'ProductPersonalization'] },
  CrashData: { isLinked: false, for: ['AppFunctionality'] },
  PerformanceData: { isLinked: false, for: ['AppFunctionality'] },
  [hasCampaigns ? 'PreciseLocation' : 'CoarseLocation']: { isLinked: hasCampaigns, for: own },
}

/** iOS has one reason for each device, whatever it is used for. */
const reasons = {
  microphone: 'Para que busques o preguntes con tu voz, y para grabar el sonido de los videos que adjuntes.',
  speech: 'Para convertir en texto lo que dictas.',
  location: `Para mostrarte en el mapa lo que queda cerca de ti${hasCampaigns ? ' y avisarte de lo que pasa en tu ciudad' : ''}.`,
  camera: 'Para tomar la foto o el video que quieras adjuntar a un formulario.',
  photos: 'Para adjuntar a un formulario las fotos que elijas.',
  addPhotos: 'Para guardar en tus fotos las imágenes que elijas.',
}

/** Releases for Android lose all that no code calls. These are made by name, and without the first the app ends as it begins. */
const madeByName = [
  // The tasks of advertising and notifications.
  '* extends androidx.room.RoomDatabase { <init>(); }',
  // Without this one, the task that shows a notification fails before it begins.
  '* extends androidx.work.InputMerger { <init>(); }',
  'com.kovarelo.caughtnotifications.NotificationCatcher { <init>(); }',
  // By these, Firebase asks for its messages as soon as the app is open. Where one is missing, that ends the app.
  ...['ManagedChannel', 'NameResolver', 'LoadBalancer'].map(
    (part) => `* extends io.grpc.${part}Provider { <init>(); }`,
  ),
  // Documents and maps are drawn by code in C, which looks for all the rest by name.
  'io.legere.pdfiumandroid.** { *; }',
  'org.maplibre.android.** { *; }',
  // AppsFlyer unpacks a part of itself at its first start, which looks for all the rest by name.
  ...['com.appsflyer', 'com.android.installreferrer', 'kotlin.jvm.internal'].map(
    (name) => `${name}.** { *; }`,
  ),
]

/** Stores take no two uploads with the same number: the machine that builds them counts. */
const buildNumber = process.env.BUILD_NUMBER ?? '1'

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
    buildNumber,
    appleTeamId: process.env.APPLE_TEAM_ID,
    ...(siteDomain && {
      // The second lets iOS offer the passwords that were saved on the site.
      associatedDomains: siteHosts.flatMap((host) => [`applinks:${host}`, `webcredentials:${host}`]),
    }),
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      // The system's own words inside the app, such as "Copiar", follow this.
      CFBundleDevelopmentRegion: 'es',
      CFBundleLocalizations: ['es'],
      LSApplicationQueriesSchemes: schemesOfOthers,
      UIBackgroundModes: ['audio'],
      // One that lies on its side would begin so, and turn with the front page. `modules/native-projects` tells Android phones.
      'EXDefaultScreenOrientationMask~iphone': 'UIInterfaceOrientationMaskPortrait',
      // Pages of the site offer these by themselves, and iOS ends an app that can't say why.
      NSCameraUsageDescription: reasons.camera,
      NSPhotoLibraryUsageDescription: reasons.photos,
      NSPhotoLibraryAddUsageDescription: reasons.addPhotos,
    },
    privacyManifests: {
      NSPrivacyTracking: false,
      NSPrivacyAccessedAPITypes: Object.entries(privacyReasons).map(([name, reason]) => ({
        NSPrivacyAccessedAPIType: `NSPrivacyAccessedAPICategory${name}`,
        NSPrivacyAccessedAPITypeReasons: [reason],
      })),
      NSPrivacyCollectedDataTypes: Object.entries(collectedData).map(
        ([name, { isLinked, for: purposes }]) => ({
          NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${name}`,
          NSPrivacyCollectedDataTypeLinked: isLinked,
          NSPrivacyCollectedDataTypeTracking: false,
          NSPrivacyCollectedDataTypePurposes: purposes.map(
            (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
          ),
        }),
      ),
    },
    usesAppleSignIn: hasApple,
    ...(hasFirebase && { googleServicesFile: firebaseFiles.ios }),
  },
  android: {
    package: 'com.kovarelo.app',
    versionCode: Number(buildNumber),
    // By this one the identity server hands readers back. iOS has it by itself.
    scheme: 'com.kovarelo.app',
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
      ...[
        'SYSTEM_ALERT_WINDOW',
        'READ_EXTERNAL_STORAGE',
        'READ_MEDIA_IMAGES',
        'DOWNLOAD_WITHOUT_NOTIFICATION',
        'ACCESS_WIFI_STATE',
      ].map((name) => `android.permission.${name}`),
      // By this number readers could be followed into other apps, as iPhones don't allow either.
      'com.google.android.gms.permission.AD_ID',
    ],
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
    ['./modules/native-projects/app.plugin.js', { schemesOfOthers, hasApple, hasCampaigns }],
    firebaseFromPods,
    ['expo-font', { fonts }],
    ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
    // The reporting libraries for iOS can only be linked this way.
    [
      'expo-build-properties',
      {
        // Of the last one Expo leaves an empty framework behind, which the campaigns would find before the full one.
        ios: { useFrameworks: 'static', forceStaticLinking: [...reportingPods, 'SDWebImage'] },
        android: {
          // The reader of documents brings a copy of its own.
          packagingOptions: { pickFirst: ['**/libc++_shared.so'] },
          extraProguardRules: [
            ...madeByName.map((rule) => `-keep class ${rule}`),
            // Builds without the push service's key have its catcher of notifications all the same.
            '-dontwarn com.onesignal.**',
            // What is made with a newer Kotlin may name this, though only the compiler reads it.
            '-dontwarn kotlin.MustUseReturnValues',
          ].join('\n'),
        },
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
        microphonePermission: reasons.microphone,
      },
    ],
    [
      'expo-speech-recognition',
      { microphonePermission: reasons.microphone, speechRecognitionPermission: reasons.speech },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: reasons.location,
        // Merely installed, the library would ask for all of these, and in English.
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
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
