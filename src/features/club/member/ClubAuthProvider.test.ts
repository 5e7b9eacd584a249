import { expect, test, vi } from 'vitest'
import { ApiException } from '@/core/network/failures/ApiException'
import type { UserProfile } from '@/core/storage/UserProfile'
import { ClubAuthProvider } from './ClubAuthProvider'
import type { ClubDocument, ClubUser } from './ClubUser'
import { typeDocuments } from './documents'

const [, cc] = typeDocuments
const card = (number: string): ClubDocument => ({ type: cc!, number })
const mine = card('52000111')

/** A device on which Carmen has signed in. */
function device(kept: Record<string, string> = {}) {
  const texts = new Map(Object.entries(kept))
  const secrets = new Map<string, string>()
  const session = {
    isSignedIn: true,
    reader: { uid: 'carmen', firstName: 'Carmen', lastName: 'Ejemplo', document: '', documentTypeId: 0 },
    changeReader: (reader: UserProfile) => Object.assign(session, { reader }),
  }
  const partners = {
    updateMainUser: vi.fn(async () => {}),
    getPartnerSegment: vi.fn(
      async ({ number }: ClubDocument): Promise<ClubUser> => ({
        namePartner: `Socia ${number}`,
        segmentId: 3,
      }),
    ),
  }
  const waiting: (() => unknown)[] = []
  const members = () =>
    new ClubAuthProvider({
      connection: {
        reloadOnReturn: (_, load) => {
          waiting.push(load)
          return () => waiting.splice(0)
        },
      },
      partners,
      session: session as never,
      secrets: {
        get: (key) => secrets.get(key) ?? '',
        setAll: (values) => {
          for (const [key, value] of Object.entries(values)) secrets.set(key, value)
        },
      },
      preferences: {
        getText: (key) => texts.get(key),
        setText: async (key, value) => !!texts.set(key, value),
        getBool: (key) => (texts.has(key) ? texts.get(key) === 'true' : undefined),
        setBool: async (key, value) => !!texts.set(key, String(value)),
        remove: async (key) => void texts.delete(key),
      },
    })
  return { members, partners, texts, waiting, session }
}

const no = (statusCode: number) => Promise.reject(new ApiException('No', { statusCode }))

test('a member is remembered, their number only among the secrets', async () => {
  const { members, texts } = device()
  const club = members()
  expect(club.access).toBe('identify')
  await club.authenticate(mine)
  expect(members().user).toMatchObject({ namePartner: 'Carmen', lastName: 'Ejemplo', segmentId: 3 })
  expect(members().document).toEqual(mine)
  expect([...texts.values()].join()).not.toContain('52000111')
  club.forget()
  expect(club.access).toBe('identify')
})

test('the account says whose document it is; after its no the club is not asked', async () => {
  const { members, partners } = device()
  partners.updateMainUser.mockImplementationOnce(() => no(409))
  const club = members()
  await expect(club.authenticate(card('1020304050'))).rejects.toThrow('No')
  expect(partners.getPartnerSegment).not.toHaveBeenCalled()
  expect(club.access).toBe('identify')
})

test.each([
  ['refuses a known document', mine, 404, 'identify'],
  ['is ill and the document is known', mine, 503, 'member'],
  ['refuses another document', card('1234'), 404, 'member'],
  ['is ill and the document is another one', card('1234'), 503, 'member'],
])('when the club %s', async (_, document, status, access) => {
  const { members, partners } = device()
  const club = members()
  await club.authenticate(mine)
  partners.getPartnerSegment.mockImplementation(() => no(status))
  await club.authenticate(document).catch(() => {})
  expect(club.access).toBe(access)
  // Whatever happened, nobody got anything by a document that the club has not confirmed.
  expect(club.document ?? mine).toEqual(mine)
})

test('a club that does not answer makes nobody a member', async () => {
  const { members, partners } = device()
  partners.getPartnerSegment.mockImplementation(() => no(503))
  const club = members()
  await expect(club.authenticate(mine)).rejects.toThrow('No')
  expect(club.access).toBe('identify')
})

test('two taps ask once; another document waits for its turn', async () => {
  const { members, partners } = device()
  const club = members()
  await Promise.all([club.authenticate(mine), club.authenticate(mine), club.authenticate(card('9999'))])
  expect(partners.getPartnerSegment.mock.calls.map(([{ number }]) => number)).toEqual(['52000111', '9999'])
  expect(club.document?.number).toBe('9999')
  expect(club.isBusy).toBe(false)
})

test('kind and number of a document change together or not at all', async () => {
  const { members, partners, texts } = device()
  const club = members()
  await club.authenticate(mine)
  const [ce] = typeDocuments
  const names = { firstName: 'Carmen', lastName: 'Prueba' }
  partners.getPartnerSegment.mockRejectedValueOnce(new ApiException('No', { statusCode: 404 }))
  await expect(club.correct({ type: ce!, number: '700801' }, names)).rejects.toThrow('No')
  expect(club.document).toEqual(mine)
  expect(partners.updateMainUser).toHaveBeenLastCalledWith(
    mine,
    expect.objectContaining({ lastName: 'Ejemplo' }),
  )
  expect([...texts.values()].join()).not.toContain('Prueba')
  await club.correct({ type: ce!, number: '700801' }, names)
  expect(members().document).toEqual({ type: ce, number: '700801' })
  expect(members().user).toMatchObject({ lastName: 'Prueba', segmentId: 3 })
})

test('a correction that was cut off is taken back once the line is there again, also after a restart', async () => {
  const { members, partners, session, waiting } = device()
  const club = members()
  await club.authenticate(mine)
  const names = { firstName: 'Carmen', lastName: 'Prueba' }
  const cut = () =>
    partners.updateMainUser.mockRejectedValueOnce(new ApiException('', { kind: 'connection' }))
  const accountHas = () => partners.updateMainUser.mock.lastCall as unknown as [ClubDocument, object]
  const former = [mine, { firstName: 'Carmen', lastName: 'Ejemplo' }]
  cut()
  cut()
  await expect(club.correct(card('1000000003'), names)).rejects.toThrow()
  await waiting[0]!()
  expect(accountHas()).toEqual(former)

  cut()
  cut()
  await expect(club.correct(card('1000000003'), names)).rejects.toThrow()
  // The account had heard of it all the same, and tells so when the app starts again.
  session.changeReader({ ...session.reader, ...names, document: '1000000003', documentTypeId: 1 } as never)
  const restarted = members()
  await restarted.followReader()
  expect(accountHas()).toEqual(former)
  expect(restarted.document).toEqual(mine)

  // Who tries again is not disturbed by what waits from before.
  cut()
  cut()
  await expect(club.correct(card('1000000003'), names)).rejects.toThrow()
  await club.correct(card('1000000003'), names)
  expect([waiting, club.document]).toEqual([[], card('1000000003')])
})
