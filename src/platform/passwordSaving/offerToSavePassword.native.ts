import { requireOptionalNativeModule } from 'expo'

/** Ours, in `modules/password-saving`, and for Android only: iPhones ask by themselves. */
interface PasswordSavingModule {
  offer(): Promise<void>
}

/** Once a password was right, and while its field is still there: the phone takes it from that. */
export function offerToSavePassword() {
  void requireOptionalNativeModule<PasswordSavingModule>('PasswordSaving')?.offer()
}
