import { addEventListener, clearInitialURL, getInitialURL, getLinkingURL } from 'expo-linking'
import { Platform } from 'react-native'
import type { OpeningLinks } from './OpeningLinks'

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
    const subscription = addEventListener('url', ({ url }) => {
      if (isIos) takeNoted()
      onLink(url)
    })
    return () => subscription.remove()
  },
}
