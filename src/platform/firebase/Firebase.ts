export interface FirebaseOptions {
  readonly apiKey: string
  readonly appId: string
  readonly projectId: string
  readonly messagingSenderId: string
  readonly databaseURL: string
  readonly storageBucket: string
}

export interface FirebaseApp {
  readonly name: string
  readonly appId: string
  readonly projectId: string
  readonly bundleId: string
}

/**
 * The project that the crash, performance, analytics and sign-in services belong to. Where a device or a
 * build has no Firebase, `isAvailable` is false and everything else answers nothing.
 */
export interface Firebase {
  readonly isAvailable: boolean
  runningApp(): FirebaseApp | undefined
  initialise(options: FirebaseOptions): Promise<void>
  enableAnalytics(): Promise<void>
  logEvent(name: string, parameters?: Readonly<Record<string, string | number | boolean>>): Promise<void>
  /** Null clears it. */
  setUserProperty(name: string, value: string | null): Promise<void>
  /** Null for a guest. */
  setUserId(pseudonym: string | null): Promise<void>
  /** The id by which the project knows this installation. */
  installationId(): Promise<string | undefined>
  /** Shows this device's events at once in the analytics console; true when the device obeyed. */
  setDebugMode(enabled: boolean): Promise<boolean>
  /** The reader has no part in this: the project's database asks for some user. */
  signInAnonymously(): Promise<{ id: string; isNew: boolean } | undefined>
}
