import { describe, expect, test } from 'vitest'
import { backWay, fallbackLocation } from './backWays'
import { type Browsed, decideNavigation } from './decideNavigation'
import { decideStart } from './decideStart'
import { decodeInlineImageDataUrl } from './inlineImage'
import { sanitizeUrlForLog } from './logAddress'
import { isRepeatedExternalLaunch } from './outsideLinks'
import { type Outcome, testLinks } from './testLinks'
import type { WebHosts } from './WebHosts'

const site = 'https://www.kovarelo.test'
const charter = 'https://www.debates.example/es/blog-posts/moderacion'
const hosts: WebHosts = {
  siteDomain: 'kovarelo.test',
  tvSiteHost: 'tv.kovarelo.example',
  clubDomain: 'club.brisala.example',
  origin: site,
  helpDeskHost: 'ayuda.example',
  sessionHost: 'seg.kovarelo.test',
  printedEditionHost: 'impreso.example',
  magazineHost: 'revistas.example',
  imageHost: '',
  charter: () => charter,
  seesAllLinks: true,
}
const page: Browsed = {
  hosts,
  isSignedIn: false,
  initialAddress: `${site}/ayuda?webview`,
  origin: '',
  address: `${site}/ayuda?webview`,
  userNavigated: false,
  closeOnFinish: false,
  savesInlineImages: true,
}
const tap = (address: string, changes: Partial<Browsed> = {}) =>
  decideNavigation({ address, isTap: true }, { ...page, ...changes })

const filled = (text: string) => text.replaceAll('{site}', site).replaceAll('{host}', 'kovarelo.test')

test('whom an article sends to its page of the site finds that, and other articles in the app', () => {
  const version = { initialAddress: `${site}/vida/el-agua-3500001`, origin: 'site_version' }
  expect(tap(`${site}/vida/el-agua-3500001?webview`, version).do).toBe('show')
  expect(tap(`${site}/vida/el-aire-3500002`, version).do).toBe('openArticle')
})

describe('a tap on a link in a page of the site', () => {
  const outcomes: Record<ReturnType<typeof tap>['do'], Outcome> = {
    show: 'page',
    openArticle: 'article',
    openPlace: 'article',
    openDocument: 'document',
    openApp: 'outside',
    openOutside: 'outside',
    signIn: 'signIn',
    makeKnown: 'nothing',
    scrollToSection: 'placeInPage',
    refuse: 'refused',
    saveImage: 'refused',
    close: 'nothing',
    nothing: 'nothing',
  }
  /** An article is looked for before it is shown; these are none. */
  const isNoArticle = (address: string) => /99999/.test(address)

  test.each(testLinks)('%s: %s', (written, outcome, becomes) => {
    const decision = tap(filled(written))
    // The web view itself does nothing with a script's address.
    if (written.startsWith('javascript:')) return expect(decision.do).toBe('refuse')
    expect(isNoArticle(written) && decision.do === 'openArticle' ? 'page' : outcomes[decision.do]).toBe(
      outcome,
    )
    if (becomes && !written.startsWith('whatsapp:'))
      expect(decision).toMatchObject({ address: filled(becomes) })
  })
})

test('a page can’t send readers away by itself, nor open other pages with a word about them', () => {
  const byItself = (address: string) => decideNavigation({ address, isTap: false }, page).do
  expect(byItself('https://www.example.org/')).toBe('nothing')
  expect(byItself('file:///etc/passwd')).toBe('nothing')
  expect(byItself('market://details?id=com.example')).toBe('nothing')
  expect(byItself('data:image/png;base64,iVBORw0KGgo=')).toBe('nothing')
  expect(byItself(`${site}/horoscopo`)).toBe('show')
})

test.each([
  [
    'the specials scroll',
    `${site}/especiales#cultura`,
    { address: `${site}/especiales?webview` },
    'scrollToSection',
  ],
  ['the site doesn’t know a signed-in reader yet', `${site}/login`, { isSignedIn: true }, 'makeKnown'],
  [
    'the debate’s login is a step of the site',
    `${site}/login?logora_redirect=1`,
    { isSignedIn: true },
    'show',
  ],
  [
    'so is the login of one’s own data',
    `${site}/login`,
    { isSignedIn: true, initialAddress: `${site}/zona-usuario/configurar-mis-datos` },
    'show',
  ],
  ['an account flow ends', `${site}/zona-usuario/recarga`, { closeOnFinish: true }, 'close'],
  ['the content system ends it', `${site}/kovarelocms/redirector/home/parent`, {}, 'close'],
  ['the rules of the debate stay inside', charter, { origin: 'article_comments' }, 'show'],
  ['but only for those who came from it', charter, {}, 'openOutside'],
  [
    'what people write there does not',
    'https://www.debates.example/articulo/1',
    { origin: 'article_comments' },
    'openOutside',
  ],
  [
    'the affinity test gives a picture away',
    'data:image/png;base64,iVBORw0KGgo=',
    { address: `${site}/elecciones-colombia-2026/afinidad-electoral?webview` },
    'saveImage',
  ],
  ['the sign-on passes by', 'https://seg.kovarelo.test/api/authenticate-user?a=1', {}, 'show'],
  [
    'a benefit of the club may have the number of an article',
    'https://club.brisala.example/ofertas/1234',
    {},
    'show',
  ],
  ['so may an answer of the help desk', 'https://ayuda.example/articulos/3500101', {}, 'show'],
  ['the club has a sign-in of its own', 'https://club.brisala.example/login', {}, 'show'],
  ['another server has its name', 'https://seg.kovarelo.test:8443/api/authenticate-user', {}, 'openOutside'],
] as const)('%s', (_, address, changes, outcome) => {
  expect(tap(address, changes).do).toBe(outcome)
})

describe('where nobody watches the links of a page of another origin', () => {
  const browser = { ...hosts, seesAllLinks: false }
  const start = (address: string) => decideStart(address, { hosts: browser, origin: '', isSignedIn: false })

  test.each([
    [`${site}/horoscopo`, 'show'],
    ['http://kovarelo.test/horoscopo', 'show'],
    ['https://revistas.example/', 'show'],
    ['https://club.brisala.example/', 'show'],
    ['https://blogs.kovarelo.test/', 'openOutside'],
    ['https://www.kovarelo.test:8443/', 'openOutside'],
    ['https://revistas.example:8443/', 'openOutside'],
  ])('%s: %s', (address, expected) => {
    expect(start(address)).toBe(expected)
  })

  test('the site is asked for at its own origin, however a link writes it', () => {
    expect(tap('http://kovarelo.test/ayuda?a=1#b', { hosts: browser })).toMatchObject({
      do: 'show',
      address: `${site}/ayuda?a=1&webview#b`,
    })
  })
})

test.each([
  [`${site}/horoscopo`, '', 'show'],
  [`${site}/a.pdf`, '', 'openDocument'],
  [`${site}/login?logora_redirect=x`, '', 'signIn'],
  [`${site}/registro`, '', 'signIn'],
  ['https://club.brisala.example/login', '', 'show'],
  ['https://club.brisala.example/oferta', '', 'show'],
  ['https://revistas.example/?email=x', '', 'show'],
  ['https://tv.kovarelo.example/', '', 'openOutside'],
  ['https://www.example.org/', '', 'openOutside'],
  ['https://www.debates.example/', 'article_comments', 'openOutside'],
  [charter, 'article_comments', 'show'],
  ['not found', '', 'leave'],
  ['javascript:alert(1)', '', 'leave'],
])('the browser opened with %s (%s): %s', (address, origin, start) => {
  expect(decideStart(address, { hosts, origin, isSignedIn: false })).toBe(start)
})

describe('the way back', () => {
  const from = (changes: Partial<Parameters<typeof backWay>[0]>) =>
    backWay({
      hosts,
      initialAddress: `${site}/ayuda?webview`,
      origin: '',
      backPolicy: '',
      address: changes.initialAddress ?? `${site}/ayuda?webview`,
      canGoBack: false,
      hasFollowedLink: true,
      isSignedIn: true,
      hasPageBelow: true,
      ...changes,
    })
  const listing = `${site}/opinion/cartas`
  const letter = `${listing}/el-agua-3500101`

  test.each([
    ['to the page below', {}, { to: 'pageBelow' }],
    ['a page back inside', { canGoBack: true, address: `${site}/boletines` }, { to: 'pageBefore' }],
    [
      'out of the first page, however many have led there by themselves',
      { canGoBack: true, hasFollowedLink: false },
      { to: 'pageBelow' },
    ],
    [
      'home from the lists of opinion',
      { initialAddress: listing, backPolicy: 'Home' },
      { to: 'location', location: '/home' },
    ],
    [
      'to the list from a piece in it',
      { initialAddress: listing, backPolicy: 'home', address: letter, canGoBack: true },
      { to: 'pageBefore' },
    ],
    [
      'to the front page from a letter that was opened there',
      { initialAddress: letter },
      { to: 'pageBelow' },
    ],
    [
      'to its list from a letter that somebody sent',
      { initialAddress: letter, hasPageBelow: false },
      { to: 'address', address: `${listing}?webview` },
    ],
    [
      'out of the reader’s data',
      { initialAddress: `${site}/zona-usuario/mis-datos`, canGoBack: true },
      { to: 'pageBelow' },
    ],
    ['to the article from its debate', { origin: 'article_comments', canGoBack: true }, { to: 'pageBelow' }],
    [
      'also from where the debate has led by itself',
      { origin: 'article_comments', canGoBack: true, hasFollowedLink: false, address: `${site}/normas` },
      { to: 'pageBelow' },
    ],
    ['home when nothing lies below', { hasPageBelow: false }, { to: 'location', location: '/home' }],
    [
      'for a guest to where the app begins',
      { hasPageBelow: false, isSignedIn: false },
      { to: 'location', location: '/tour' },
    ],
  ] as const)('%s', (_, changes, way) => {
    expect(from(changes)).toEqual(way)
  })

  test('leads to the profile only for those who came from there', () => {
    const leave = (origin: string, backPolicy: string) =>
      fallbackLocation({ origin, backPolicy, isSignedIn: true })
    expect(leave('Preferences ', 'preferences')).toBe('/home-profile')
    expect(leave('preferences', 'home')).toBe('/home')
  })
})

test('partners are asked for the address that their own page has written', () => {
  const address = 'https://revistas.example/alzada?firma=a1'
  expect(tap(address)).toMatchObject({ do: 'show', address })
})

test('the rules of the debate are found where the service’s own links miss them', () => {
  for (const written of ['https://debates.example/es/blog-posts/moderation', charter])
    expect(tap(written, { origin: 'article_comments' })).toMatchObject({ do: 'show', address: charter })
})

test('the same app opens once for a tap, however often it is reported', () => {
  const last = { address: 'https://wa.me/57300', at: 1_000 }
  expect(isRepeatedExternalLaunch('whatsapp://send?text=a', 2_900, last)).toBe(true)
  expect(isRepeatedExternalLaunch('whatsapp://send?text=a', 3_100, last)).toBe(false)
  expect(isRepeatedExternalLaunch('tel:1', 1_100, { address: 'tel:2', at: 1_000 })).toBe(false)
})

test('pictures that a page has drawn', () => {
  expect(decodeInlineImageDataUrl('DATA:image/svg+xml;charset=utf-8;base64, aGk%3D ', 7)).toEqual({
    name: 'afinidad-electoral-7.svg',
    mimeType: 'image/svg+xml',
    base64: 'aGk=',
  })
  for (const nothing of ['data:image/png;base64,', 'data:text/html;base64,aGk=', 'data:image/png,aGk='])
    expect(decodeInlineImageDataUrl(nothing, 7)).toBeUndefined()
})

test('the log never sees the values of a query', () => {
  expect(sanitizeUrlForLog(`${site}/login?code=secret&state=1#top`)).toBe(`${site}/login?code&state#top`)
  expect(sanitizeUrlForLog('')).toBe('n/a')
})
