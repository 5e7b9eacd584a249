import type { Account } from '../../readers/Accounts'
import { type ClubMember, clubMemberWith, isSameDocument } from '../../readers/clubMembers'
import type { Readers } from '../../readers/Readers'
import { Refusal } from '../../server/Refusal'
import { Family } from './Family'

const shelf = 'club-request'
const daysToWait = 7

/** Somebody who has asked to be a member. */
interface Request {
  documentType: number
  document: string
  name: string
  askedAt: string
}

/**
 * Who belongs to the club: those whom it knows, whom these share it with, and readers who joined through the app once their
 * time has come.
 */
export class Membership {
  constructor(
    private readonly readers: Pick<Readers, 'accounts' | 'preferences'>,
    private readonly clock: () => Date,
  ) {}

  join({ uid }: Account, request: Omit<Request, 'askedAt'>): void {
    const earlier = this.readers.preferences.get<Request>(uid, shelf)
    // Asking again makes nobody wait longer.
    if (earlier && isSameDocument(earlier, request)) return
    this.readers.preferences.set(uid, shelf, { ...request, askedAt: this.clock().toISOString() })
  }

  /** 0 for whoever is no member. */
  tierOf(reader: Account): number {
    try {
      return this.memberFor(reader, reader.documentType, reader.document).tier
    } catch (error) {
      if (error instanceof Refusal) return 0
      throw error
    }
  }

  /** The reader as a member. Nobody learns anything of other people's documents. */
  memberFor(reader: Account, documentType: number, document: string): ClubMember {
    const asked = { documentType, document }
    if (!isSameDocument(reader, asked))
      throw new Refusal(403, 'Este documento no es el de tu cuenta. Revisa tus datos e inténtalo de nuevo.')
    const member = clubMemberWith(asked)
    if (member) return member
    const holder = Family.holderOf(asked, this.readers)
    // Who has joined through the app is of the first kind.
    const tier = holder && (clubMemberWith(holder)?.tier ?? 1)
    if (tier) return { ...asked, name: reader.firstName, role: 'Beneficiario', tier, visits: 0 }
    const request = this.readers.preferences.get<Request>(reader.uid, shelf)
    if (!request || !isSameDocument(request, asked))
      throw new Refusal(404, 'Este documento todavía no es de un socio del Club Brisala.')
    if (this.clock() < workingDaysAfter(new Date(request.askedAt), daysToWait))
      throw new Refusal(404, 'Ya recibimos tu solicitud: tus beneficios se activan en máximo 7 días hábiles.')
    return { ...asked, name: request.name, role: 'Titular', tier: 1, visits: 0 }
  }
}

export function workingDaysAfter(start: Date, days: number): Date {
  const day = new Date(start)
  for (let left = days; left > 0; ) {
    day.setDate(day.getDate() + 1)
    if (day.getDay() !== 0 && day.getDay() !== 6) left--
  }
  return day
}
