const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withEntitlementsPlist,
  withGradleProperties,
  withMainActivity,
  withPlugins,
} = require('expo/config-plugins')

/**
 * What Android and iOS must know of the app beyond the words that Expo's configuration has for it. `npm test` can't see
 * any of this: `scripts/testPhones.mjs` makes the projects and looks for it there.
 */
module.exports = (config, { schemesOfOthers, hasApple, hasCampaigns }) =>
  withPlugins(config, [
    [askForOtherApps, schemesOfOthers],
    keepTheWindow,
    beginUpright,
    readFromTheLeft,
    letOldPhonesDownload,
    [forgetOldLinks, hasCampaigns],
    takeAlongToNewPhones,
    signReleases,
    keepWhatLibrariesMake,
    ...(hasApple ? [] : [withoutApple]),
  ])

const action = (name) => ({ action: [{ $: { 'android:name': name } }] })

/** Android answers "nobody does that" for what is not named here: other apps that links open, and the camera of forms. */
const askForOtherApps = (config, schemes) =>
  withAndroidManifest(config, (manifest) => {
    const [queries] = manifest.modResults.manifest.queries
    queries.intent.push(
      ...schemes.map((scheme) => ({
        ...action('android.intent.action.VIEW'),
        data: [{ $: { 'android:scheme': scheme } }],
      })),
      action('android.media.action.IMAGE_CAPTURE'),
      action('android.media.action.VIDEO_CAPTURE'),
    )
    return manifest
  })

/**
 * React Native takes these changes as they come. Otherwise Android would make the window anew, and the page with it. It must for
 * another density: whatever stood there would keep letters of the former size.
 */
const keepTheWindow = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults)
    const known = activity['android:configChanges'].split('|')
    // The last two come with a keyboard or a mouse that is put on or taken off.
    const changes = [...known, 'fontScale', 'locale', 'layoutDirection', 'navigation', 'touchscreen']
    activity['android:configChanges'] = [...new Set(changes)].join('|')
    return manifest
  })

/**
 * The app holds phones upright once it runs (`SystemUiController`). One that lies on its side would begin so, and turn with the
 * front page. iPhones find the same in `app.config.js`.
 */
const beginUpright = (config) =>
  withMainActivity(config, (activity) => {
    const { modResults: file } = activity
    const start = '    super.onCreate(null)\n'
    if (!file.contents.includes(start)) throw new Error('Android phones would begin sideways')
    file.contents = file.contents.replace(
      start,
      `    if (resources.configuration.smallestScreenWidthDp < 600) {
      requestedOrientation = android.content.pm.ActivityInfo.SCREEN_ORIENTATION_USER_PORTRAIT
    }
${start}`,
    )
    return activity
  })

/** The newspaper is Spanish: a phone that speaks Arabic or Hebrew would mirror every page of it. */
const readFromTheLeft = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    application['android:supportsRtl'] = 'false'
    // Whatever a library says.
    application['tools:replace'] = [application['tools:replace'], 'android:supportsRtl']
      .filter(Boolean)
      .join()
    return manifest
  })

/** Web pages put what the reader downloads into the phone's own folder, for which only Android 7 to 9 want to be asked. */
const letOldPhonesDownload = (config) =>
  withAndroidManifest(config, (manifest) => {
    const wishes = manifest.modResults.manifest['uses-permission']
    const storage = wishes.find(({ $ }) => $['android:name'] === 'android.permission.WRITE_EXTERNAL_STORAGE')
    // Several libraries have it in their own manifests, most of them without an end.
    Object.assign(storage.$, { 'android:maxSdkVersion': '28', 'tools:node': 'replace' })
    return manifest
  })

/**
 * Android keeps the link or the notification that once opened the app, and hands it over again whenever it brings an ended
 * app back. A new one may arrive in that very moment, before any JavaScript runs.
 */
const forgetOldLinks = (config, hasCampaigns) =>
  withMainActivity(config, (activity) => {
    const { modResults: file } = activity
    const start = '    super.onCreate(null)\n  }\n'
    if (!file.contents.includes(start)) throw new Error('Old links would open again on Android')
    file.contents = file.contents
      .replace('import android.os.Build\n', 'import android.content.Intent\n$&')
      .replace(
        start,
        `    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.replaceExtras(Bundle.EMPTY).data = null
${start}
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
${hasCampaigns ? countTouch : ''}    super.onNewIntent(intent)
  }
`,
      )
    return activity
  })

/** By itself CleverTap only counts the notification whose touch has made the window. The app's icon brings nothing along. */
const countTouch = `    intent.extras?.let {
      com.clevertap.android.sdk.CleverTapAPI.getDefaultInstance(this)?.pushNotificationClickedEvent(it)
    }
`

/**
 * The theme, the sections and what has been seen: a new phone begins with them. The app puts them into a file of their own
 * (`src/platform/preferences`), since nothing else may go along: neither tokens nor what readers have asked and kept.
 */
const takeAlongToNewPhones = (config) => {
  const lines = ['<include domain="file" path="new-phone.json" />']
  const within = (name, ...inside) => [`<${name}>`, ...inside.map((line) => `  ${line}`), `</${name}>`]
  const files = {
    backup_rules: within('full-backup-content', ...lines),
    data_extraction_rules: within(
      'data-extraction-rules',
      ...within('cloud-backup', ...lines),
      ...within('device-transfer', ...lines),
    ),
  }
  const written = withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml')
      mkdirSync(folder, { recursive: true })
      for (const [name, rules] of Object.entries(files))
        writeFileSync(join(folder, `${name}.xml`), `${rules.join('\n')}\n`)
      return project
    },
  ])
  return withAndroidManifest(written, (manifest) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    application['android:fullBackupContent'] = '@xml/backup_rules'
    application['android:dataExtractionRules'] = '@xml/data_extraction_rules'
    return manifest
  })
}

/** With the publisher's own key where the build machine has one; the project itself never holds it. */
const signReleases = (config) =>
  withAppBuildGradle(config, (gradle) => {
    const { modResults: file } = gradle
    const own = `    signingConfigs {
        if (System.getenv('ANDROID_KEYSTORE')) release {
            storeFile file(System.getenv('ANDROID_KEYSTORE'))
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD')
        }
`
    const signed = file.contents
      .replace('    signingConfigs {\n', own)
      .replace(
        /(\n {8}release \{[^}]*?signingConfig )signingConfigs\.debug/,
        "$1signingConfigs.findByName('release') ?: signingConfigs.debug",
      )
    if (!signed.includes("findByName('release')")) throw new Error('Releases for Android would not be signed')
    file.contents = signed
    return gradle
  })

/**
 * Releases for Android lose all that no code calls. What libraries make by name they ask to keep, and most of them rely on
 * the constructor being kept with its class, as it always was before version 9 of Android's builder.
 */
const keepWhatLibrariesMake = (config) =>
  withGradleProperties(config, (properties) => {
    const key = 'android.r8.strictFullModeForKeepRules'
    properties.modResults.push({ type: 'property', key, value: 'false' })
    return properties
  })

/** The library is in every build, and asks for the right to sign in with Apple, which nobody has granted yet. */
const withoutApple = (config) =>
  withEntitlementsPlist(config, (file) => {
    delete file.modResults['com.apple.developer.applesignin']
    return file
  })
