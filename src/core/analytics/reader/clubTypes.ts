import type { ClubUser } from '@/core/storage/ClubUser'

/** What the analytics want to know of a member of the club. */
type ClubMember = Pick<ClubUser, 'partnerType' | 'segmentId'>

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
const knownType = (member: ClubMember | undefined) =>
  ['Beneficiario', 'Titular'].find((type) => type === member?.partnerType)

const segmentNames: Record<number, string> = { 1: 'esencial', 2: 'clasico', 3: 'preferente' }

/** The two properties by which a reader's club membership is counted. */
export function clubProperties(member: ClubMember | undefined) {
  if (!member) return { tipo_Usuario_Club: 'no_existe', tipo_Segmento_Club: 'no_existe' }
  return {
    tipo_Usuario_Club: knownType(member) ?? 'sinsegmento',
    tipo_Segmento_Club: segmentNames[member.segmentId] ?? 'sinsegmento',
  }
}

/** The same in the words of a reader's profile, which knows no members without a segment. */
export function clubProfile(member: ClubMember | undefined) {
  return {
    Tipo_Segmento: (member && segmentNames[member.segmentId]) ?? 'no_existe',
    Tipo_Usuario_Club: knownType(member) ?? 'no_existe',
  }
}
