const { withEntitlementsPlist, withInfoPlist } = require('expo/config-plugins')

const role = 'CPTemplateApplicationSceneSessionRoleApplication'

/** Lets CarPlay open a screen of the app. Apple must have granted it, or nothing can be signed. Android needs no more than the module. */
module.exports = (config) => {
  const allowed = withEntitlementsPlist(config, (file) => {
    file.modResults['com.apple.developer.carplay-audio'] = true
    return file
  })
  return withInfoPlist(allowed, (file) => {
    const { modResults: info } = file
    const scenes = info.UIApplicationSceneManifest
    if (!scenes?.UISceneConfigurations) throw new Error('CarPlay finds no scenes to join')
    // No car has an iPad in it, which would take two scenes for two windows of the app.
    info['UIApplicationSceneManifest~ipad'] ??= scenes
    info.UIApplicationSceneManifest = {
      ...scenes,
      UIApplicationSupportsMultipleScenes: true,
      UISceneConfigurations: {
        ...scenes.UISceneConfigurations,
        [role]: [
          {
            UISceneClassName: 'CPTemplateApplicationScene',
            UISceneConfigurationName: 'Car',
            UISceneDelegateClassName: 'CarSceneDelegate',
          },
        ],
      },
    }
    return file
  })
}
