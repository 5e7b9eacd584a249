import { isJsonObject, parseJsonLeniently } from '@/core/text/json'

/** What the analytics want to know of a member of the club. */
export interface ClubMember {
  /** "Titular" or "Beneficiario". */
  readonly partnerType: string
  /** 1 to 3. */
  readonly segmentId: number
}

/** The member as the club keeps them on the device; nothing when nobody is one. */
export function clubMemberFrom(text: string | undefined): ClubMember | undefined {
  const json = parseJsonLeniently(text ?? '')
  if (!isJsonObject(json)) return undefined
  return { partnerType: String(json.partnerType ?? ''), segmentId: Number(json.segmentId) }
}

/** In the first of these that a text contains; in `no_existe` otherwise. */
const firstIn = (text: string, labels: readonly (readonly [RegExp, string])[]) =>
  labels.find(([pattern]) => pattern.test(text))?.[1] ?? 'no_existe'

const withoutSegment = [/sin ?segmento/i, 'sinsegmento'] as const
const memberTypes = [[/benefic/i, 'Beneficiario'], [/titular/i, 'Titular'], withoutSegment] as const
const segments = [
  [/esencial/i, 'esencial'],
  [/cl[aá]sico/i, 'clasico'],
  [/preferente/i, 'preferente'],
  withoutSegment,
] as const

export const clubUserSegment = (text: string) => firstIn(text, memberTypes)
export const clubSegmentName = (text: string) => firstIn(text, segments)

/** Nothing for a type that nobody knows. */
const isBeneficiary = ({ partnerType }: ClubMember): boolean | undefined =>
  partnerType === 'Beneficiario' || (partnerType === 'Titular' ? false : undefined)

const segmentNames: Record<number, string> = { 1: 'esencial', 2: 'clasico', 3: 'preferente' }

/** The two properties by which a reader's club membership is counted. */
export function clubProperties(member: ClubMember | undefined) {
  if (!member) return { tipo_Usuario_Club: 'no_existe', tipo_Segmento_Club: 'no_existe' }
  return {
    tipo_Usuario_Club: isBeneficiary(member) === undefined ? 'sinsegmento' : member.partnerType,
    tipo_Segmento_Club: segmentNames[member.segmentId] ?? 'sinsegmento',
  }
}

/** The same in the words of a reader's profile, which knows no members without a segment. */
export function clubProfile(member: ClubMember | undefined) {
  return {
    Tipo_Segmento: (member && segmentNames[member.segmentId]) ?? 'no_existe',
    Tipo_Usuario_Club: member && isBeneficiary(member) !== undefined ? member.partnerType : 'no_existe',
  }
}
