const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

/** Lets Android make the app's window small. */
module.exports = (config) =>
  withAndroidManifest(config, (manifest) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults)
    activity['android:supportsPictureInPicture'] = 'true'
    return manifest
  })
