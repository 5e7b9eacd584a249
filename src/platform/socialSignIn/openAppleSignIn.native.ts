import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication'
import { Platform } from 'react-native'
import type { SocialSignIn } from './SocialAccount'

export function openAppleSignIn(): SocialSignIn | undefined {
  if (Platform.OS !== 'ios') return undefined
  const { FULL_NAME, EMAIL } = AppleAuthenticationScope
  return {
    async signIn() {
      const account = await signInAsync({ requestedScopes: [FULL_NAME, EMAIL] }).catch((error) => {
        if (error?.code === 'ERR_REQUEST_CANCELED') return undefined
        throw error
      })
      if (!account) return undefined
      const { givenName, familyName } = account.fullName ?? {}
      return {
        id: account.user,
        // Apple tells them only once, at the first sign-in; later the token names the reader.
        email: account.email ?? '',
        name: [givenName, familyName].filter(Boolean).join(' '),
        code: account.authorizationCode ?? '',
        identityToken: account.identityToken ?? '',
      }
    },
    signOut: async () => {},
  }
}
