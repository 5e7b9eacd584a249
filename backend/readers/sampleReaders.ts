import type { Accounts } from './Accounts'

/** Somebody to sign in as at once. Hashing the password anew at each start would take longer than all the rest. */
export function addSampleReaders(accounts: Accounts): void {
  accounts.add(
    {
      email: 'ana@example.test',
      firstName: 'Ana',
      lastName: 'Prueba',
      phone: '3001234567',
      phoneCode: '57',
    },
    '32768.8.3.70-Q1JRXOzLwFpYMe084JQ.mKFNMYQcBrAZ0DHBiLyAgD9CRw6sPgv0xOk5IKFrRyM',
  )
}
