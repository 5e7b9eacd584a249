import { addEventListener, getInitialURL } from 'expo-linking'
import { Platform } from 'react-native'
import type { OpeningLinks } from './OpeningLinks'

const initial = async () => (await getInitialURL()) || undefined

export const phoneLinks: OpeningLinks = {
  initial,
  // iOS tells for ever of the one that started the app.
  ofNewWindow: async () => (Platform.OS === 'android' ? initial() : undefined),
  listen(onLink) {
    const subscription = addEventListener('url', ({ url }) => onLink(url))
    return () => subscription.remove()
  },
}
