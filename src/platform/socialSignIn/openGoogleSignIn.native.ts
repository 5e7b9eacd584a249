import { GoogleSignin as google } from '@react-native-google-signin/google-signin'
import type { SocialSignIn } from './SocialAccount'

interface GoogleKeys {
  webClientId: string
  /** On iOS the app has a key of its own, unless Firebase's file tells it. */
  iosClientId?: string
}

export function openGoogleSignIn({ webClientId, iosClientId }: GoogleKeys): SocialSignIn {
  google.configure({ webClientId, iosClientId, offlineAccess: true, scopes: ['email', 'profile'] })
  return {
    async signIn() {
      const { type, data } = await google.signIn().catch((error) => {
        // As "fetch" says it. `ErrorDto.kt` and `rejectWithSigninError` have words of their own.
        throw /NETWORK_ERROR|NSURLErrorDomain/.test(error?.message)
          ? new TypeError('Network request failed', { cause: error })
          : error
      })
      if (type === 'cancelled') return undefined
      const { user, idToken, serverAuthCode } = data
      if (!serverAuthCode) throw new Error('Google gave no code for the server')
      return {
        id: user.id,
        email: user.email,
        name: user.name ?? '',
        code: serverAuthCode,
        identityToken: idToken ?? '',
      }
    },
    signOut: async () => void (await google.signOut()),
  }
}
