import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { ApiException } from '@/core/network/failures/ApiException'
import { FakeAddressBar } from '../fakeAddressBar'
import { parseLink } from '../links/parseLink'
import { Router } from '../Router'
import { ArticleProbe, type ProbedArticle } from './ArticleProbe'
import { DeepLinkHandler } from './DeepLinkHandler'
import { FallbackNavigation } from './FallbackNavigation'
import { LinkAttribution } from './LinkAttribution'
import { NavigationCoordinator } from './NavigationCoordinator'
import { NavigationDispatcher } from './NavigationDispatcher'
import { linkTypeLabel, NavigationFlow } from './NavigationFlow'
import { URLNavigationService } from './URLNavigationService'

const site = {
  siteDomain: 'kovarelo.example',
  tvSiteHost: 'tv.kovarelo.example',
  clubDomain: 'club.brisala.example',
  origin: 'https://www.kovarelo.example',
}
const address = (id: number, title = 'titulo') => `${site.origin}/economia/${title}-${id}`

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

/** A phone with the app: links reach it, time passes, and the pages lie on each other. */
function phone({ openedWith = '', isSignedIn = true, isReady = true } = {}) {
  const keys = new Map<string, unknown>()
  const events: string[] = []
  const outside: string[] = []
  const signIns: string[] = []
  const campaigns: unknown[] = []
  const landings: string[] = []
  const asked: string[] = []
  const articles: number[] = []
  const state = {
    answer: async (id: number): Promise<ProbedArticle> => ({ id, url: address(id), type: 'article' }),
    signIn: Promise.resolve(true),
  }
  const reporter = {
    applyContextKeys: async (given: object) => {
      for (const [key, value] of Object.entries(given)) keys.set(key, value)
    },
    clearContextKeys: async (names: readonly string[]) => {
      for (const name of names) keys.delete(name)
    },
    logEventWithFields: (event: string) => void events.push(event),
    logDiagnosticEvent: (event: string) => void events.push(event),
    recordError: async (error: unknown) => void events.push(`error ${error}`),
  }
  const errors = {
    addBreadcrumb: (message: string) => void events.push(message),
    reportDomainError: async (error: unknown) => void events.push(`error ${error}`),
  }
  const router = new Router(new FakeAddressBar('/'))
  router.start()
  const coordinator = new NavigationCoordinator()
  const flow = new NavigationFlow(reporter)
  const navigation = new URLNavigationService({
    site,
    isExpressSection: () => false,
    sectionLocation: () => undefined,
    router,
    dispatcher: new NavigationDispatcher({
      router,
      coordinator,
      flow,
      errors,
      isKnownReader: () => isSignedIn,
      needsSignIn: ({ route }) => route.name === 'saved-articles' && !isSignedIn,
      ensureSignedIn: () => state.signIn,
    }),
    probe: new ArticleProbe({
      site,
      reporter,
      fetchArticle: (id, origin) => {
        asked.push(`${origin} ${id}`)
        return state.answer(id)
      },
      onNativeArticle: (id) => void articles.push(id),
      isArticleDetailType: (type) => type === 'article',
    }),
    attribution: new LinkAttribution({
      logEvent: (_, parameters) => void campaigns.push(parameters),
      logLanding: (url) => void landings.push(url),
    }),
    flow,
    errors,
  })
  let arrive = (_: string) => {}
  const handler = new DeepLinkHandler({
    openingLinks: {
      ofWindow: async () => openedWith || undefined,
      listen: (onLink) => {
        arrive = onLink
        return () => {}
      },
    },
    site,
    router,
    navigation,
    coordinator,
    openOutside: async (url) => void outside.push(url),
    resumeSignIn: (link) => void signIns.push(link),
    config: { getClampedInt: (key) => (key.includes('retry') ? 1_200 : 3_000), getFlag: () => true },
    performance: { enabled: false, startTrace: async () => undefined, stopTrace: async () => {} },
    startup: { recordPhase: async () => {}, recordTrigger: async () => {} },
    reporter,
    settle: (longest) => new Promise((resolve) => setTimeout(resolve, longest)),
  })
  void handler.initialize()
  if (isReady) void handler.markServicesReady()
  return {
    router,
    handler,
    navigation,
    state,
    keys,
    events,
    outside,
    signIns,
    campaigns,
    landings,
    asked,
    articles,
    receive: (text: string) => arrive(text),
    pass: (time = 5_000) => vi.advanceTimersByTimeAsync(time),
    /** What the reader sees, and what the way back leads through. */
    get pages() {
      return router.stack.map(({ route, params }) => [route.name, ...Object.values(params)].join(' '))
    },
  }
}

test('the link that starts the app waits for its services, keeps the splash from leading elsewhere, and opens', async () => {
  const { handler, pass, ...app } = phone({ openedWith: address(12345), isReady: false })
  await pass(1_000)
  expect(handler.shouldSuppressSplashNavigation).toBe(true)
  expect(app.router.location).toBe('/')
  void handler.markServicesReady()
  await pass(1_500)
  expect(app.router.stack.map(({ route }) => route.name)).toEqual(['home', 'article-detail'])
  expect(handler.shouldSuppressSplashNavigation).toBe(false)
})

test('services that never get ready keep nobody from their article', async () => {
  const app = phone({ openedWith: address(12345), isReady: false })
  await app.pass(4_800)
  expect(app.pages).toEqual(['home', 'article-detail 12345'])
})

test('of ten links within a second the last wins, and no other is seen', async () => {
  const app = phone()
  app.router.go('/playlist')
  const seen = new Set<string>()
  for (let id = 10_001; id <= 10_010; id++) {
    app.receive(address(id))
    await app.pass(90)
    seen.add(app.router.location)
  }
  await app.pass()
  expect([...seen]).toEqual(['/playlist'])
  expect(app.pages).toEqual(['home', 'article-detail 10010'])
  expect(app.handler.isNavigationBusy).toBe(false)
})

test.each([0, 900])(
  'whoever comes back to the first of three links after %i ms gets the first',
  async (time) => {
    const app = phone()
    for (const id of [11_111, 22_222]) app.receive(address(id))
    await app.pass(time)
    app.receive(address(11_111))
    await app.pass()
    expect(app.pages).toEqual(['home', 'article-detail 11111'])
  },
)

test('of two links that wait for a slow start the later one opens, whenever the services get ready', async () => {
  const app = phone({ openedWith: address(11_111), isReady: false })
  await app.pass(3_100)
  app.receive(address(22_222))
  await app.pass(100)
  void app.handler.markServicesReady()
  await app.pass()
  expect(app.pages).toEqual(['home', 'article-detail 22222'])
})

test('a link that comes as the services get ready is newer than the one that has waited for them', async () => {
  const app = phone({ openedWith: address(11_111), isReady: false })
  await app.pass(3_100)
  app.receive(address(22_222))
  void app.handler.markServicesReady()
  app.receive(address(33_333))
  await app.pass()
  expect(app.pages).toEqual(['home', 'article-detail 33333'])
})

test('phones tell of a link twice: it opens once', async () => {
  const app = phone()
  app.receive(address(12345))
  await app.pass(1_000)
  app.router.go('/home')
  app.receive(`${address(12345)}/#top`)
  await app.pass()
  expect(app.pages).toEqual(['home'])
})

test('links that are not for the app to show leave it, or are left alone', async () => {
  const app = phone()
  app.receive('https://other.example/a')
  app.receive('com.kovarelo.app:/oauth2redirect?code=1')
  await app.pass()
  expect(app.outside).toEqual(['https://other.example/a'])
  expect(app.router.location).toBe('/')
  expect(app.handler.shouldSuppressSplashNavigation).toBe(false)
  expect(app.signIns).toHaveLength(1)
  const later = phone({ openedWith: 'com.kovarelo.app:/oauth2redirect?code=1' })
  await later.pass()
  expect(later.signIns).toHaveLength(1)
  const told = phone({ openedWith: 'https://other.example/a', isReady: false })
  told.receive('https://other.example/a')
  await told.pass()
  expect(told.outside).toHaveLength(1)
  expect(told.handler.shouldSuppressSplashNavigation).toBe(false)
})

test.each([
  ['another article', { url: address(99_999) }, 'render-web-view'],
  ['a kind that the app has no screen for', { type: 'receta' }, 'render-web-view'],
  ['the same under a new title', { url: address(12_345, 'nuevo') }, 'article-detail'],
])('the number belongs to %s', async (_, changes, screen) => {
  const app = phone()
  app.state.answer = async (id) => ({ id, url: address(id), type: 'article', ...changes })
  app.receive(address(12_345))
  await app.pass()
  expect(app.router.current.route.name).toBe(screen)
  expect(app.articles).toEqual(screen === 'article-detail' ? [12_345] : [])
})

test('a special with a year at the end of its address is not the old article that has this number', async () => {
  const app = phone()
  const special = `${site.origin}/especiales/mundial-2026`
  app.receive(special)
  await app.pass()
  expect([app.pages.at(-1), app.articles]).toEqual([`render-web-view ${special}`, []])
})

test('what can’t be had now the article itself waits for; a removed one is left to the site', async () => {
  const app = phone()
  const outages = [new ApiException('', { kind: 'connection' }), ApiException.forStatus(503)]
  for (const [index, failure] of outages.entries()) {
    app.state.answer = () => Promise.reject(failure)
    app.receive(address(12_345 + index))
    await app.pass()
    expect(app.pages).toEqual(['home', `article-detail ${12_345 + index}`])
  }
  for (const other of [address(12_345).replace('www', 'blogs'), address(2026, 'mundial')]) {
    app.receive(other)
    await app.pass()
    expect(app.pages.at(-1)).toBe(`render-web-view ${other}`)
  }
  app.state.answer = () => Promise.reject(ApiException.forStatus(404))
  app.receive(address(54_321))
  await app.pass()
  expect(app.router.current.route.name).toBe('render-web-view')
  expect(app.events).toContain('KVNAV URL: article detail probe recovered with WebView')
})

test('a slow answer holds nobody up, and puts the screen right when it comes', async () => {
  const app = phone()
  app.state.answer = (id) =>
    new Promise((resolve) => setTimeout(resolve, 9_000, { id, url: address(id), type: 'receta' }))
  app.receive(address(12_345))
  await app.pass(2_500)
  expect(app.router.current.route.name).toBe('article-detail')
  await app.pass(9_000)
  expect(app.pages).toEqual(['home', `render-web-view ${address(12_345)}`])
})

test('articles are only asked for at the hosts of the newspaper', async () => {
  const app = phone()
  await app.navigation.navigateFromURL(
    'notification',
    encodeURIComponent('https://other.example/x/nota-12345'),
  )
  expect(app.asked).toEqual([])
  void app.navigation.navigateFromURL(
    'notification',
    'https://yo:clave@blogs.kovarelo.example/x/nota-12345?a=1',
  )
  await app.pass()
  // Phones ask nobody without encryption.
  void app.navigation.navigateFromURL('notification', 'http://kovarelo.example/x/nota-12345')
  await app.pass()
  expect(app.asked).toEqual(['https://blogs.kovarelo.example 12345', 'undefined 12345'])
})

test.each([
  ['/club-perfil', ['home-club', 'club-profile']],
  ['/detail-benefit-view/12', ['home-club', 'detail-benefit-view 12']],
  ['/zona-usuario/version-impresa', ['home', 'print-version']],
  ['/playlist', ['home-profile', 'playlist']],
  ['/ayuda', ['chatbot', `render-web-view ${site.origin}/ayuda`]],
])('from another screen, %s opens over %o', async (path, pages) => {
  const app = phone()
  app.router.go('/chatbot')
  app.receive(site.origin + path)
  await app.pass()
  expect(app.pages).toEqual(pages)
})

test('a page of the site opens a new reader the way through the welcome', async () => {
  const app = phone({ isSignedIn: false })
  app.receive(`${site.origin}/ayuda`)
  await app.pass()
  expect(app.pages[0]).toBe('tour')
})

test('what only signed-in readers see opens once they have signed in', async () => {
  const app = phone({ isSignedIn: false })
  app.receive('kovarelo://app/saved-articles')
  await app.pass()
  expect(app.pages).toEqual(['home', 'saved-articles'])
})

test('who reads something else by the time they have signed in stays there', async () => {
  const app = phone({ isSignedIn: false })
  let signIn = (_: boolean) => {}
  app.state.signIn = new Promise((resolve) => {
    signIn = resolve
  })
  app.receive('kovarelo://app/saved-articles')
  await app.pass()
  app.router.go('/home/article-detail/11111')
  signIn(true)
  await app.pass()
  expect(app.pages).toEqual(['home', 'article-detail 11111'])
})

test('a tapped link opens at once, over what the reader was reading', async () => {
  const app = phone()
  app.router.go('/home/article-detail/11111')
  const handled = app.navigation.navigateFromURL('native', address(22_222), { fallbackToHome: false })
  expect(app.pages).toEqual(['home', 'article-detail 11111', 'article-detail 22222'])
  expect(await handled).toBe(true)
})

test.each([
  ['deepLink', address(12_345), 'article', true],
  ['native', address(12_345), 'article', false],
  ['native', address(12_345), 'page', true],
  ['native', 'https://kovarelo.example/ayuda', 'page', true],
  ['native', 'https://kovarelo.example/opinion', 'page', false],
] as const)(
  'whoever opens %s %s is counted once by it, unless its screen counts them: %s',
  async (origin, url, type, isLanding) => {
    const app = phone()
    app.state.answer = async (id) => ({ id, url: address(id), type })
    void app.navigation.navigateFromURL(origin, url)
    await app.pass()
    expect(app.landings).toEqual(isLanding ? [url] : [])
  },
)

test.each([
  ['', false],
  ['  ', false],
  ['https://kovarelo.example/a b', false],
  ['https://other.example/a', false],
  ['https://tv.kovarelo.example/a', false],
  ['mailto:yo@kovarelo.example', false],
  [' /ayuda ', true],
])('the app shows "%s": %s', async (url, expected) => {
  const app = phone()
  expect(await app.navigation.navigateFromURL('native', url, { fallbackToHome: false })).toBe(expected)
})

test('a link whose way fails still leads to its page', async () => {
  const app = phone()
  vi.spyOn(app.navigation, 'navigateFromURL').mockRejectedValue(new Error('broken'))
  app.receive(address(12_345))
  await app.pass()
  expect(app.pages).toEqual(['home', `render-web-view ${address(12_345)}`])
  expect(app.events).toContain('error Error: broken')
})

test('when that fails too, twice, the home is left', async () => {
  const ways: string[] = []
  const fallback = new FallbackNavigation({
    router: {
      location: '/',
      go: (location) => void ways.push(location),
      openOver(_, location) {
        ways.push(location)
        throw new Error('no way')
      },
    },
    coordinator: new NavigationCoordinator(),
    reports: { note() {}, reportDeepLinkError: async () => {} },
  })
  void fallback.navigateToFallbackRoute('/playlist')
  await vi.advanceTimersByTimeAsync(1_000)
  expect(ways).toEqual(['/playlist', '/playlist', '/home?fromDeepLink=true'])
})

test.each([
  ['/elecciones-colombia-2026/afinidad-electoral/', 'afinidad'],
  ['/Sesion/x', 'auth'],
  ['/club-mapa', 'club'],
  ['/buscar?buscar=agua', 'search'],
  ['/', 'other'],
  ['/economia/a-12345', 'content'],
])('measurements call %s "%s"', (path, label) => {
  expect(linkTypeLabel(parseLink(site.origin + path)!, site)).toBe(label)
})

test('a crash on the way can be traced to its link', async () => {
  const app = phone()
  app.receive(`${address(12345)}?access_token=abc`)
  await app.pass()
  expect(Object.fromEntries(app.keys)).toMatchObject({
    flow_source: 'deepLink',
    flow_source_detail: 'WARM_START',
    flow_stage: 'navigation_completed',
    flow_content_id: '12345',
    flow_route_path: '/home/article-detail/12345',
  })
  expect(JSON.stringify([...app.keys])).not.toContain('abc')
})

test.each([
  ['?utm_medium=email', {}, { source: 'direct', medium: 'email', campaign: 'not_set' }],
  ['?utm_source=x', { attribution_source: 'y' }, { source: 'y', medium: 'none', campaign: 'not_set' }],
  ['', { attribution_source: 'push', attribution_term: '' }, { source: 'push' }],
  ['', {}, undefined],
  ['', { attribution_source: 5 }, undefined],
])('the campaign of %s with %o is %o', async (query, additionalData, campaign) => {
  const app = phone()
  void app.navigation.navigateFromURL('notification', address(12345) + query, { additionalData })
  await app.pass()
  expect(app.campaigns).toEqual(campaign ? [expect.objectContaining(campaign)] : [])
})

test('a page whose address ends in a year is loaded once', async () => {
  const app = phone()
  app.state.answer = () => Promise.reject(ApiException.forStatus(404))
  void app.navigation.navigateFromURL('native', `${site.origin}/economia/informe-2026`)
  const { key, route } = app.router.current
  expect(route.name).toBe('render-web-view')
  await app.pass()
  expect(app.router.current.key).toBe(key)
})

test.each([
  ['article', 'article-detail 12345'],
  ['receta', `render-web-view ${address(12_345)}`],
])('a browser that opens the address of %s ends at %s', async (type, page) => {
  const app = phone()
  app.state.answer = async (id) => ({ id, url: address(id), type })
  app.router.go('/home/article-detail/12345')
  void app.navigation.putRight(address(12_345))
  await app.pass()
  expect(app.pages.at(-1)).toBe(page)
})
