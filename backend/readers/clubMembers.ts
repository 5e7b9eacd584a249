import type { Account } from './Accounts'

export interface ClubMember {
  documentType: number
  document: string
  /** As the club has it; the app calls its readers by the names of their accounts. */
  name: string
  role: 'Titular' | 'Beneficiario'
  /** 1 Esencial, 2 Clásico, 3 Preferente. */
  tier: 1 | 2 | 3
  /** How often they go out with the club, by the month. */
  visits: number
}

/** Who is in the club already. Some of them have no account with the newspaper, until somebody tries their card. */
const sampleMembers: readonly ClubMember[] = [
  { documentType: 1, document: '1020304050', name: 'Bruno', role: 'Titular', tier: 2, visits: 2 },
  { documentType: 1, document: '52000111', name: 'Carmen', role: 'Titular', tier: 3, visits: 5 },
  { documentType: 3, document: '700800', name: 'Damián', role: 'Titular', tier: 1, visits: 0 },
  { documentType: 1, document: '1000000001', name: 'Ana', role: 'Titular', tier: 3, visits: 3 },
  { documentType: 1, document: '1000000003', name: 'Elisa', role: 'Titular', tier: 1, visits: 1 },
  { documentType: 1, document: '1000000004', name: 'Fabio', role: 'Beneficiario', tier: 2, visits: 1 },
]

/** The numbers of a foreigner's card, old and new. */
const sameType = (type: number) => (type === 2 ? 3 : type)

export function isSameDocument(
  one: Pick<Account, 'documentType' | 'document'>,
  other: Pick<Account, 'documentType' | 'document'>,
): boolean {
  return (
    one.document !== '' &&
    one.document === other.document &&
    sameType(one.documentType) === sameType(other.documentType)
  )
}

export const clubMemberWith = (document: Pick<Account, 'documentType' | 'document'>) =>
  sampleMembers.find((member) => isSameDocument(member, document))
