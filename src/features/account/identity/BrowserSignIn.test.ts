import { afterAll, beforeAll, expect, test } from 'vitest'
import { testReporter } from '@/core/diagnostics/reports/testReporter'
import { ApiClient } from '@/core/network/client/ApiClient'
import { type RunningNewsroom, startNewsroom } from '../../../../backend/server/startNewsroom'
import { aBrowser } from '../aBrowser'
import { socialFailure } from '../social/SocialAuthProvider'
import { testAccount } from '../testAccount'
import { BrowserSignIn } from './BrowserSignIn'
import { KeycloakRopcClient } from './KeycloakRopcClient'

let newsroom: RunningNewsroom
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
})
afterAll(() => newsroom.close())

async function aPhone() {
  const { account } = await testAccount(newsroom.origin)
  const { config } = account
  const { reporter } = testReporter()
  const identity = new KeycloakRopcClient(new ApiClient({ baseUrl: newsroom.origin }), config, reporter)
  const kept = { isUnheard: false, browserWish: '' }
  const start = (openBrowser: (page: string) => Promise<string | undefined>) =>
    new BrowserSignIn({ config, identity, kept, openBrowser })
  return { kept, start }
}

test('the browser lets the same reader in again, and nobody else in their name', async () => {
  const { kept, start } = await aPhone()
  const { open, questions } = aBrowser()
  const signIn = start((page) => open(page))
  for (let time = 0; time < 2; time++) expect(await signIn.signIn('apple')).toBeDefined()
  expect(questions).toHaveLength(1)
  kept.isUnheard = true
  expect(await signIn.signIn('apple')).toBeDefined()
  expect(questions).toHaveLength(2)
  expect(kept).toEqual({ isUnheard: false, browserWish: '' })
})

test('a sign-in goes on when the phone has ended the app meanwhile, once', async () => {
  const { start } = await aPhone()
  const { open } = aBrowser()
  let page = ''
  void start((address) => {
    page = address
    return new Promise(() => {})
  }).signIn('apple')
  const startLink = await open(page)
  const next = start(async () => undefined)
  expect(next.takeUp('https://kovarelo.example/')).toBeUndefined()
  // Whoever sends an address would have the reader signed in as somebody else.
  expect(next.takeUp('com.kovarelo.app:/oauth2redirect?code=1&state=2')).toBeUndefined()
  expect(next.takeUp(startLink)).toBe('apple')
  expect(await next.signIn('apple')).toBeDefined()
  // Android hands the same link over again when the app is opened from the list of the latest ones.
  expect(start(async () => undefined).takeUp(startLink)).toBeUndefined()
})

test('a sign-in that came back is let go when its reader has left meanwhile', async () => {
  const { kept, start } = await aPhone()
  kept.browserWish = JSON.stringify({ provider: 'apple', state: 'st', codeVerifier: 'cv' })
  const next = start(() => Promise.reject(new Error('Nobody has asked for a window')))
  expect(next.takeUp('com.kovarelo.app:/oauth2redirect?code=1&state=st')).toBe('apple')
  kept.browserWish = ''
  expect(await next.signIn('apple')).toBeUndefined()
})

test('a window that counts as closed may still come back: the app goes on in it', async () => {
  const { start } = await aPhone()
  const { open } = aBrowser()
  let page = ''
  const closed = start(async (address) => {
    page = address
    return undefined
  })
  expect(await closed.signIn('apple')).toBeUndefined()
  const next = start(async () => undefined)
  expect(next.takeUp(await open(page))).toBe('apple')
  expect(await next.signIn('apple')).toBeDefined()
})

test.each([
  ['a window that was blocked', () => Promise.reject(new Error('No window')), /^No se abrió la ventana/],
  ['an ill server', async () => 'com.kovarelo.app:/oauth2redirect?error=server_error', /^No se pudo/],
])('%s says nothing of the reader’s account', async (_, openBrowser, words) => {
  const { start } = await aPhone()
  const failure = await start(openBrowser)
    .signIn('apple')
    .catch((error: unknown) => error)
  expect(socialFailure(failure)).toEqual({ kind: 'unreachable', message: expect.stringMatching(words) })
})
