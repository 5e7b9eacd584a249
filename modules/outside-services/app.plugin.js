const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
  withPlugins,
  withPodfile,
} = require('expo/config-plugins')
const { hasKeys } = require('./keyedPackages')

const { env } = process

/** What the systems must know of each outside service. A build without a service's keys says nothing of it. */
module.exports = (config) =>
  withPlugins(config, [
    ...(hasKeys('react-native-onesignal') ? [push, openNothingByItself, ownBadge] : []),
    ...(hasKeys('clevertap-react-native') ? [cleverTap] : []),
    // They come by the line of the push service, whose library brings what they need.
    ...(['clevertap-react-native', 'react-native-onesignal'].every(hasKeys) ? [campaigns] : []),
    ...(hasKeys('react-native-appsflyer') ? [ownBackupRules, withoutAdvertisingId] : []),
    ...(hasKeys('react-native-google-mobile-ads') ? [advertising] : []),
  ])

const push = [
  'onesignal-expo-plugin',
  {
    mode: env.EXPO_PUBLIC_ENV === 'production' ? 'production' : 'development',
    iPhoneDeploymentTarget: '16.4',
    // Without one of its own, each notification on Android has the bell of the push service.
    smallIcons: ['./assets/brand/notification-icon.png'],
    smallIconAccentColor: '#0B5891',
    iosNSEFilePath: `${__dirname}/../caught-notifications/ios/NotificationService.swift`,
  },
]

/** The app itself leads readers to what a notification is about. The service would open it in a browser besides. */
const openNothingByItself = (config) =>
  withPlugins(config, [
    [tellAndroid, { 'com.onesignal.suppressLaunchURLs': 'true' }],
    [tellIos, { OneSignal_suppress_launch_urls: true }],
  ])

/** The number on the icon is that of unread notifications, which the app knows. The service would take it away. */
const ownBadge = (config) => tellIos(config, { OneSignal_disable_badge_clearing: true })

const cleverTap = (config) => {
  const [id, token, region] = ['ACCOUNT_ID', 'TOKEN', 'REGION'].map(
    (name) => env[`EXPO_PUBLIC_CLEVERTAP_${name}`],
  )
  return withPlugins(config, [
    [tellAndroid, { CLEVERTAP_ACCOUNT_ID: id, CLEVERTAP_TOKEN: token, CLEVERTAP_REGION: region }],
    [tellIos, { CleverTapAccountID: id, CleverTapToken: token, CleverTapRegion: region }],
    followVisits,
  ])
}

/** CleverTap counts visits only from the app's very first moment on. */
const followVisits = (config) =>
  withMainApplication(config, (application) => {
    const { modResults: file } = application
    const call = 'com.clevertap.android.sdk.ActivityLifecycleCallback.register(this)'
    if (!file.contents.includes(call))
      file.contents = file.contents.replace(/^( *)super\.onCreate\(\)/m, `$1${call}\n$&`)
    if (!file.contents.includes(call)) throw new Error('CleverTap would count no visits on Android')
    return application
  })

/** CleverTap's own notifications: without this Android shows none, and on iPhones a touch leads nowhere. */
const campaigns = (config) =>
  withPlugins(config, [
    [
      tellAndroid,
      {
        CLEVERTAP_NOTIFICATION_ICON: 'ic_stat_onesignal_default',
        // `notificationChannel` in `src/platform/analytics/CleverTapSdk.ts`.
        CLEVERTAP_DEFAULT_CHANNEL_ID: 'clevertap_general',
      },
    ],
    receiveOnAndroid,
    receiveOnIos,
  ])

/** The push service has a way of its own for the messages that are meant for it. */
const receiveOnAndroid = (config) =>
  withAndroidManifest(config, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    application.service ??= []
    application.service.push({
      $: {
        'android:name': 'com.clevertap.android.sdk.pushnotification.fcm.FcmMessageListenerService',
        // Firebase calls it from within the app: no other one may send messages in the newspaper's name.
        'android:exported': 'false',
      },
      'intent-filter': [{ action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] }],
    })
    return manifest
  })

/**
 * It listens beside the push service, and hands on what isn't its own. What is touched it hears from the centre of
 * notifications. It also listens where the push service tells the app what arrives while that is open, and would count
 * all of it as touched: there the app's own method is put back.
 */
const integrateCleverTap = `    let arrival = #selector(UIApplicationDelegate.application(_:didReceiveRemoteNotification:fetchCompletionHandler:))
    let ownMethod = class_getMethodImplementation(object_getClass(self), arrival)
    CleverTap.autoIntegrate()
    if let ownMethod, let method = class_getInstanceMethod(object_getClass(self), arrival) {
      method_setImplementation(method, ownMethod)
    }
`
const receiveOnIos = (config) =>
  withAppDelegate(config, (delegate) => {
    const { modResults: file } = delegate
    if (!file.contents.includes(integrateCleverTap))
      file.contents = file.contents
        .replace(/^import React$/m, 'import CleverTapSDK\n$&\nimport UIKit')
        .replace(/^ *let delegate =/m, `${integrateCleverTap}$&`)
    if (!['import CleverTapSDK', integrateCleverTap].every((line) => file.contents.includes(line)))
      throw new Error('Notifications of campaigns would lead nowhere on iOS')
    return delegate
  })

/** AppsFlyer brings rules of its own for backups, and two sets of them end the build. */
const ownBackupRules = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    const rules = ['android:fullBackupContent', 'android:dataExtractionRules']
    application['tools:replace'] = [application['tools:replace'], ...rules].filter(Boolean).join()
    return manifest
  })

/** Readers aren't followed into other apps, so nobody has to ask them. */
const withoutAdvertisingId = (config) =>
  withPodfile(config, (podfile) => {
    podfile.modResults.contents = `$RNAppsFlyerStrictMode = true\n${podfile.modResults.contents}`
    return podfile
  })

const advertising = [
  'react-native-google-mobile-ads',
  {
    androidAppId: env.EXPO_PUBLIC_ADS_ANDROID_APP_ID,
    iosAppId: env.EXPO_PUBLIC_ADS_IOS_APP_ID,
    delayAppMeasurementInit: true,
    // Google's own: so Apple can count what an advertisement has brought without saying who it was.
    skAdNetworkItems: ['cstr6suwn9.skadnetwork'],
  },
]

const present = (values) => Object.entries(values).filter(([, value]) => value !== undefined)

function tellAndroid(config, values) {
  return withAndroidManifest(config, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    for (const [name, value] of present(values))
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, name, value)
    return manifest
  })
}

function tellIos(config, values) {
  return withInfoPlist(config, (plist) => {
    Object.assign(plist.modResults, Object.fromEntries(present(values)))
    return plist
  })
}
