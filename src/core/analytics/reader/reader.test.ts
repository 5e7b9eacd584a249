import { expect, test } from 'vitest'
import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import { readStoredClubUser } from '@/core/storage/ClubUser'
import { buildCleverTapProfile } from './buildCleverTapProfile'
import { clubProfile, clubProperties, clubSegmentName, clubUserSegment } from './clubTypes'
import { normalisePhone } from './normalisePhone'
import { ageInYears } from './profileDates'
import {
  analyticsUserType,
  clarityUserTypeLabel,
  marfeelTypeOfPlan,
  marfeelUserTypeCode,
} from './readerTypes'

test.each([
  [' Sin Suscripción ', 'registrado'],
  ['Suscriptor Digital Pro', 'suscriptor-digital-pro'],
  ['Suscriptor Pro', 'suscriptor-digital'],
  ['Impreso', 'suscriptor-impreso'],
  ['Beneficiario', 'suscriptor-digital'],
  ['premium', 'Anonimo'],
  [undefined, 'Anonimo'],
])('who has the plan "%s" is counted as %s', (plan, type) => {
  expect(analyticsUserType(plan)).toBe(type)
  expect(analyticsUserType(type)).toBe(type)
})

test.each([
  ['03', '3'],
  ['Suscriptor-Digital', '3'],
  ['suscriptor_impreso_pro', '3'],
  ['suscriptor_impreso', '0'],
  [' registrado', '2'],
  ['Básico', '2'],
  ['sinsegmento', '0'],
  [undefined, '0'],
])('Marfeel knows "%s" as %s', (type, code) => expect(marfeelUserTypeCode(type)).toBe(code))

test.each([
  ['Premium', 'premium', '3', 'suscriptor'],
  ['Suscriptor Digital Plus', 'premium', '3', 'suscriptor'],
  ['Plan Anual', 'premium', '3', 'suscriptor'],
  ['', 'premium', '3', 'suscriptor'],
  ['', 'basic', '2', 'registrado'],
  ['Sin Suscripción', 'free', '2', 'registrado'],
] as const)(
  'a reader with the plan "%s" for %s is %s there, and "%s" for Clarity',
  (label, tier, code, word) => {
    expect(marfeelTypeOfPlan({ label, tier })).toBe(code)
    expect(clarityUserTypeLabel(code)).toBe(word)
  },
)

test('a member of the club is counted by type and segment', () => {
  const member = readStoredClubUser('{"namePartner":"Ana","partnerType":"Titular","segmentId":2}')
  expect(clubProperties(member)).toEqual({ tipo_Usuario_Club: 'Titular', tipo_Segmento_Club: 'clasico' })
  expect(clubProfile(member)).toEqual({ Tipo_Usuario_Club: 'Titular', Tipo_Segmento: 'clasico' })
  const stranger = readStoredClubUser('{"namePartner":"Ana","partnerType":null,"segmentId":9}')
  expect(clubProperties(stranger)).toEqual({
    tipo_Usuario_Club: 'sinsegmento',
    tipo_Segmento_Club: 'sinsegmento',
  })
  expect(clubProfile(stranger)).toEqual({ Tipo_Usuario_Club: 'no_existe', Tipo_Segmento: 'no_existe' })
  expect(Object.values(clubProperties(readStoredClubUser('{')))).toEqual(['no_existe', 'no_existe'])
  expect([clubUserSegment('BENEFICIARIA'), clubSegmentName('Clásico')]).toEqual(['Beneficiario', 'clasico'])
})

test.each([
  ['57', '300 123 45 67', '+573001234567'],
  ['', '3001234567', '+573001234567'],
  ['', '1234567', undefined],
  ['', '+0123456789', undefined],
  ['+34', '612345678', '+34612345678'],
  ['57', '', undefined],
])('the number of %s %s is %s', (code, phone, number) => expect(normalisePhone(code, phone)).toBe(number))

test.each([
  ['1990-04-07T12:00', '2026-04-07T08:00', 36],
  ['1990-04-07T12:00', '2026-04-06T08:00', 35],
  ['2026-04-08T12:00', '2026-04-07T08:00', undefined],
])('who was born on %s is on %s %s years old', (birth, today, age) =>
  expect(ageInYears(new Date(birth), new Date(today))).toBe(age),
)

test('a pseudonym is the same everywhere', () => {
  expect(hashUserIdFromEmail('ana@example.test')).toMatch(/^[0-9a-f]{64}$/)
  expect(hashUserIdFromEmail('abc')).toBe('0e4c158d100163c7630046d8b88033cd026d29228f784a1478a5070cae08263c')
})

const noPreferences = { getText: () => undefined, getBool: () => undefined, getNumber: () => undefined }

test('campaigns know nothing personal of a guest', () => {
  const session = { reader: undefined, plan: undefined, subscriberId: '' }
  const profile = buildCleverTapProfile({ session, preferences: noPreferences })
  expect(Object.entries(profile).filter(([, value]) => value)).toEqual([
    ['Tipo_Usuario', 'Anonimo'],
    ['Tipo_Segmento', 'no_existe'],
    ['Tipo_Usuario_Club', 'no_existe'],
  ])
})
