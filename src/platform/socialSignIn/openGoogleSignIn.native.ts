import { GoogleSignin as google } from '@react-native-google-signin/google-signin'
import { Platform } from 'react-native'
import { openConnectivity } from '../connectivity/openConnectivity'
import type { SocialSignIn } from './SocialAccount'

interface GoogleKeys {
  webClientId: string
  /** On iOS the app has a key of its own, unless Firebase's file tells it. */
  iosClientId?: string
}

/** `CommonStatusCodes.NETWORK_ERROR`, on Android. */
const networkError = '7'

export function openGoogleSignIn({ webClientId, iosClientId }: GoogleKeys): SocialSignIn {
  google.configure({ webClientId, iosClientId, offlineAccess: true, scopes: ['email', 'profile'] })
  return {
    async signIn() {
      const { type, data } = await google.signIn().catch((error) => {
        throw error?.code === networkError ? withoutNetwork(error) : error
      })
      if (type === 'cancelled') {
        // On iPhones, Google's number for that is also the one for a lost connection: `OIDErrorCodeNetworkError`.
        if (Platform.OS === 'ios' && !(await openConnectivity().hasNetwork())) throw withoutNetwork()
        return undefined
      }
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

/** As "fetch" says it. */
const withoutNetwork = (cause?: unknown) => new TypeError('Network request failed', { cause })
