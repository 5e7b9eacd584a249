import type { SocialSignIn } from './SocialAccount'

/** Only iPhones and iPads have it. */
export function openAppleSignIn(): SocialSignIn | undefined {
  return undefined
}
