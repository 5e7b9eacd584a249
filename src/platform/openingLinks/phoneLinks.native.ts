import { requireNativeModule } from 'expo'
import { addEventListener, clearInitialURL, getInitialURL, getLinkingURL } from 'expo-linking'
import { AppState, Platform } from 'react-native'
import type { OpeningLinks } from './OpeningLinks'

type HearLink = (event: { url: string }) => void

/** The library's own side, which notes each link that iOS hands to the app. */
interface LinkNotes {
  addListener(event: 'onURLReceived', hear: HearLink): { remove(): void }
}

const isIos = Platform.OS === 'ios'

/**
 * On iOS React Native only knows the link that started the code, and tells of it for ever; a car may have started that
 * long before the reader opened a link. The library notes each one, in the moment in which the window is made. React
 * Native answers after that moment.
 */
async function ofWindow() {
  const first = await getInitialURL()
  return (isIos ? takeNoted() : first) || undefined
}

function takeNoted() {
  const link = getLinkingURL()
  clearInitialURL()
  return link
}

export const phoneLinks: OpeningLinks = {
  ofWindow,
  listen(onLink) {
    const hear: HearLink = ({ url }) => {
      if (isIos) takeNoted()
      onLink(url)
    }
    const subscriptions = [addEventListener('url', hear)]
    if (isIos) subscriptions.push(listenForMessages(hear))
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  },
}

/**
 * A button in a message that Firebase lays over the app hands its link to the app itself, and React Native never hears of
 * it. All other links arrive while the app is still on its way to the screen, and React Native tells of them.
 */
const listenForMessages = (hear: HearLink) =>
  requireNativeModule<LinkNotes>('ExpoLinking').addListener('onURLReceived', (event) => {
    if (AppState.currentState === 'active') hear(event)
  })
