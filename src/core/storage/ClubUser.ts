import { isJsonObject, parseJsonLeniently } from '@/core/text/json'

/** A member of the club, as this device knows them. */
export interface ClubUser {
  readonly namePartner: string
  readonly lastName?: string
  /** "Titular", or "Beneficiario" of one. */
  readonly partnerType?: string
  /** 1 Esencial, 2 Clásico, 3 Preferente. */
  readonly segmentId: number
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
