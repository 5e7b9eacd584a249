import type { UserProfile } from '@/core/storage/UserProfile'
import { isJsonObject, parseJsonLeniently, requiredMap, textOf } from '@/core/text/json'
import { type TypeDocument, typeDocumentOf } from './documents'

/** A member of the club, as this device knows them. */
export interface ClubUser {
  readonly namePartner: string
  readonly lastName?: string
  /** "Titular", or "Beneficiario" of one. */
  readonly partnerType?: string
  /** 1 Esencial, 2 Clásico, 3 Preferente. */
  readonly segmentId: number
}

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
  const { namePartner, partnerType, segmentId } = requiredMap(json)
  // What somebody may have isn't guessed.
  if (!Number.isInteger(segmentId ?? 0)) throw new TypeError('"segmentId" must be a whole number')
  return {
    namePartner: textOf(namePartner),
    partnerType: textOf(partnerType) || undefined,
    segmentId: (segmentId ?? 0) as number,
  }
}

/** The document's number is kept with the reader's secrets, not here. */
export function clubUserToText({ namePartner, partnerType, segmentId }: ClubUser, type: TypeDocument) {
  const typeDocument = { id: type.id, name: type.name, name_short: type.nameShort }
  return JSON.stringify({ namePartner, partnerType, segmentId, typeDocument })
}

/** An earlier version of the app may have written it, with more in it. */
export function readStoredClubUser(text: string | undefined): ClubUser | undefined {
  const json = parseJsonLeniently(text ?? '')
  if (!isJsonObject(json)) return undefined
  const { namePartner, partnerType, segmentId } = json
  if (typeof namePartner !== 'string' || !Number.isInteger(segmentId)) return undefined
  return {
    namePartner,
    partnerType: typeof partnerType === 'string' ? partnerType : undefined,
    segmentId: segmentId as number,
  }
}
