import { cp, mkdtemp, readFile, rm, symlink } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { checkKotlin, ownKotlin } from './kotlin.mjs'
import { Problem, root, run } from './run.mjs'

const plist = createRequire(createRequire(import.meta.url).resolve('expo/config-plugins'))(
  '@expo/plist',
).default

/**
 * Makes the projects that Gradle and Xcode build, and looks there for what only they show: what a library merely brings by
 * being installed, and what the systems refuse without a reason. Elsewhere, since they are made anew for each build.
 */
export async function checkNativeProjects() {
  const place = await mkdtemp(join(tmpdir(), 'kovarelo-'))
  try {
    for (const part of ['app.config.js', 'package.json', 'firebase.json', 'assets', 'modules'])
      await cp(join(root, part), join(place, part), { recursive: true })
    await symlink(join(root, 'node_modules'), join(place, 'node_modules'))
    await run('expo', ['prebuild', '--no-install'], { cwd: place, env })
    const read = (path) => readFile(join(place, path), 'utf8').catch(() => '')
    const faults = [...(await faultsOfAndroid(read)), ...(await faultsOfIos(read))]
    if (faults.length > 0) throw new Problem(faults.map((fault) => `  ${fault}`).join('\n'))
    // Some of what is in there has been written by our own plugins.
    if (!(await checkKotlin([...(await ownKotlin()), join(place, mainActivity)])))
      console.log('  Without Java, nobody looks at the Kotlin here.')
  } finally {
    await rm(place, { recursive: true, force: true })
  }
}

/** A build for readers, with every outside service: each of them wants something of these projects. */
const env = {
  CI: '1',
  APPLE_TEAM_ID: 'THE1TEAM23',
  EXPO_PUBLIC_SITE_DOMAIN: 'kovarelo.example',
  EXPO_PUBLIC_KEY_ONE_SIGNAL: 'a-key',
  EXPO_PUBLIC_CLEVERTAP_ACCOUNT_ID: 'a-key',
  EXPO_PUBLIC_CLEVERTAP_TOKEN: 'a-key',
  EXPO_PUBLIC_APPSFLYER_KEY: 'a-key',
  EXPO_PUBLIC_CLARITY_KEY: 'a-key',
  EXPO_PUBLIC_ADS_ANDROID_APP_ID: 'ca-app-pub-1~1',
  EXPO_PUBLIC_ADS_IOS_APP_ID: 'ca-app-pub-1~2',
}

/** The permissions that the app has a use for. Whatever else turns up here came with a library. */
const wishes = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'INTERNET',
  'MODIFY_AUDIO_SETTINGS',
  'RECORD_AUDIO',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
]

const mainActivity = 'android/app/src/main/java/com/kovarelo/app/MainActivity.kt'

async function faultsOfAndroid(read) {
  const manifest = await read('android/app/src/main/AndroidManifest.xml')
  const activity = await read(mainActivity)
  const gradle = await read('android/app/build.gradle')
  const kept = await read('android/app/proguard-rules.pro')
  const backups = await Promise.all(
    ['backup_rules', 'data_extraction_rules'].map((name) => read(`android/app/src/main/res/xml/${name}.xml`)),
  )
  const inBackups = backups.flatMap((rules) => rules.match(/<include .*/g) ?? [])
  const firebase = JSON.parse(await read('firebase.json'))['react-native']
  const permissions = [...manifest.matchAll(/<uses-permission [^>]*>/g)].map(([tag]) => tag)
  const asked = permissions.filter((tag) => !tag.includes('tools:node="remove"'))
  const names = asked.map((tag) => /android\.permission\.(\w+)/.exec(tag)[1]).sort()
  return missing({
    [`Android is asked for ${names}, not for ${wishes}`]: `${names}` === `${wishes}`,
    'Android 10 and later are asked for the storage': asked.some((tag) =>
      // Libraries ask for it without an end, and would win.
      /WRITE_EXTERNAL_STORAGE" android:maxSdkVersion="28".* tools:node="replace"/.test(tag),
    ),
    'Readers can be followed by an advertising number':
      /permission\.AD_ID" tools:node="remove"/.test(manifest) &&
      firebase.google_analytics_adid_collection_enabled === false,
    'The phone counts screens by itself, beside those that the app tells':
      firebase.google_analytics_automatic_screen_reporting_enabled === false,
    'A phone that speaks Arabic mirrors every page': manifest.includes('android:supportsRtl="false"'),
    'Notifications of campaigns never appear': [
      'FcmMessageListenerService',
      'com.google.firebase.MESSAGING_EVENT',
      'CLEVERTAP_NOTIFICATION_ICON',
      'CLEVERTAP_DEFAULT_CHANNEL_ID',
    ].every((name) => manifest.includes(name)),
    'Android makes the window anew when the letters grow or a keyboard comes':
      /configChanges="[^"]*fontScale\|[^"]*navigation/.test(manifest),
    'Letters keep their size when the display gets another density': !/configChanges="[^"]*density/.test(
      manifest,
    ),
    'Android phones begin sideways': activity.includes('SCREEN_ORIENTATION_USER_PORTRAIT'),
    'The identity server can hand nobody back': manifest.includes('android:scheme="com.kovarelo.app"'),
    'Forms can take no picture': manifest.includes('android.media.action.IMAGE_CAPTURE'),
    'Links of the site open in a browser': /android:autoVerify="true"/.test(manifest),
    'An old link opens again':
      /savedInstanceState != null.*intent\.replaceExtras\(Bundle\.EMPTY\)\.data = null/.test(activity),
    'Campaigns that lead into the open app count as untouched': activity.includes(
      'pushNotificationClickedEvent',
    ),
    'A link that wakes the app is lost': activity.includes('setIntent(intent)'),
    'Releases end as they begin': [
      'androidx.room.RoomDatabase { <init>(); }',
      'io.grpc.ManagedChannelProvider { <init>(); }',
      'com.appsflyer.** { *; }',
    ].every((rule) => kept.includes(rule)),
    'Releases lose what libraries make by name': (await read('android/gradle.properties')).includes(
      'android.r8.strictFullModeForKeepRules=false',
    ),
    'A release without the push service stops at its types': kept.includes('-dontwarn com.onesignal.**'),
    'Releases show no notifications': kept.includes('androidx.work.InputMerger { <init>(); }'),
    'Releases are signed with the key of developers': gradle.includes("signingConfigs.findByName('release')"),
    'Settings stay behind on a new phone':
      manifest.includes('android:allowBackup="true"') &&
      backups.every((rules) => rules.includes('<include ')),
    'More than settings goes into backups': inBackups.every((rule) => rule.includes('path="new-phone.json"')),
  })
}

async function faultsOfIos(read) {
  const podfile = await read('ios/Podfile')
  const project = await read('ios/Kovarelo.xcodeproj/project.pbxproj')
  const delegate = await read('ios/Kovarelo/AppDelegate.swift')
  const info = plist.parse(await read('ios/Kovarelo/Info.plist'))
  const rights = plist.parse(await read('ios/Kovarelo/Kovarelo.entitlements'))
  const privacy = plist.parse(await read('ios/Kovarelo/PrivacyInfo.xcprivacy'))
  const reasons = Object.entries(info).filter(([key]) =>
    /Usage(Description|DescriptionDictionary)$/.test(key),
  )
  const inEnglish = reasons.filter(([, reason]) => !/^"Para /.test(JSON.stringify(reason)))
  const isExplained = (name) => reasons.some(([key]) => key === `NS${name}UsageDescription`)
  return missing({
    'Firebase stops `pod install`': podfile.startsWith('$RNFirebaseDisableSPM = true\n'),
    'Readers can be followed by an advertising number': podfile.includes(
      '\n$RNFirebaseAnalyticsWithoutAdIdSupport = true\n',
    ),
    'Campaigns find no library for their pictures': /forceStaticLinking.*SDWebImage/.test(
      await read('ios/Podfile.properties.json'),
    ),
    'Nobody signs the app': project.includes(env.APPLE_TEAM_ID),
    'Notifications of campaigns lead nowhere': delegate.includes('CleverTap.autoIntegrate()'),
    'Campaigns count as touched when they arrive': /autoIntegrate\(\)\n.*\n *method_setImplementation/.test(
      delegate,
    ),
    'Nobody learns what an advertisement has brought': info.SKAdNetworkItems?.length > 0,
    [`Reasons that are no Spanish ones: ${JSON.stringify(inEnglish)}`]: inEnglish.length === 0,
    'iOS ends the app at a microphone, a picture or a place that has no reason': [
      'Camera',
      'LocationWhenInUse',
      'Microphone',
      'PhotoLibrary',
      'PhotoLibraryAdd',
      'SpeechRecognition',
    ].every(isExplained),
    'Clock and battery keep one colour on every page': info.UIViewControllerBasedStatusBarAppearance === true,
    'iPhones begin sideways':
      info['EXDefaultScreenOrientationMask~iphone'] === 'UIInterfaceOrientationMaskPortrait',
    'The app wants to know the place also while it is closed': !reasons.some(([key]) =>
      /Always|Motion/.test(key),
    ),
    'Apple asks about encryption at each upload': info.ITSAppUsesNonExemptEncryption === false,
    'Apple is told that nothing is collected': privacy.NSPrivacyCollectedDataTypes.length > 0,
    'Passwords that were saved on the site are not offered': rights[
      'com.apple.developer.associated-domains'
    ]?.includes('webcredentials:kovarelo.example'),
    'Signing needs a right that Apple has not granted': !('com.apple.developer.applesignin' in rights),
  })
}

/** What should hold, under the fault that there is where it doesn't. */
const missing = (expectations) =>
  Object.entries(expectations).flatMap(([fault, holds]) => (holds ? [] : [fault]))
