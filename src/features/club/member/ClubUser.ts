import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import { fieldsOf, numberIn, textIn } from '../data/readers'
import type { TypeDocument } from './documents'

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

/** What the club says of a member. */
export function clubUserFromSegment(json: unknown): ClubUser {
  const fields = fieldsOf(json)
  const segmentId = numberIn(fields, 'segmentId')
  if (!Number.isInteger(segmentId)) throw new TypeError('"segmentId" must be a whole number')
  return {
    namePartner: textIn(fields, 'namePartner'),
    partnerType: textIn(fields, 'partnerType') || undefined,
    segmentId,
  }
}

/** The document's number is kept with the reader's secrets, not here. */
export function clubUserToText(
  { namePartner, lastName, partnerType, segmentId }: ClubUser,
  type: TypeDocument,
) {
  const typeDocument = { id: type.id, name: type.name, name_short: type.nameShort }
  return JSON.stringify({ namePartner, lastName, partnerType, segmentId, typeDocument })
}

export function readStoredClubUser(text: string | undefined): ClubUser | undefined {
  const json = parseJsonLeniently(text ?? '')
  if (!isJsonObject(json)) return undefined
  const { namePartner, lastName, partnerType, segmentId } = json
  if (typeof namePartner !== 'string' || !Number.isInteger(segmentId)) return undefined
  return {
    namePartner,
    lastName: typeof lastName === 'string' ? lastName : undefined,
    partnerType: typeof partnerType === 'string' ? partnerType : undefined,
    segmentId: segmentId as number,
  }
}
