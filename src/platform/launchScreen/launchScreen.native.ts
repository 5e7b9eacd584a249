import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen'

/** The phone's own launch picture, which stays until the first screen is drawn. */
export const launchScreen = {
  hold() {
    preventAutoHideAsync().catch(() => {})
  },
  release(_translated?: () => Promise<unknown>) {
    hideAsync().catch(() => {})
  },
}
