import { expect, test } from 'vitest'
import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import { KeptSession } from '@/core/session/KeptSession'
import { SecureSessionStorage } from '@/core/storage/SecureSessionStorage'
import { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import { userProfileFromJson } from '@/core/storage/UserProfile'
import type { ClaritySdk } from '@/platform/analytics/ClaritySdk'
import { openCleverTap } from '@/platform/analytics/openCleverTap'
import { DiagnosticsNotebook } from '@/platform/diagnosticsNotebook/DiagnosticsNotebook'
import { MemoryPreferences } from '@/platform/preferences/MemoryPreferences'
import { MemorySecureStore } from '@/platform/secureStore/MemorySecureStore'
import { ReaderContext, type ReaderContextNeeds } from './ReaderContext'
import { buildCleverTapProfile } from './reader/buildCleverTapProfile'
import { ClarityService } from './services/ClarityService'
import { CleverTapService } from './services/CleverTapService'
import { FirebaseAnalytics } from './services/FirebaseAnalytics'
import { MarfeelService } from './services/MarfeelService'

const done = async () => {}

/** The services as far as they know readers, and what they know of this one. */
function servicesFor({
  session,
  preferences,
  cleverTap,
}: Pick<ReaderContextNeeds, 'session' | 'preferences' | 'cleverTap'>) {
  const known = { firebase: 'an earlier start' as string | null, marfeel: '', clarity: '' }
  const types: Record<string, string | null> = {}
  const marfeel = new MarfeelService({
    channel: {
      // A slow phone: what is told meanwhile must not get lost.
      initialize: () => new Promise((resolve) => setTimeout(resolve, 0, true)),
      trackUrl: done,
      trackLandingUrl: done,
      async setUserType({ user_type }) {
        types.marfeel = user_type!
      },
      async setSiteUserId({ user_id }) {
        known.marfeel = user_id!
      },
    },
    accountId: '1',
    errors: { reportDomainError: done },
  })
  marfeel.start()
  // Phones answer a moment later; what is said meanwhile belongs to the visit before, or to none.
  let hasVisit = false
  let tellOfVisit = () => {}
  /** Whoever comes back after half an hour is on another visit. */
  const comeBackLater = () => {
    known.clarity = ''
    tellOfVisit()
  }
  const clarity: ClaritySdk = {
    async start(_, onVisit) {
      tellOfVisit = onVisit
      await Promise.resolve()
      hasVisit = true
    },
    async startNewSession() {
      await Promise.resolve()
      known.clarity = ''
    },
    setCurrentScreenName: async () => hasVisit,
    async setCustomTag(name, value) {
      if (hasVisit && name === 'userId') known.clarity = value
      if (hasVisit && name === 'user_type') types.clarity = value
      return hasVisit
    },
  }
  const context = new ReaderContext({
    session,
    preferences,
    firebase: new FirebaseAnalytics({
      logEvent: done,
      async setUserProperty(name, value) {
        types[name] = value
      },
      async setUserId(id) {
        known.firebase = id
      },
    }),
    cleverTap,
    marfeel,
    clarity: new ClarityService(clarity, 'k'),
    tags: { forgetPending() {}, sendTags: done } as unknown as ReaderContextNeeds['tags'],
    usage: { loadForUser() {} } as unknown as ReaderContextNeeds['usage'],
  })
  const isTold = () => new Promise((resolve) => setTimeout(resolve, 5))
  return { context, known, types, isTold, comeBackLater }
}

test('a guest is not counted as the reader who has left', async () => {
  const session = { isSignedIn: false, subscriberId: '' } as Record<string, unknown>
  const { context, known, types, isTold, comeBackLater } = servicesFor({
    session: session as unknown as ReaderContextNeeds['session'],
    // Still there for a moment after the sign-out.
    preferences: {
      getText: () => JSON.stringify({ namePartner: 'Ana', partnerType: 'Titular', segmentId: 2 }),
    },
    cleverTap: undefined,
  })
  const readAs = async (email?: string) => {
    Object.assign(session, { isSignedIn: Boolean(email), reader: email && { uid: email, email } })
    context.ensureUserContext()
    await isTold()
    expect(types.tipo_Autenticacion).toBe(null)
    if (email) types.tipo_Autenticacion = 'google'
    comeBackLater()
    await isTold()
    return known
  }
  const everywhere = (id: string) => ({ firebase: id || null, marfeel: id, clarity: id })
  expect(await readAs()).toEqual(everywhere(''))
  for (const email of ['ana@example.test', '', 'luis@example.test', 'ana@example.test', ''])
    expect([await readAs(email), types.tipo_Usuario_Club]).toEqual([
      everywhere(email && hashUserIdFromEmail(email)),
      email ? 'Titular' : 'no_existe',
    ])
})

test('what a page of the site takes a subscriber for holds until the next screen', async () => {
  const session = {
    isSignedIn: true,
    subscriberId: '',
    reader: userProfileFromJson({ uid: '7' }),
    plan: { label: 'Premium', tier: 'premium' as const },
  }
  const { context, types, isTold } = servicesFor({
    session,
    preferences: { getText: () => undefined },
    cleverTap: undefined,
  })
  const typesAfter = async (happens: () => void) => {
    happens()
    await isTold()
    return [types.marfeel, types.clarity]
  }
  expect(await typesAfter(() => context.ensureUserContext())).toEqual(['3', 'suscriptor'])
  expect(await typesAfter(() => context.contradict('registrado'))).toEqual(['3', 'suscriptor'])
  expect(await typesAfter(() => context.contradict('Anonimo'))).toEqual(['0', 'anonimo'])
  types.tipo_Usuario = 'said by the page'
  expect(await typesAfter(() => context.ensureUserContext())).toEqual(['3', 'suscriptor'])
  expect(types.tipo_Usuario).not.toBe('said by the page')
})

test('campaigns learn what has changed of a reader by the next screen, and nothing twice', async () => {
  const secrets = new SecureSessionStorage(new MemorySecureStore())
  const preferences = new SharedPreferencesService(async () => new MemoryPreferences(), secrets)
  await preferences.ensureInitialized()
  const session = new KeptSession(secrets, preferences)
  const told: Record<string, unknown>[] = []
  const tell = (profile: Readonly<Record<string, unknown>>) => void told.push(profile)
  const sdk = openCleverTap(new DiagnosticsNotebook())!
  const cleverTap = new CleverTapService({
    sdk: { ...sdk, setProfile: tell, onUserLogin: tell },
    isEnabled: () => true,
    preferences,
    profile: () => buildCleverTapProfile({ session, preferences }),
    topics: () => [],
  })
  const { context } = servicesFor({ session, preferences, cleverTap })
  const email = 'luz.mora@correo.test'
  const reader = userProfileFromJson({ uid: '7', email, firstname: 'luz.mora', lastname: 'correo' })
  const token = 'x'
  for (const [change, expected] of [
    [() => {}, { Tipo_Usuario: 'Anonimo' }],
    [
      () =>
        session.keep({
          accessToken: token,
          refreshToken: token,
          areaToken: token,
          areaRefreshToken: token,
          subscriptionToken: '',
          subscriberId: '',
          reader,
          plan: undefined,
          isFromIdentityServer: false,
        }),
      { Tipo_Usuario: 'Registrado', Email: email, Nombre: 'luz.mora' },
    ],
    [() => session.changeReader({ ...reader, firstName: 'Luz', lastName: 'Mora' }), { Name: 'Luz Mora' }],
    [() => preferences.setText('user_gender', 'Femenino'), { Genero: 'Femenino' }],
    [
      () => preferences.setText('user_registration_date', '2026-04-07T12:00'),
      { Fecha_Registro: '2026-04-07' },
    ],
    [
      () => preferences.setText('userCB', '{"namePartner":"Ana","partnerType":"Titular","segmentId":2}'),
      { Tipo_Segmento: 'clasico' },
    ],
    [() => {}, undefined],
  ] as const) {
    await change()
    context.ensureUserContext()
    expect(told.splice(0)).toEqual(expected ? [expect.objectContaining(expected)] : [])
  }
})
