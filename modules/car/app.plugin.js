const { readFileSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { withDangerousMod, withEntitlementsPlist, withInfoPlist } = require('expo/config-plugins')

const role = 'CPTemplateApplicationSceneSessionRoleApplication'

/** Lets CarPlay open a screen of the app. Apple must have granted it, or nothing can be signed. Android needs no more than the module. */
module.exports = (config) => {
  const allowed = withEntitlementsPlist(config, (file) => {
    file.modResults['com.apple.developer.carplay-audio'] = true
    return file
  })
  return withInfoPlist(hearLinksInTime(allowed), (file) => {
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

/** React Native asks once with which link it was started. When a car has done that, the link of the window comes later. */
const hearLinksInTime = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const { platformProjectRoot, projectName } = project.modRequest
      const file = join(platformProjectRoot, projectName, 'SceneDelegate.swift')
      const written = readFileSync(file, 'utf8')
      const place = '  // Extension point for config plugins.\n'
      if (!written.includes(place)) throw new Error('After a drive, links would open nothing')
      const heard = written.replace('internal import Expo\n', '$&import React\n').replace(place, openLate)
      writeFileSync(file, heard)
      return project
    },
  ])

const openLate = `  override func scene(
    _ scene: UIScene,
    willConnectTo session: UISceneSession,
    options connectionOptions: UIScene.ConnectionOptions
  ) {
    let app = UIApplication.shared.delegate as? ExpoReactNativeFactoryProvider
    let wasRunning = app?.reactNativeFactory?.rootViewFactory.reactHost != nil
    super.scene(scene, willConnectTo: session, options: connectionOptions)
    guard wasRunning else { return }
    RCTLinkingManager.scene(scene, openURLContexts: connectionOptions.urlContexts)
    for activity in connectionOptions.userActivities {
      RCTLinkingManager.scene(scene, continue: activity)
    }
  }
`
