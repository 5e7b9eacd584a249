import { afterEach, expect, test, vi } from 'vitest'
import { locationOfPage } from './arrival/locationOfPage'
import { UnknownLocations } from './arrival/unknownLocation'
import { buildHomeOrDetailLocation, type NavigationTarget } from './links/targetLocation'
import { placeOf } from './location'
import { routeContentContext } from './routeContentContext'

test.each<[NavigationTarget, string]>([
  [
    { kind: 'article', articleId: '123' },
    '/home/article-detail/123?isFromExpress=false&isFromSearch=false&isFromDeepLink=true',
  ],
  [{ kind: 'article' }, '/home'],
  [{ kind: 'home', section: 'economia/empresas' }, '/home?section=economia/empresas'],
  [{ kind: 'webView', url: 'https://a.example/b.pdf' }, '/pdf-viewer-view/https%3A%2F%2Fa.example%2Fb.pdf'],
  [{ kind: 'webView', url: 'https://a.example/b' }, '/render-web-view/https%3A%2F%2Fa.example%2Fb'],
  [{ kind: 'clubHome', parameters: { 'club-brisala': 'false' } }, '/home-club'],
  [{ kind: 'clubHome', parameters: { 'club-brisala': '' } }, '/home-club?showClubForm=true'],
  [{ kind: 'chatbot', chatbotQuery: 'dos palabras' }, '/chatbot?query=dos palabras'],
])('%o is shown at %s', (target, location) => {
  expect(buildHomeOrDetailLocation(target)).toBe(location)
})

test('the file of the app is no page of its own', () => {
  expect(placeOf('/index.html')).toMatchObject({ route: placeOf('/')?.route, location: '/' })
})

test('a question from a link arrives whole and adds nothing to the address', () => {
  const chatbotQuery = '¿50% más & qué+más? #hoy&openPersonalization=true'
  const place = placeOf(buildHomeOrDetailLocation({ kind: 'chatbot', chatbotQuery }))
  expect(place?.query).toEqual({ query: chatbotQuery })
})

test.each([
  ['/home/article-detail/123abc', { content_kind: 'article', content_id: '123' }],
  ['/home/article-detail/', {}],
  ['/home?section=deportes', { content_kind: 'home_section', content_id: 'deportes' }],
  ['/home', {}],
  ['/render-web-view/https%3A%2F%2Fa.example%2Fb', { content_kind: 'web_view', content_host: 'a.example' }],
])('%s shows %o', (location, content) => {
  expect(routeContentContext(location)).toMatchObject(content)
  if (Object.keys(content).length === 0) expect(routeContentContext(location)).toEqual({})
})

test.each([
  ['/', true],
  ['', true],
  ['/home', false],
  ['/home-profile/x', true],
  ['/club-savings', true],
  ['/detail-benefit-view/5', true],
  ['/chatbot', true],
])('the assistant stays away from "%s": %s', (location, expected) => {
  expect(!placeOf(location)?.route.hasAssistant).toBe(expected)
})

const site = {
  siteDomain: 'kovarelo.example',
  tvSiteHost: 'tv.kovarelo.example',
  clubDomain: 'club.brisala.example',
  origin: 'https://www.kovarelo.example',
}

const rules = { site, isExpressSection: () => false, sectionLocation: () => undefined }

function lost(currentLocation = '/home') {
  const opened: string[] = []
  let now = 0
  let isBlocking = false
  const unknown = new UnknownLocations({
    site,
    coordinator: {
      get isBlocking() {
        return isBlocking
      },
      waitUntilIdle: async () => !isBlocking,
    },
    openLink: (url) => opened.push(url),
    locationOfPage: (url) => locationOfPage(url, rules),
    currentLocation: () => currentLocation,
    clock: () => now,
  })
  return {
    unknown,
    opened,
    pass(time: number) {
      now += time
    },
    block() {
      isBlocking = true
    },
  }
}

afterEach(() => void vi.useRealTimers())

test.each([
  ['/politica/un-titulo-3500001', '/home/article-detail/3500001'],
  ['/ayuda', '/render-web-view/https%3A%2F%2Fwww.kovarelo.example%2Fayuda'],
  ['//other.example/a-3500001', '/home'],
  ['https://other.example/a', '/home'],
  [
    '/docs/Plan.PDF?x=1',
    `/pdf-viewer-view/${encodeURIComponent('https://www.kovarelo.example/docs/Plan.PDF?x=1')}`,
  ],
  [
    '/pdf-viewer-view/https://www.kovarelo.example/docs/plan.pdf',
    `/pdf-viewer-view/${encodeURIComponent('https://www.kovarelo.example/docs/plan.pdf')}`,
  ],
])('the unknown location %s leads to %s', (location, target) => {
  expect(lost().unknown.recover(location)).toBe(target)
})

test('a link of ours inside a lost location opens once, over the home', async () => {
  vi.useFakeTimers()
  const { unknown, opened, pass, block } = lost()
  const url = 'https://www.kovarelo.example/economia/a-12345'
  const location = `/otra/${encodeURIComponent(url)}`
  expect(unknown.recover(location)).toBe('/home')
  expect(unknown.recover(location)).toBe('/home')
  await vi.runAllTimersAsync()
  expect(opened).toEqual([url])
  pass(2_000)
  unknown.recover(`/${url}`)
  await vi.runAllTimersAsync()
  expect(opened).toEqual([url, url])
  pass(2_000)
  block()
  unknown.recover(location)
  await vi.runAllTimersAsync()
  expect(opened).toHaveLength(2)
})
