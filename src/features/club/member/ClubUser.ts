import type { ClubUser } from '@/core/storage/ClubUser'
import type { UserProfile } from '@/core/storage/UserProfile'
import { requiredMap, textOf } from '@/core/text/json'
import { numberOf } from '../data/numbers'
import { type TypeDocument, typeDocumentOf } from './documents'

export interface ClubDocument {
  readonly type: TypeDocument
  readonly number: string
}

export const isSameDocument = (one: ClubDocument | undefined, other: ClubDocument | undefined) =>
  one?.type.id === other?.type.id && one?.number === other?.number

/** Nothing for an account that has none. */
export function documentIn(reader: Pick<UserProfile, 'document' | 'documentTypeId'> | undefined) {
  const type = typeDocumentOf(reader?.documentTypeId)
  const number = reader?.document.trim()
  return type && number ? { type, number } : undefined
}

/** What the club says of a member. */
export function clubUserFromSegment(json: unknown): ClubUser {
  const { namePartner, partnerType, ...member } = requiredMap(json)
  const segmentId = numberOf(member.segmentId)
  // What somebody may have isn't guessed.
  if (!Number.isInteger(segmentId)) throw new TypeError('"segmentId" must be a whole number')
  return { namePartner: textOf(namePartner), partnerType: textOf(partnerType) || undefined, segmentId }
}

/** The document's number is kept with the reader's secrets, not here. */
export function clubUserToText({ namePartner, partnerType, segmentId }: ClubUser, type: TypeDocument) {
  const typeDocument = { id: type.id, name: type.name, name_short: type.nameShort }
  return JSON.stringify({ namePartner, partnerType, segmentId, typeDocument })
}
