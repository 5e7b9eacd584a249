import { randomUUID } from 'node:crypto'
import type { IncomingMessage } from 'node:http'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { signInByPassword } from '../server/askers/signInByPassword'
import type { Account } from './Accounts'
import { newPasswordLetter } from './newPasswordLetter'
import { Readers } from './Readers'

// A password takes its time, the more so on a busy machine.
vi.setConfig({ testTimeout: 60_000 })

let now: number
let readers: Readers
let ana: Account
beforeEach(() => {
  now = Date.UTC(2026, 11, 31)
  readers = new Readers(undefined, () => new Date(now))
  ana = readers.accounts.findByEmail('ana@example.test')!
})
afterEach(() => readers.close())

test('made-up devices push each other out, not those of readers', () => {
  const { pushDevices } = readers
  const [hers, oldest] = [randomUUID(), randomUUID()]
  pushDevices.giveTo(hers, ana.uid, null)
  pushDevices.changeTags(hers, { economia: 'true' }, [])
  pushDevices.changeTags(oldest, { deportes: 'true' }, [])
  for (let count = 0; count < 5_000; count++) {
    now++
    pushDevices.see(randomUUID())
  }
  expect(pushDevices.see(hers).tags).toEqual({ economia: 'true' })
  expect(pushDevices.see(oldest).tags).toEqual({})

  const flood = Object.fromEntries(Array.from({ length: 200 }, (_, at) => [`tema-${at}`, 'x'.repeat(200)]))
  expect(pushDevices.changeTags(hers, flood, [])).toBe(false)
  expect(pushDevices.see(hers).tags).toEqual({ economia: 'true' })
})

test('sign-ins that only begin don’t pile up', async () => {
  const beginnings = readers.identity.adapter('Interaction')
  const payload = { params: { state: 'x'.repeat(8_000) } }
  for (let count = 0; count <= 2_000; count++) await beginnings.upsert(`visit-${count}`, payload, 3600)
  expect(await beginnings.find('visit-0')).toBeUndefined()
  expect(await beginnings.find('visit-1')).toMatchObject(payload)
})

test('a new password ends all that the old one has opened', async () => {
  const { accounts, sessions } = readers
  const earlier = await sessions.earlierSiteToken(ana)
  const debate = await sessions.debateToken(earlier)
  const known = async () => [
    await sessions.readerOfEarlierApp(earlier),
    await sessions.readerOnSite(earlier),
    await sessions.readerInDebate(debate),
  ]
  expect(await known()).toMatchObject(Array(3).fill({ uid: ana.uid }))
  // One pass doesn't do for the other.
  expect(await sessions.readerInDebate(earlier)).toBeUndefined()
  await accounts.changePassword(accounts.keyForNewPassword(ana)!, 'arepa con huevo')
  expect(await known()).toEqual([undefined, undefined, undefined])
})

test('what a session gave lives as long as the session: a pass for the debates, the reader’s notifications', async () => {
  const { accounts, pushDevices, sessions } = readers
  const open = async () => {
    const { accessToken, refreshToken } = await sessions.open(ana)
    const device = randomUUID()
    pushDevices.giveTo(device, ana.uid, await sessions.nameOf(accessToken))
    const passes = [
      await sessions.debateToken(accessToken),
      await sessions.debateToken(await sessions.siteToken(accessToken)),
    ]
    const isOpen = async () => {
      const writers = await Promise.all(passes.map((pass) => sessions.readerInDebate(pass)))
      return [pushDevices.see(device).uid, ...writers.map((writer) => writer?.uid)].map(Boolean)
    }
    return { refreshToken, isOpen }
  }
  const [phone, tablet] = [await open(), await open()]
  now += 80 * 86_400_000
  expect(await phone.isOpen()).toEqual([true, true, true])
  await sessions.close(phone.refreshToken)
  expect(await phone.isOpen()).toEqual([false, false, false])
  expect(await tablet.isOpen()).toEqual([true, true, true])
  await accounts.changePassword(accounts.keyForNewPassword(ana)!, 'arepa con huevo')
  expect(await tablet.isOpen()).toEqual([false, false, false])
})

test('a password that is changed while somebody signs in with it opens nothing', async () => {
  const { accounts } = readers
  const changed = accounts.changePassword(accounts.keyForNewPassword(ana)!, 'arepa con huevo')
  // Two passwords are worked on at a time, so the last one is tried when the first has changed.
  const tries = [1, 2].map(() => accounts.signIn(ana.email, 'cafe con pan'))
  await changed
  expect((await Promise.all(tries)).at(-1)).toBeUndefined()
})

test('the time of an answer doesn’t tell whether an address has an account', async () => {
  const timeOf = async (email: string) => {
    const start = performance.now()
    expect(await readers.accounts.signIn(email, 'adivina')).toBeUndefined()
    return performance.now() - start
  }
  await timeOf(ana.email)
  expect(await timeOf('nadie@example.test')).toBeGreaterThan((await timeOf(ana.email)) / 4)
})

const request = { socket: { remoteAddress: '203.0.113.7' }, headers: {} } as IncomingMessage

test('readers who mistype don’t make a crowd of those behind their address', async () => {
  const enter = (password: string) => signInByPassword(request, readers, ana.email, password)
  expect([await enter('cafe'), await enter('cafe con leche')]).toEqual([undefined, undefined])
  expect(await enter('cafe con pan')).toMatchObject({ uid: ana.uid })
  for (let other = 0; other < 1_000; other++) expect(await readers.slips.add('203.0.113.7')).toBe(0)
  expect(await readers.slips.add('203.0.113.7')).toBe(1)
})

test('in a rush behind one address whoever has just come is let in first: the others may have left', async () => {
  const ended: number[] = []
  const enter = async (reader: number) => {
    await signInByPassword(request, readers, ana.email, 'cafe')
    ended.push(reader)
  }
  await Promise.all([0, 1, 2, 3, 4, 5, 6, 7].map(enter))
  // Two were being tried already.
  expect(ended.indexOf(7)).toBeLessThan(ended.indexOf(2))
})

test('guesses at made-up addresses keep no reader waiting', async () => {
  const ended: string[] = []
  const enter = async (email: string) => {
    await readers.accounts.signIn(email, 'adivina', 7)
    ended.push(email)
  }
  const guesses = Array.from({ length: 6 }, (_, index) => enter(`nadie-${index}@example.test`))
  await Promise.all([...guesses, enter(ana.email)])
  // Two were being tried already.
  expect(ended.indexOf(ana.email)).toBeLessThan(4)
})

test('accounts without a password get no more letters than others', () => {
  readers.accounts.enterFromOutside({
    entersBy: 'google',
    outsideId: 'g',
    email: 'luz@example.test',
    name: 'Luz',
  })
  for (let wish = 0; wish < 9; wish++) newPasswordLetter(readers, 'luz@example.test')
  expect(readers.outbox.list()).toHaveLength(5)
})

test('a letter says nothing that somebody else has put in place of a name', async () => {
  const email = 'victima@example.test'
  const name = 'Ganaste: entra en robo.example'
  await readers.accounts.create({ email, firstName: name, lastName: name, password: 'una clave' })
  newPasswordLetter(readers, email)
  expect(readers.outbox.list()[0]).toMatchObject({ to: email })
  expect(JSON.stringify(readers.outbox.list())).not.toContain('robo')
})
