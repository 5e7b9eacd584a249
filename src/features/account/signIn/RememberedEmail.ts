import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'

const key = 'remembered_email'

/**
 * The address that a reader asked this device to remember: it is there when their session has ended and they sign in
 * again. Signing out forgets it.
 */
export class RememberedEmail {
  constructor(
    private readonly preferences: Pick<SharedPreferencesService, 'getText' | 'setText' | 'remove'>,
  ) {}

  get value(): string {
    return this.preferences.getText(key) ?? ''
  }

  /** An empty text forgets it. */
  keep(email: string) {
    void (email ? this.preferences.setText(key, email) : this.preferences.remove(key))
  }
}
