import type { Account } from '../../readers/Accounts'
import { type ClubMember, clubMemberWith, isSameDocument } from '../../readers/clubMembers'
import type { Readers } from '../../readers/Readers'
import { randomToken } from '../../readers/secrets'

const shelf = 'club-family'

interface Document {
  documentType: number
  document: string
}

export interface Relative extends Document {
  name: string
  lastName: string
  email: string
  hasAccepted: boolean
  /** Opens the invitation. */
  key: string
}

/** Whom members had invited before anybody tried the app. */
const sampleFamilies: Record<string, readonly Relative[]> = {
  '52000111': [
    relative('Julia', 'Ejemplo', '1000000101', true),
    relative('Tomás', 'Ejemplo Vargas', '1000000102', false),
  ],
}

function relative(name: string, lastName: string, document: string, hasAccepted: boolean): Relative {
  const email = `${name.normalize('NFD').replace(/\W/g, '').toLowerCase()}@example.test`
  return { documentType: 1, document, name, lastName, email, hasAccepted, key: randomToken() }
}

type FamilyNeeds = Pick<Readers, 'accounts' | 'preferences'>

function holderWith(
  field: 'email' | 'document',
  value: string,
  { accounts, preferences }: FamilyNeeds,
  isMeant: (one: Relative) => boolean,
): Account | undefined {
  const changed = preferences.keepersOf(shelf, field, value).map((uid) => accounts.find(uid))
  const untouched = Object.keys(sampleFamilies).map((document) =>
    accounts.findByDocument({ documentType: 1, document }),
  )
  return [...changed, ...untouched].find(
    (holder) => holder && new Family(preferences, holder).list().some(isMeant),
  )
}

/** Whom a member lets share what they get. */
export class Family {
  constructor(
    private readonly preferences: Readers['preferences'],
    private readonly holder: Pick<Account, 'uid' | 'documentType' | 'document'>,
  ) {}

  /** Whoever has invited somebody with this address, who hasn't answered yet. */
  static holderWaitingFor(email: string, readers: FamilyNeeds): Account | undefined {
    return holderWith('email', email, readers, (one) => one.email === email && !one.hasAccepted)
  }

  /** Whoever shares what they get with this person. */
  static holderOf(person: Document, readers: FamilyNeeds): Account | undefined {
    const { document } = person
    return holderWith('document', document, readers, (one) => one.hasAccepted && isSameDocument(one, person))
  }

  list(): readonly Relative[] {
    const kept = this.preferences.get<Relative[]>(this.holder.uid, shelf)
    return kept ?? sampleFamilies[clubMemberWith(this.holder)?.document ?? ''] ?? []
  }

  /** What keeps somebody from being invited, in words for the member; nothing when they are. */
  invite(member: ClubMember, person: Omit<Relative, 'hasAccepted' | 'key'>): string | undefined {
    const family = this.list()
    if (family.some((one) => isSameDocument(one, person))) {
      this.keep(family.map((one) => (isSameDocument(one, person) ? { ...one, ...person } : one)))
      return undefined
    }
    if (member.role !== 'Titular') return 'Solo los titulares pueden inscribir beneficiarios.'
    if (isSameDocument(member, person)) return 'Ese es tu propio documento. Escribe el de tu beneficiario.'
    if (clubMemberWith(person)) return 'Esta persona ya hace parte del club.'
    if (family.length >= (member.tier === 3 ? 4 : 2)) return 'Ya tienes el cupo máximo de beneficiarios.'
    this.keep([...family, { ...person, hasAccepted: false, key: randomToken() }])
    return undefined
  }

  /** Only an invitation can be called back, only an accepted one ended. */
  remove(person: Document, { hasAccepted }: Pick<Relative, 'hasAccepted'>): boolean {
    const left = this.list().filter((one) => !isSameDocument(one, person) || one.hasAccepted !== hasAccepted)
    const isThere = left.length < this.list().length
    if (isThere) this.keep(left)
    return isThere
  }

  invitation(key: string): Relative | undefined {
    return this.list().find((one) => one.key === key)
  }

  accept(key: string): void {
    this.keep(this.list().map((one) => (one.key === key ? { ...one, hasAccepted: true } : one)))
  }

  private keep(family: readonly Relative[]): void {
    this.preferences.set(this.holder.uid, shelf, family)
  }
}
