import { expect, test, vi } from 'vitest'
import { ApiException } from '@/core/network/failures/ApiException'
import type { ClubUser } from '@/core/storage/ClubUser'
import type { Identity } from '../data/ClubPartnerRepository'
import { NothingTold } from '../data/knownData'
import { ClubAuthProvider } from './ClubAuthProvider'
import type { ClubDocument } from './ClubUser'
import { typeDocuments } from './documents'

const [ce, cc] = typeDocuments
const card = (number: string): ClubDocument => ({ type: cc!, number })
const mine = card('52000111')
const none = { document: '', documentTypeId: 0 }

/** A device on which Carmen has signed in, and her account, which other devices can change as well. */
function device(inAccount: Partial<Identity> = {}) {
  const texts = new Map<string, string>()
  const secrets = new Map<string, string>()
  const account: Identity = { firstName: 'Carmen', lastName: 'Ejemplo', ...none, ...inAccount }
  const session = {
    isSignedIn: true,
    reader: { uid: 'carmen', ...account },
    changeReader: (reader: object) => Object.assign(session, { reader }),
  }
  const partners = {
    join: vi.fn(async () => {}),
    updateMainUser: vi.fn(async (identity: Identity) => void Object.assign(account, identity)),
    getPartnerSegment: vi.fn(
      async (_: ClubDocument): Promise<ClubUser> => ({
        namePartner: 'Socia',
        segmentId: 3,
      }),
    ),
  }
  const waiting = new Set<() => unknown>()
  const members = () =>
    new ClubAuthProvider({
      connection: {
        reloadOnReturn: (_, load) => {
          waiting.add(load)
          return () => waiting.delete(load)
        },
      },
      partners,
      session: session as never,
      renewAccount: async () => session.changeReader({ uid: 'carmen', ...account }),
      secrets: {
        get: (key) => secrets.get(key) ?? '',
        set: (key, value) => void secrets.set(key, value),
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
  /** The line is there again. */
  const reconnect = () => Promise.all([...waiting].map((load) => load()))
  return { members, partners, texts, reconnect, session, account }
}

const no = (statusCode: number) => Promise.reject(new ApiException('No', { statusCode }))

test('a member is remembered, their number only among the secrets', async () => {
  const { members, texts, account } = device()
  const club = members()
  expect(club.access).toBe('identify')
  await club.authenticate(mine)
  expect(members().user).toMatchObject({ namePartner: 'Carmen', lastName: 'Ejemplo', segmentId: 3 })
  expect(members().document).toEqual(mine)
  expect(account.document).toBe('52000111')
  expect([...texts.values()].join()).not.toContain('52000111')
  club.forget()
  expect(club.access).toBe('identify')
})

test('what an earlier version of the app, or nobody, could have written about a member', async () => {
  const { members, partners, texts } = device()
  await members().authenticate(mine)
  expect(texts.get('isLoggedInCB')).toBe('true')
  texts.set('isLoggedInCB', 'false')
  expect(members().access).toBe('activate')

  partners.getPartnerSegment.mockImplementation(() => no(503))
  texts.set('userCB', '{"namePartner":"Carmen","segmentId":2,"document":"52000111"}')
  const club = members()
  await club.followReader()
  expect([club.access, club.user?.segmentId]).toEqual(['member', 2])
  expect([...texts.values()].join()).not.toContain('52000111')

  for (const damaged of ['{"segmentId":2}', '{"namePartner":"Carmen","segmentId":"2"}', '[2]', '{']) {
    texts.set('userCB', damaged)
    expect(members().access).toBe('identify')
  }
})

test('the account says whose document it is; after its no the club is not asked', async () => {
  const { members, partners } = device()
  partners.updateMainUser.mockImplementationOnce(() => no(409))
  const club = members()
  await expect(club.authenticate(card('1020304050'))).rejects.toThrow('No')
  expect(partners.getPartnerSegment).not.toHaveBeenCalled()
  expect(club.access).toBe('identify')
})

test('a document that the club refuses leaves the account as it was; who has just joined keeps theirs', async () => {
  const { members, partners, account, session } = device()
  partners.getPartnerSegment.mockImplementation(() => no(404))
  const club = members()
  await expect(club.authenticate(card('1234'))).rejects.toThrow('No')
  expect([account, session.reader]).toEqual([expect.objectContaining(none), expect.objectContaining(none)])

  await club.join(card('5678'), account)
  await expect(club.authenticate(card('5678'))).rejects.toThrow('No')
  expect([account.document, session.reader.document, club.access]).toEqual(['5678', '5678', 'identify'])
  // Their time has come.
  partners.getPartnerSegment.mockResolvedValue({ namePartner: '', segmentId: 1 })
  const later = members()
  await later.followReader()
  expect([later.access, later.hasJoined]).toEqual(['member', false])
})

test('a club that is ill lets everybody in as a first member, until it answers', async () => {
  const { members, partners, account, reconnect } = device()
  partners.getPartnerSegment.mockImplementation(() => no(503))
  const club = members()
  await club.authenticate(mine)
  expect(club.user).toMatchObject({ namePartner: 'Carmen', segmentId: 1 })
  partners.getPartnerSegment.mockResolvedValue({ namePartner: '', segmentId: 3 })
  await reconnect()
  expect(club.user?.segmentId).toBe(3)
  // Who is known stays what they are.
  partners.getPartnerSegment.mockImplementation(() => no(503))
  const restarted = members()
  await restarted.followReader()
  expect(restarted.user?.segmentId).toBe(3)

  const stranger = device()
  stranger.partners.getPartnerSegment.mockImplementation(() => no(503))
  const other = stranger.members()
  await other.authenticate(card('1234'))
  stranger.partners.getPartnerSegment.mockImplementation(() => no(404))
  const next = stranger.members()
  await next.followReader()
  expect([next.access, stranger.account.document]).toEqual(['identify', ''])
  // A no of the club holds while it is ill.
  stranger.partners.getPartnerSegment.mockImplementation(() => no(503))
  await expect(next.authenticate(card('1234'))).rejects.toThrow('No')
  expect([next.access, account.document]).toEqual(['identify', '52000111'])
})

test.each([401, 408, 429])('%i ends no membership', async (status) => {
  const { members, partners } = device()
  await members().authenticate(mine)
  partners.getPartnerSegment.mockImplementation(() => no(status))
  const club = members()
  await club.followReader()
  expect(club.access).toBe('member')
})

test('an answer without data is a no to whom the club has never named, and to nobody else', async () => {
  const { members, partners, account } = device()
  const club = members()
  const made = card('1234')
  const nothing = () => Promise.reject(new NothingTold('No', { statusCode: 404 }))
  partners.getPartnerSegment.mockImplementation(nothing)
  await expect(club.authenticate(made)).rejects.toThrow('No')
  expect([club.access, account.document]).toEqual(['identify', ''])
  // Let in while the club was ill.
  partners.getPartnerSegment.mockImplementationOnce(() => no(503))
  await club.authenticate(card('5678'))
  await club.followReader()
  expect([club.access, account.document]).toEqual(['identify', ''])

  partners.getPartnerSegment.mockResolvedValueOnce({ namePartner: 'Socia', segmentId: 3 })
  await club.authenticate(mine)
  await club.followReader()
  expect([club.access, club.user?.segmentId, members().access]).toEqual(['member', 3, 'member'])
  // It is asked again at the next look.
  partners.getPartnerSegment.mockResolvedValue({ namePartner: 'Socia', segmentId: 2 })
  await club.renew()
  expect(club.user?.segmentId).toBe(2)
})

test('what was corrected on another device holds here too, at the next start at the latest', async () => {
  const { members, partners, account } = device()
  await members().authenticate(mine)
  Object.assign(account, { firstName: 'María', document: '700801', documentTypeId: 2 })
  partners.getPartnerSegment.mockImplementation(async ({ number }) =>
    number === '700801' ? { namePartner: '', segmentId: 2 } : no(403),
  )
  const club = members()
  await club.followReader()
  expect(club.document).toEqual({ type: ce, number: '700801' })
  expect(club.user).toMatchObject({ namePartner: 'María', segmentId: 2 })
})

test('a correction that the device hears of while it asks about the former document counts at once', async () => {
  const { members, partners, session } = device()
  await members().authenticate(mine)
  const club = members()
  let afterwards: Promise<void> | undefined
  partners.getPartnerSegment.mockImplementationOnce(async () => {
    session.changeReader({ ...session.reader, document: '700801' })
    afterwards = club.followReader()
    return { namePartner: '', segmentId: 2 }
  })
  await club.followReader()
  await afterwards
  expect([club.access, club.document?.number]).toEqual(['member', '700801'])
})

test('what the club says of somebody who has left is kept for nobody, nor is the next one taken for them', async () => {
  const { members, partners, session } = device()
  const club = members()
  partners.getPartnerSegment.mockImplementationOnce(async () => {
    session.changeReader({ uid: 'bruno', firstName: 'Bruno', lastName: 'Muestra', ...none })
    club.forget()
    return no(404)
  })
  const wishes = [club.authenticate(mine), club.authenticate(card('9999'))]
  for (const wish of await Promise.allSettled(wishes)) expect(wish.status).toBe('rejected')
  expect([club.document, session.reader.document]).toEqual([undefined, ''])
  partners.getPartnerSegment.mockImplementation(() => no(503))
  await club.authenticate(mine)
  // A no that was another reader's would have held.
  expect(club.access).toBe('member')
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
  const { members, partners, texts, account } = device()
  const club = members()
  await club.authenticate(mine)
  const names = { firstName: 'Carmen', lastName: 'Prueba' }
  for (const status of [404, 503]) {
    partners.getPartnerSegment.mockImplementationOnce(() => no(status))
    await expect(club.correct({ type: ce!, number: '700801' }, names)).rejects.toThrow('No')
    expect(club.document).toEqual(mine)
    expect(account).toMatchObject({ lastName: 'Ejemplo', document: '52000111' })
  }
  await club.correct({ type: ce!, number: '700801' }, names)
  expect(members().document).toEqual({ type: ce, number: '700801' })
  expect(members().user).toMatchObject({ lastName: 'Prueba', segmentId: 3 })
  expect([...texts.values()].join()).not.toMatch(/Prueba|700801/)
})

test('a correction that was cut off is taken back once the line is there again, also after a restart', async () => {
  const { members, partners, session, account, reconnect } = device()
  const club = members()
  await club.authenticate(mine)
  const names = { firstName: 'Carmen', lastName: 'Prueba' }
  /** The account hears of it, and nobody hears from the account. */
  const cut = () =>
    partners.updateMainUser.mockImplementationOnce(async (identity) => {
      Object.assign(account, identity)
      throw new ApiException('', { kind: 'connection' })
    })
  const cutOff = async () => {
    cut()
    partners.updateMainUser.mockRejectedValueOnce(new ApiException('', { kind: 'connection' }))
    cut()
    await expect(club.correct(card('1000000003'), names)).rejects.toThrow()
    partners.updateMainUser.mockReset()
    partners.updateMainUser.mockImplementation(async (identity) => void Object.assign(account, identity))
  }
  const former = { firstName: 'Carmen', lastName: 'Ejemplo', document: '52000111', documentTypeId: 1 }
  await cutOff()
  expect(account.lastName).toBe('Prueba')
  await reconnect()
  expect(account).toEqual(former)

  await cutOff()
  // The account tells of it when the app starts again.
  session.changeReader({ ...session.reader, ...account })
  const restarted = members()
  await restarted.followReader()
  expect(account).toEqual(former)
  expect(restarted.document).toEqual(mine)

  // Who tries again is not disturbed by what waits from before.
  await cutOff()
  await club.correct(card('1000000003'), names)
  await reconnect()
  expect([club.document, account.lastName]).toEqual([card('1000000003'), 'Prueba'])
})

test('with a document that the club has yet to confirm, a further one that fails is taken back to the end', async () => {
  const { members, partners, account } = device({ document: mine.number, documentTypeId: 1 })
  const club = members()
  partners.getPartnerSegment.mockImplementationOnce(() => no(503))
  await club.authenticate(card('700801'))
  // The account hears of what is taken back, and nobody hears from the account.
  partners.updateMainUser
    .mockImplementationOnce(() => no(409))
    .mockImplementationOnce(async (identity) => {
      Object.assign(account, identity)
      throw new ApiException('', { kind: 'connection' })
    })
  await expect(club.authenticate(card('9999'))).rejects.toThrow('No')
  await club.followReader()
  expect([club.access, club.document, account.document]).toEqual(['member', mine, mine.number])
})

test('a document stands until the club speaks about it, and not longer, also where a name is corrected meanwhile', async () => {
  const { members, partners, account } = device({ document: mine.number, documentTypeId: 1 })
  const club = members()
  const wrong = card('700801')
  partners.getPartnerSegment.mockImplementationOnce(() => no(503))
  await club.authenticate(wrong)
  const names = { firstName: 'Carmen', lastName: 'Prueba' }
  partners.updateMainUser.mockImplementationOnce(() => no(400))
  await expect(club.correct(wrong, names)).rejects.toThrow('No')
  expect([club.access, account.document]).toEqual(['member', wrong.number])
  await club.correct(wrong, names)
  partners.getPartnerSegment.mockImplementationOnce(() => no(404))
  await club.followReader()
  expect([club.access, club.document]).toEqual(['member', mine])
  expect(account).toMatchObject({ lastName: 'Prueba', document: mine.number })
})

test('what the club could not say is asked for at the next look, also after a name was corrected', async () => {
  const { members, partners } = device()
  const club = members()
  partners.getPartnerSegment.mockImplementationOnce(() => no(500))
  await club.authenticate(mine)
  await club.correct(mine, { firstName: 'Carmen', lastName: 'Prueba' })
  expect(club.user).toMatchObject({ lastName: 'Prueba', segmentId: 1 })
  await club.renew()
  expect(club.user).toMatchObject({ lastName: 'Prueba', segmentId: 3 })
  await club.renew()
  expect(partners.getPartnerSegment).toHaveBeenCalledTimes(2)
})

test('whoever comes back after a while is the member that they have become meanwhile', async () => {
  const { members, partners, account } = device()
  const club = members()
  await club.authenticate(mine)
  partners.getPartnerSegment.mockResolvedValue({ namePartner: '', segmentId: 2 })
  Object.assign(account, { firstName: 'Carmen Rosa' })
  await club.renew()
  expect(club.user).toMatchObject({ namePartner: 'Carmen', segmentId: 3 })
  vi.useFakeTimers({ now: Date.now() + 11 * 3_600_000, toFake: ['Date'] })
  await club.renew()
  vi.useRealTimers()
  expect(club.user).toMatchObject({ namePartner: 'Carmen Rosa', segmentId: 2 })
})
