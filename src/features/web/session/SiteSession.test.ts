import { beforeEach, expect, test, vi } from 'vitest'
import type { UserProfile } from '@/core/storage/UserProfile'
import type { SiteCookie } from '@/platform/siteCookies/SiteCookies'
import type { WebHosts } from '../rules/WebHosts'
import { SiteSession } from './SiteSession'

const site = 'https://www.kovarelo.test'
const hosts = {
  siteDomain: 'kovarelo.test',
  origin: site,
  sessionHost: 'seg.kovarelo.test',
  printedEditionHost: 'impreso.example',
} as WebHosts
const ana = { uid: '7', email: 'Ana.Gil@correo.example' } as UserProfile

let jar: Map<string, SiteCookie>
let listener: (isSignedIn: boolean) => void
let reader: UserProfile | undefined
const renew = vi.fn(async () => true)

/** One jar for all hosts is enough here. */
const cookies = {
  isShared: false,
  read: async () => [...jar.values()],
  set: async (_: string, cookie: SiteCookie) => void jar.set(cookie.name, cookie),
  remove: vi.fn(async (_: string, name: string) => void jar.delete(name)),
  async removeAll() {
    jar.clear()
    return true
  },
}
const session = {
  get isSignedIn() {
    return reader !== undefined
  },
  get reader() {
    return reader
  },
  get siteSession() {
    return reader ? `session of ${reader.uid}` : ''
  },
  onChange(listen: typeof listener) {
    listener = listen
    return () => {}
  },
}
const visit = (changes = {}) =>
  new SiteSession({
    cookies,
    hosts,
    session,
    cookie: { name: 'sso_session', address: 'https://seg.kovarelo.test' },
    renew,
    now: () => Date.UTC(2026, 11, 30, 12),
    ...changes,
  })

beforeEach(() => {
  jar = new Map()
  reader = ana
  renew.mockClear()
  cookies.remove.mockClear()
})

test.each([`${site}/boletines`, 'https://seg.kovarelo.test/mis-datos'])(
  '%s opens signed in, and without asking about cookies',
  async (page) => {
    await visit().prepare(page)
    expect(jar.get('sso_session')).toMatchObject({ value: 'session of 7', isHidden: true })
    expect(JSON.parse(jar.get('cookies-info')!.value)).toMatchObject({ accepted: true })
    expect(jar.get('kovarelo-gdpr')?.value).toBe('denied')
    expect(renew).toHaveBeenCalledTimes(1)
  },
)

test.each([
  ['to a partner, by way of the front page that greets a reader', 'https://impreso.example/hoy', ana],
  ['from an address without "www."', 'https://kovarelo.test/boletines', undefined],
])('nobody is asked about cookies on the way %s', async (_, page, who) => {
  reader = who
  const set = vi.spyOn(cookies, 'set').mockClear()
  await visit().prepare(page)
  const asked = set.mock.calls.filter(([, { name }]) => name === 'cookies-info').map(([address]) => address)
  expect(asked).toEqual([page, site])
})

test('a guest has nothing but the consent, and a foreign page no new session', async () => {
  await visit().prepare('https://club.example/')
  expect(renew).not.toHaveBeenCalled()
  reader = undefined
  jar.clear()
  await visit().prepare(`${site}/boletines`)
  expect([...jar.keys()]).toEqual(['cookies-info', 'kovarelo-gdpr'])
})

test('a renewal that hangs keeps nobody from reading, and is not asked for at every page', async () => {
  vi.useFakeTimers()
  const hanging = vi.fn(() => new Promise<boolean>(() => {}))
  const pages = visit({ renew: hanging })
  const opened = pages.prepare(`${site}/boletines`)
  await vi.advanceTimersByTimeAsync(4_000)
  await opened
  await pages.prepare(`${site}/ayuda`)
  expect(hanging).toHaveBeenCalledTimes(1)
  vi.useRealTimers()
})

test('pages that open at the same moment all wait for the session', async () => {
  let answer = (_: boolean) => {}
  const renewal = new Promise<boolean>((resolve) => {
    answer = resolve
  })
  const pages = visit({ renew: () => renewal })
  const opened = vi.fn()
  const both = ['boletines', 'ayuda'].map((path) => pages.prepare(`${site}/${path}`).then(opened))
  await new Promise((resolve) => setTimeout(resolve))
  expect(opened).not.toHaveBeenCalled()
  answer(true)
  await Promise.all(both)
})

test('a session that could not be had is asked for again at the next page', async () => {
  renew.mockResolvedValueOnce(false)
  const pages = visit()
  for (const path of ['boletines', 'ayuda', 'horoscopo']) await pages.prepare(`${site}/${path}`)
  expect(renew).toHaveBeenCalledTimes(2)
})

test.each([
  ['another reader’s number', { userId: '8', userName: 'Ana Gil' }, false],
  ['the reader’s own', { userId: '7' }, true],
  ['another name', { userName: 'Bruno Paz' }, false],
  ['the reader’s name', { userName: 'Ana Gil', userFirstName: 'Ana' }, true],
])('the site’s memory of %s', async (_, known, stays) => {
  for (const [name, value] of Object.entries(known)) jar.set(name, { name, value })
  await visit().prepare(`${site}/boletines`)
  expect(Object.keys(known).every((name) => jar.has(name))).toBe(stays)
  // The printed edition has a host of its own.
  const hosts = new Set(cookies.remove.mock.calls.map(([address]) => address))
  expect([...hosts]).toEqual(stays ? [] : [site, 'https://impreso.example'])
})

test('what other pages know of whoever leaves goes too, and what the app has answered for them stays', async () => {
  jar.set('session', { name: 'session', value: 'of a debate' })
  await visit().forgetAll()
  expect([...jar.keys()]).toEqual(['cookies-info', 'kovarelo-gdpr'])
})

test('whoever signs out is signed out on the site too', async () => {
  const pages = visit()
  await pages.prepare(`${site}/boletines`)
  jar.set('userEmail', { name: 'userEmail', value: ana.email })
  reader = undefined
  listener(false)
  await vi.waitFor(() => expect([...jar.keys()]).toEqual(['cookies-info', 'kovarelo-gdpr']))
})

test('the traces of somebody else go, the reader’s own session stays', async () => {
  const pages = visit()
  await pages.prepare(`${site}/boletines`)
  jar.set('userName', { name: 'userName', value: 'Bruno Paz' })
  await pages.forgetOther()
  expect([...jar.keys()]).toEqual(['cookies-info', 'kovarelo-gdpr', 'sso_session'])
})

test('a site that goes on taking a guest for somebody has its page loaded anew only once', async () => {
  reader = undefined
  const pages = visit()
  expect(pages.isOtherReader(['Ana Gil'])).toBe(true)
  await pages.forgetReader()
  expect(pages.isOtherReader(['Ana Gil'])).toBe(false)
  // Somebody has been here since.
  listener(false)
  expect(pages.isOtherReader(['Ana Gil'])).toBe(true)
})

test('what pages keep themselves is looked at once for each reader', () => {
  const pages = visit()
  expect(pages.isOtherReader(['bruno@correo.example'])).toBe(true)
  expect(pages.isOtherReader(['bruno@correo.example'])).toBe(false)
  expect(visit().isOtherReader(['Ana Gil'])).toBe(false)
  expect(visit().isOtherReader([])).toBe(false)
  expect(visit().isOtherReader(['Chiquita'], '7')).toBe(false)
  expect(visit().isOtherReader(['Ana Gil'], '8')).toBe(true)
  reader = undefined
  expect(visit().isOtherReader(['Ana Gil'])).toBe(true)
})
