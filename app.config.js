const { existsSync } = require('node:fs')
const { withAppDelegate } = require('expo/config-plugins')

/** The files that the crash, performance and analytics project gives out. Without them the app runs without it. */
const firebaseFiles = { android: './google-services.json', ios: './GoogleService-Info.plist' }
const hasFirebase = Object.values(firebaseFiles).every(existsSync)

const reportingPods = [
  'RNFBApp',
  'RNFBAnalytics',
  'RNFBAuth',
  'RNFBCrashlytics',
  'RNFBPerf',
  'RNFBRemoteConfig',
]

/** Firebase's own plugin doesn't find its place in the app delegate of Expo 58, and only warns. */
const startFirebase = (config) =>
  withAppDelegate(config, (delegate) => {
    const { modResults: file } = delegate
    if (!file.contents.includes('FirebaseApp.configure()'))
      file.contents = file.contents.replace(/^( *)let delegate =/m, '$1FirebaseApp.configure()\n$&')
    if (!file.contents.includes('FirebaseApp.configure()')) throw new Error('Firebase would not start on iOS')
    return delegate
  })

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
    ...(hasFirebase && { googleServicesFile: firebaseFiles.ios }),
  },
  android: {
    package: 'com.kovarelo.app',
    ...(hasFirebase && { googleServicesFile: firebaseFiles.android }),
    adaptiveIcon: {
      foregroundImage: './assets/brand/adaptive-icon.png',
      monochromeImage: './assets/brand/adaptive-icon.png',
      backgroundImage: './assets/brand/adaptive-icon-ground.png',
      backgroundColor: '#002241',
    },
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    // The reporting libraries for iOS can only be linked this way.
    ['expo-build-properties', { ios: { useFrameworks: 'static', forceStaticLinking: reportingPods } }],
    ...(hasFirebase
      ? [
          '@react-native-firebase/app',
          '@react-native-firebase/crashlytics',
          '@react-native-firebase/perf',
          startFirebase,
        ]
      : []),
    [
      'expo-audio',
      {
        recordAudioAndroid: false,
        // The library can record as well, so Apple asks for a reason even though the app never does.
        microphonePermission: 'Kovarelo no graba sonido: solo reproduce sus propios audios.',
      },
    ],
    './modules/small-window/app.plugin.js',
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
