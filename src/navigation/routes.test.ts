import { expect, test } from 'vitest'
import { locationOf, placeOf } from './location'
import { landingLocation } from './placeRules'
import { routes } from './routes'

const web = (url: string) => `/render-web-view/${encodeURIComponent(url)}`

test('every route is found at its own address', () => {
  const params = {
    idArticle: 5,
    idBenefit: 6,
    challengeId: 'reto-7',
    url: 'https://kovarelo.example/a?b=c&d',
  }
  for (const { name } of routes) {
    const place = placeOf(locationOf(name, params))
    expect(place?.route.name).toBe(name)
    for (const [key, value] of Object.entries(place!.params)) {
      expect(value).toBe(String(params[key as keyof typeof params]))
    }
  }
})

test.each([
  ['/home/', 'home'],
  ['/home?section=deportes', 'home'],
  ['/detail-challenge-view/12', 'detail-challenge-view-by-id'],
  ['/chatbot/response', 'chatbot-response'],
  ['/home/article-detail/', undefined],
  ['/nada', undefined],
  ['https://other.example/home', undefined],
  ['//other.example/home', undefined],
  ['javascript:/home', undefined],
])('%s is %s', (location, name) => {
  expect(placeOf(location)?.route.name).toBe(name)
})

test.each([
  ['an id that is no number', '/home/article-detail/abc'],
  ['a missing extra', '/board-videos-player'],
  ['a section without a name', '/subsection-news'],
  ['a script', web('javascript:alert(1)')],
  ['a hidden script', web('java\tscript:alert(1)')],
  ['a script, encoded twice', web(encodeURIComponent('javascript:alert(1)'))],
  ['a file', web('file:///etc/passwd')],
  ['data', '/pdf-viewer-view/data%3Atext%2Fhtml%2C1'],
  ['a foreign page', web('https://other.example/')],
  ['a location that nobody knows', '/nada'],
])('an address with %s leads to the home', (_, location) => {
  const mayShowFromOutside = (url: string) => url.startsWith('https://kovarelo.example/')
  expect(landingLocation(location, undefined, { mayShowFromOutside }, true)).toBe('/home')
})

test('an article from outside keeps its own addresses only', () => {
  const mayShowFromOutside = (url: string) => url.startsWith('https://kovarelo.example/')
  const landing = (query: string, isFromOutside = true) =>
    landingLocation(`/home/article-detail/3500101${query}`, undefined, { mayShowFromOutside }, isFromOutside)
  const foreign =
    '?returnUrl=https%3A%2F%2Fother.example&isFromPush=true&imageUrl=https%3A%2F%2Fother.example'
  expect(landing(foreign)).toBe('/home/article-detail/3500101?isFromPush=true')
  expect(landing('?returnUrl=https%3A%2F%2Fother.example')).toBe('/home/article-detail/3500101')
  const own = '?returnUrl=https%3A%2F%2Fkovarelo.example%2Fopinion'
  expect(landing(own)).toBe(`/home/article-detail/3500101${own}`)
  expect(landing(foreign, false)).toBe(`/home/article-detail/3500101${foreign}`)
})

test('what the app itself opens may be a foreign page, and a section page opens from its name', () => {
  const foreign = web('https://other.example/')
  expect(landingLocation(foreign, undefined, { mayShowFromOutside: () => false })).toBe(foreign)
  const section = '/subsection-news?section=economia%2Fempresas'
  expect(landingLocation(section, undefined, {})).toBe(section)
})

test('redirects that chase each other end at the home', () => {
  const redirect = ({ path }: { path: string }) => (path === '/login' ? '/register' : '/login')
  expect(landingLocation('/login', undefined, { redirect })).toBe('/home')
})
