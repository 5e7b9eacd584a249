import type { Accounts, OutsideReader } from './Accounts'

/** Somebody to sign in as at once. Hashing their passwords anew at each start would take longer than all the rest. */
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
  accounts.add(
    {
      email: 'bruno@example.test',
      firstName: 'Bruno',
      lastName: 'Muestra',
      phone: '3007654321',
      phoneCode: '57',
      documentType: 1,
      document: '1020304050',
      plan: 'basic',
    },
    '32768.8.3.JEcnqUdZMi0HfeS-GRVd-Q.hLGPRKCpH70_5jhEDnkn-j0As-uC4mq5QY_3XB9YGtw',
  )
  accounts.add(
    {
      email: 'carmen@example.test',
      firstName: 'Carmen',
      lastName: 'Ejemplo',
      phone: '3011112233',
      phoneCode: '57',
      documentType: 1,
      document: '52000111',
      plan: 'premium',
    },
    '32768.8.3.gALP9ZXnLWMcUR4iNcECVA.LYHUH59lpPKcifIHuPPpjDwH6dKdgDferP5EoQ9G0Hk',
  )
  accounts.add(
    {
      email: 'damian.de.las.mercedes.lectorconcienzudo@example.test',
      firstName: 'Damián de las Mercedes',
      lastName: 'Lectorconcienzudo y Pérez de la Muestra',
      phone: '612345678',
      phoneCode: '34',
      documentType: 3,
      document: '700800',
    },
    '32768.8.3.BlNoILtD2n9vEusM0El_0g.8z7cAGpgTem5STracqmDZ0fbCG9CX9JevRYP6VgwWMo',
  )
}

/** Whom the stand-ins for other companies' sign-in know. The last one has an account with a password already. */
export const sampleOutsiders: OutsideReader[] = [
  { entersBy: 'google', outsideId: 'g-1001', email: 'lucia@example.test', name: 'Lucía Prueba' },
  { entersBy: 'google', outsideId: 'g-1002', email: 'ana@example.test', name: 'Ana Prueba' },
  { entersBy: 'apple', outsideId: 'a-2001', email: 'mateo@example.test', name: 'Mateo Muestra' },
  { entersBy: 'apple', outsideId: 'a-2002', email: 'bruno@example.test', name: 'Bruno Muestra' },
]
