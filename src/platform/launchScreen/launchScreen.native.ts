type ExpoSplashScreen = typeof import('expo-splash-screen')

function splashScreen(): ExpoSplashScreen | undefined {
  try {
    return require('expo-splash-screen')
  } catch {
    return undefined
  }
}

/** The phone's own launch picture, which stays until the first screen is drawn. */
export const launchScreen = {
  hold() {
    void splashScreen()
      ?.preventAutoHideAsync()
      .catch(() => false)
  },
  release() {
    void splashScreen()
      ?.hideAsync()
      .catch(() => undefined)
  },
}
