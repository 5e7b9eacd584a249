/** An account that a reader has with Google or Apple, with what proves it to our servers. */
export interface SocialAccount {
  readonly id: string
  readonly email: string
  readonly name: string
  /** The server exchanges it for the account's data. */
  readonly code: string
  readonly identityToken: string
}

/** A maker's own sign-in on this device. Gives nothing when the reader changes their mind. */
export interface SocialSignIn {
  signIn(): Promise<SocialAccount | undefined>
  /** The next reader is asked anew which account it should be. */
  signOut(): Promise<void>
}
