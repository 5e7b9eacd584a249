import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { Environment } from '@/core/config/environment'
import { testReporter } from '@/core/diagnostics/reports/testReporter'
import { ApiClient } from '@/core/network/client/ApiClient'
import type { ReaderCredential } from '@/core/session/ReaderCredential'
import { testAccount } from '@/features/account/testAccount'
import { ChatbotRemoteDataSource } from '@/features/assistant/questions/ChatbotRemoteDataSource'
import { ClubClient } from '@/features/club/data/ClubClient'
import { ClubPartnerRepository } from '@/features/club/data/ClubPartnerRepository'
import { BeneficiariesRepository } from '@/features/club/family/BeneficiariesRepository'
import { typeDocumentOf } from '@/features/club/member/documents'
import { DebateAccess } from '@/features/comments/DebateAccess'
import { cacheNewsPreferences } from '@/features/myNews/data/cacheNewsPreferences'
import { MyNewsDatasource } from '@/features/myNews/data/MyNewsDatasource'
import { PlaylistRepository } from '@/features/playlist/data/PlaylistRepository'
import { SavedArticlesRepository } from '@/features/saved/data/SavedArticlesRepository'
import type { WebHosts } from '@/features/web/rules/WebHosts'
import { type RunningNewsroom, startNewsroom } from '../../../backend/server/startNewsroom'
import { mayKnowReader } from './mayKnowReader'

let newsroom: RunningNewsroom
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0 })
})
afterAll(() => newsroom.close())
afterEach(() => void vi.restoreAllMocks())

const tokens = {
  accessTokenUser: 'account',
  refreshToken: 'renewal',
  accessTokenDecodeJwt: 'area',
  accessTokenPiano: 'subscription',
}

/** A phone with all that asks in a reader's name. `shown` tells what each request has said of them, and the answer. */
async function aPhone(published: Record<string, string> = {}) {
  const site = { siteDomain: 'localhost', tvSiteHost: '', clubDomain: '', origin: newsroom.origin }
  const { account, environment, keychain, preferences } = await testAccount(newsroom.origin, {
    published,
    mayKnowReader: (address, server) => mayKnowReader(address, server, { environment, site }),
  })
  const { session } = account
  const api = new ApiClient({
    baseUrl: environment.get('API_AUTH') ?? '',
    fetch: (...request) => session.fetch(...request),
  })
  const { reporter } = testReporter()
  const lifetimes = { of: () => 0 }
  const client = new ClubClient({ api, readerApi: api, environment, reporter })

  const shown: string[] = []
  const { fetch } = globalThis
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const headers = new Headers(init?.headers)
    const credential = headers.get('Authorization') ?? headers.get('X-API-Key') ?? 'nothing'
    const [name] = Object.entries(tokens).flatMap(([key, name]) =>
      credential === `Bearer ${keychain.texts.get(key)}` ? [name] : [],
    )
    const flag = new URL(`${address}`).searchParams.has('webapp') ? ' + webapp' : ''
    const answer = await fetch(address, init)
    shown.push(`${name ?? credential}${flag} ${answer.status}`)
    return answer
  })
  return {
    auth: account.auth,
    session,
    shown,
    topics: new MyNewsDatasource({ api, environment, lifetimes }),
    keepOrder: () => cacheNewsPreferences({ api, environment, lifetimes, preferences }),
    saved: new SavedArticlesRepository({ api, environment, reporter }),
    playlist: new PlaylistRepository({
      api,
      reporter,
      migrations: { begin: () => false, close() {} } as never,
      articleUrlOf: String,
    }),
    assistant: new ChatbotRemoteDataSource({ readerApi: api, session, environment }),
    debates: new DebateAccess(session, { ...site, helpDeskHost: '' } as WebHosts),
    partners: new ClubPartnerRepository({ client, readerApi: api, environment }),
    family: new BeneficiariesRepository(client),
    benefits: () => client.get('/v1/Benefits/list', Boolean, 0),
  }
}
type Phone = Awaited<ReturnType<typeof aPhone>>

const bruno = { type: typeDocumentOf(1)!, number: '1020304050' }
const names = { firstName: 'Bruno', lastName: 'Muestra' }
const julia = { name: 'Julia', lastName: 'Muestra', email: 'julia@example.test' }
const article = { id: 3500101, title: 'Agua', url: '/a', thumbnail: '', lead: '', savedAt: new Date() }
const question = { question: '¿Llueve?', userId: '', sessionId: '', exchanges: [] }

/** Each with what shows the reader of a session of the account API, and of one of the identity server. */
const requests: [what: string, ask: (phone: Phone) => Promise<unknown>, own: string, identity: string][] = [
  ['session on the site', ({ session }) => session.openSiteSession(), 'renewal', 'account + webapp'],
  ['order of the news', ({ keepOrder }) => keepOrder(), 'renewal', 'renewal'],
  ['all topics', ({ topics }) => topics.getCategories(), 'account', 'account'],
  ['own topics', ({ topics }) => topics.getPreferenceIds(), 'renewal', 'account + webapp'],
  ['news of them', ({ topics }) => topics.getNewsByPreferences(), 'renewal', 'account + webapp'],
  ['saved articles', ({ saved }) => saved.list(), 'subscription', 'account + webapp'],
  ['an article to keep', ({ saved }) => saved.add(article), 'area', 'account + webapp'],
  ['one to forget', ({ saved }) => saved.remove(article.id), 'area', 'account + webapp'],
  ['playlist', ({ playlist }) => playlist.getPlaylist(), 'subscription', 'account + webapp'],
  ['a recording to keep', ({ playlist }) => playlist.saveAudio(article), 'area', 'account + webapp'],
  ['one to forget', ({ playlist }) => playlist.removeAudio(article.id), 'area', 'account + webapp'],
  ['a question', ({ assistant }) => assistant.query(question), 'subscription', 'subscription'],
  [
    'the pass for a debate',
    ({ debates }) => debates.remoteAuthToken(`${newsroom.origin}/articulo/3500101`),
    'area',
    'account',
  ],
  [
    'data of the account',
    ({ partners }) => partners.updateMainUser({ ...names, document: bruno.number, documentTypeId: 1 }),
    'account',
    'account + webapp',
  ],
  ['a wish to join', ({ partners }) => partners.join(bruno, names), 'account', 'account + webapp'],
  ...(
    [
      ['benefits', ({ benefits }) => benefits(), 'Basic sample-basic'],
      ['kind of member', ({ partners }) => partners.getPartnerSegment(bruno), 'sample-savings'],
      ['family', ({ family }) => family.getBeneficiaries(bruno), 'Bearer sample-club'],
      [
        'an invitation',
        ({ family }) => family.requestRegistration(bruno, { ...julia, card: { ...bruno, number: '1010' } }),
        'sample-beneficiaries',
      ],
      ['its letter', ({ family }) => family.sendBeneficiaryEmail('Bruno', julia), 'sample-club-mail'],
    ] satisfies [string, (phone: Phone) => Promise<unknown>, string][]
  ).map(([what, ask, key]): (typeof requests)[number] => [what, ask, key, key]),
]

test.each([
  ['the account API', 'false', 2],
  ['the identity server', 'true', 3],
] as const)(
  'a session of %s shows each server its own token, and the club none',
  async (_, isIdentity, column) => {
    const phone = await aPhone({ auth_keycloak_enabled: isIdentity })
    expect(await phone.auth.loginWithPassword('bruno@example.test', 'arepa de huevo')).toBe(true)
    await vi.waitFor(() => expect(phone.session.siteSession).not.toBe(''))
    const found = []
    for (const [what, ask] of requests) {
      phone.shown.length = 0
      await ask(phone)
      found.push([what, phone.shown.map((each) => each.replace(/ 20[01]$/, ''))])
    }
    expect(found).toEqual(requests.map((each) => [each[0], [each[column]]]))
  },
)

test('of a guest only the app is known, and they see what all may see', async () => {
  const { topics, benefits, shown } = await aPhone()
  await topics.getCategories()
  await benefits()
  expect(shown).toEqual(['sample-my-news 200', 'Basic sample-basic 200'])
})

test.each<[address: string, server: ReaderCredential['server'], isAllowed: boolean]>([
  ['https://cuentas.example/v2/preferences', 'API_AUTH', true],
  ['https://cuentas.example:8443/v2/preferences', 'API_AUTH', false],
  ['http://cuentas.example/v2/preferences', 'API_AUTH', false],
  ['https://perfiles.example/profiling/v1/x', 'API_PREFERENCES_NEWS', true],
  ['https://perfiles.example/profiling/v1/x', 'API_AUTH', false],
  // The newsroom at hand has no certificate.
  ['http://192.168.1.20:8080/api/chat', 'API_ASSISTANT', true],
  ['http://192.168.1.20:8090/api/chat', 'API_ASSISTANT', false],
  // An article may stand on any server of the site.
  ['https://blogs.kovarelo.example/logora/token', 'SITE_DOMAIN', true],
  ['http://blogs.kovarelo.example/logora/token', 'SITE_DOMAIN', false],
  ['https://club.example/logora/token', 'SITE_DOMAIN', false],
])('%s gets the token for %s: %s', (address, server, isAllowed) => {
  const environment = new Environment('http://192.168.1.20:8080', {
    API_AUTH: 'https://cuentas.example/',
    API_PREFERENCES_NEWS: 'https://perfiles.example/',
    API_ASSISTANT: '{newsroom}/api/chat',
  })
  const { origin } = new URL(environment.apiUrl)
  const site = { siteDomain: 'kovarelo.example', tvSiteHost: '', clubDomain: 'club.example', origin }
  expect(mayKnowReader(address, server, { environment, site })).toBe(isAllowed)
})
