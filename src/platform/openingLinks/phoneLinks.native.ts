import { addEventListener, getInitialURL } from 'expo-linking'
import type { OpeningLinks } from './OpeningLinks'

export const phoneLinks: OpeningLinks = {
  initial: async () => (await getInitialURL()) || undefined,
  listen(onLink) {
    const subscription = addEventListener('url', ({ url }) => onLink(url))
    return () => subscription.remove()
  },
}
