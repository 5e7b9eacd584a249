import { expect, test } from 'vitest'
import { hashUserIdFromEmail } from '@/core/session/hashUserIdFromEmail'
import { ReaderContext, type ReaderContextNeeds } from './ReaderContext'
import { ClarityService } from './services/ClarityService'
import { FirebaseAnalytics } from './services/FirebaseAnalytics'
import { MarfeelService } from './services/MarfeelService'

test('a guest is not counted as the reader who has left', async () => {
  const done = async () => {}
  const known = { firebase: 'an earlier start' as string | null, marfeel: '', clarity: '' }
  const club: Record<string, string | null> = {}
  const marfeel = new MarfeelService({
    channel: {
      initialize: async () => true,
      trackUrl: done,
      trackLandingUrl: done,
      setUserType: done,
      async setSiteUserId({ user_id }) {
        known.marfeel = user_id!
      },
    },
    accountId: '1',
    errors: { reportDomainError: done },
  })
  await marfeel.start()
  const session = { isSignedIn: false, subscriberId: '' } as Record<string, unknown>
  const context = new ReaderContext({
    session: session as unknown as ReaderContextNeeds['session'],
    // Still there for a moment after the sign-out.
    preferences: { getText: () => JSON.stringify({ partnerType: 'Titular', segmentId: 2 }) },
    firebase: new FirebaseAnalytics({
      logEvent: done,
      async setUserProperty(name, value) {
        club[name] = value
      },
      async setUserId(id) {
        known.firebase = id
      },
    }),
    cleverTap: undefined,
    marfeel,
    clarity: new ClarityService({
      start() {},
      // Phones answer a moment later; what is said meanwhile belongs to the visit before.
      async startNewSession() {
        await Promise.resolve()
        known.clarity = ''
      },
      setCurrentScreenName: async () => true,
      async setCustomTag(name, value) {
        if (name === 'userId') known.clarity = value
        return true
      },
    }),
    tags: { forgetPending() {}, sendTags: done } as unknown as ReaderContextNeeds['tags'],
    usage: { loadForUser() {} } as unknown as ReaderContextNeeds['usage'],
  })
  const readAs = async (email?: string) => {
    Object.assign(session, { isSignedIn: Boolean(email), reader: email && { uid: email, email } })
    context.ensureUserContext()
    await new Promise((resolve) => setTimeout(resolve))
    return known
  }
  const everywhere = (id: string) => ({ firebase: id || null, marfeel: id, clarity: id })
  expect(await readAs()).toEqual(everywhere(''))
  for (const email of ['ana@example.test', '', 'luis@example.test', 'ana@example.test', ''])
    expect([await readAs(email), club.tipo_Usuario_Club]).toEqual([
      everywhere(email && hashUserIdFromEmail(email)),
      email ? 'Titular' : 'no_existe',
    ])
})
