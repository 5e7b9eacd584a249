import type { SocialSignIn } from './SocialAccount'

/** Google's library is for phones; in browsers its pages do. */
export function openGoogleSignIn(_keys: {
  webClientId: string
  iosClientId?: string
}): SocialSignIn | undefined {
  return undefined
}
