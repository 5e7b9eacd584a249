import { expect, test } from 'vitest'
import { isRefusedAddress } from '@/platform/openAddress/isRefusedAddress'
import { locationOfPage } from '../arrival/locationOfPage'
import { articleIdFromLink, articleIdFromPayload } from './articleIds'
import { hrefOf } from './hrefOf'
import { isPdfUrl } from './isPdfUrl'
import { linkFields, putUrlFields, queryKeysSummary } from './linkFields'
import { linkKey } from './linkKey'
import {
  isExternalUrl,
  isOpinionSectionUrl,
  isOwnSiteNonTvLink,
  isOwnSiteOrRelativeUri,
  isOwnSiteUrl,
  matchesOwnSiteHost,
  type OwnSite,
} from './ownSite'
import { parseLink } from './parseLink'

const site: OwnSite = {
  siteDomain: 'kovarelo.example',
  tvSiteHost: 'tv.kovarelo.example',
  clubDomain: 'club.brisala.example',
  origin: 'https://www.kovarelo.example',
}
const link = (text: string) => parseLink(text)!

test.each([
  ['www.kovarelo.example', true],
  [' Blogs.Kovarelo.example ', true],
  ['www.club.brisala.example', true],
  ['tv.kovarelo.example', false],
  ['www.tv.kovarelo.example', false],
  ['kovarelo.example.other.example', false],
  ['notkovarelo.example', false],
  ['', false],
])('the host "%s" is ours: %s', (host, expected) => {
  expect(matchesOwnSiteHost(host, site)).toBe(expected)
})

const debates = 'debates.kovarelo.example'

test.each([
  ['https://kovarelo.example/a', true],
  ['http://www.kovarelo.example/a', true],
  ['HTTPS://BLOGS.KOVARELO.EXAMPLE:443/a', true],
  ['https://club.brisala.example/a', true],
  // Another port is another server
  ['https://www.kovarelo.example:8443/a', false],
  ['http://kovarelo.example:443/a', false],
  ['https://club.brisala.example:8090/a', false],
  // What strangers write may have a name below ours
  [`https://${debates}/articulo/1`, false],
  [`http://www.${debates}/articulo/1`, false],
  [`https://a.${debates}./`, false],
  // Other hosts that look like ours
  ['https://kovarelo.example.other.example/', false],
  ['https://kovarelo.example@other.example/', false],
  ['https://other.example\\@kovarelo.example/', false],
  ['https://kovarelo.example%2eother.example/', false],
  ['//kovarelo.example/a', false],
  ['javascript://kovarelo.example/%0aalert(1)', false],
])('%s is a page of ours: %s', (text, expected) => {
  const written = parseLink(text)
  expect(written !== undefined && isOwnSiteUrl(written, { ...site, strangers: () => [debates] })).toBe(
    expected,
  )
})

test('on one machine the ports tell the newspaper and the strangers beside it apart', () => {
  const here: OwnSite = { ...site, siteDomain: 'localhost', origin: 'http://localhost:8080' }
  const isOurs = (text: string) => isOwnSiteUrl(link(text), here)
  expect(isOurs('http://localhost:8080/a')).toBe(true)
  expect(['http://localhost:8090/a', 'http://localhost/a', 'https://localhost/a'].map(isOurs)).toEqual([
    false,
    false,
    false,
  ])
})

test.each([
  ['economia/empresas', true],
  ['https://tv.kovarelo.example/economia', true],
  ['https://club.brisala.example/economia', false],
  ['mailto:yo@kovarelo.example', false],
])('"%s" may name a section: %s', (text, expected) => {
  expect(isOwnSiteOrRelativeUri(link(text), site)).toBe(expected)
})

test.each([
  ['https://www.kovarelo.example/a', true],
  ['https://KOVARELO.example/a', false],
  ['https://tv.kovarelo.example/a', false],
  ['https://other.example/?u=kovarelo.example', false],
  ['https://kovarelo.example.other.example/', false],
  ['https://kovarelo.example@other.example/', false],
  ['https://other.example\\@kovarelo.example/', false],
])('a card may open "%s" inside the app: %s', (text, expected) => {
  expect(isOwnSiteNonTvLink(text, site)).toBe(expected)
})

test.each([
  ['https://www.kovarelo.example/Opinion/columnistas/ana', true],
  ['https://kovarelo.example/opinion/columnistas-invitados', false],
  ['https://blogs.kovarelo.example/opinion/cartas', false],
])('"%s" is an opinion page: %s', (text, expected) => {
  expect(isOpinionSectionUrl(text, site)).toBe(expected)
})

test.each([
  ['https://other.example/a', true],
  ['https://www.kovarelo.example/Sesion/login/kovarelodigital/', true],
  ['https://blogs.kovarelo.example/sesion/login/kovarelodigital', false],
  ['https://kovarelo.example/economia/a-12345', false],
  ['mailto:yo@other.example', false],
  ['kovarelo://home', false],
])('"%s" must leave the app: %s', (text, expected) => {
  expect(isExternalUrl(link(text), site)).toBe(expected)
})

test.each([
  ['https://kovarelo.example/a.PDF?x=1', true],
  ['https://kovarelo.example/a.pdf#page=2', true],
  ['https://kovarelo.example/a%2Epdf', true],
  ['https://kovarelo.example/pdf/a', false],
  ['https://kovarelo.example/%E0%A4%A', false],
  ['', false],
])('"%s" is a PDF: %s', (text, expected) => {
  expect(isPdfUrl(text)).toBe(expected)
})

test('links that open the same thing have the same key', () => {
  const key = linkKey(link('https://www.Kovarelo.example/Economia/?b=2&a=1#top'))
  expect(key).toBe('https://www.kovarelo.example/economia?a=1&b=2')
  expect(linkKey(link('HTTPS://www.kovarelo.example/economia?a=1&b=2'))).toBe(key)
  expect(linkKey(link('https://kovarelo.example/economia?a=1&b=2'))).not.toBe(key)
  expect(linkKey(link('/home/'))).toBe(':///home')
})

test('diagnostics name at most twelve query keys and never a secret one', () => {
  const query = (keys: string[]) => queryKeysSummary(link(`/home?${keys.map((key) => `${key}=1`).join('&')}`))
  expect(query(['utm_source', 'Access_Token', '+', 'sessionId'])).toBe('utm_source,redacted_2')
  const many = Array.from({ length: 14 }, (_, index) => `q${String.fromCharCode(97 + index)}`)
  expect(query(many)).toBe([...many.slice(0, 12), 'more_2'].join(','))
  expect(queryKeysSummary(link('/home'))).toBe('none')
  expect(linkFields(link('https://kovarelo.example/a?id=5&access_token=abc')).url).toBe(
    'https://kovarelo.example/a?id=5&access_token=[REDACTED]',
  )
  const fields = {}
  putUrlFields(fields, 'link', link('https://kovarelo.example/economia/12345?id=5'))
  expect(fields).toMatchObject({ link_scheme: 'https', link_path: '/economia/:id', link_query_keys: 'id' })
})

test.each([
  [{ idNoticia: ' 12345 ' }, 12345],
  [{ idNoticia: 'x', id: 7.9 }, 7],
  [{ id: 5, isClubBrisala: true }, undefined],
  [{ id: 5, isClubBrisala: 'true' }, 5],
  [{ launchUrl: '', url: 'https://www.kovarelo.example/economia/plan-de-2026-345678' }, 345678],
  [{ url: 'https://club.brisala.example/oferta-345678' }, undefined],
  [{ idNoticia: ' 2026: el plan 345678 ' }, 345678],
  [{ id: 12.9 }, 12],
])('the notification %o is about article %s', (payload, id) => {
  expect(articleIdFromPayload(payload, site)).toBe(id)
})

test('article numbers are read from links of the site only', () => {
  expect(articleIdFromLink('https://other.example/a-345678', site)).toBeUndefined()
  expect(articleIdFromLink('/economia/a-345678', site)).toBe(345678)
  for (const other of ['/economia/a-345', '/elecciones-colombia-2026/resultados'])
    expect(articleIdFromLink(other, site)).toBeUndefined()
})

test.each([
  ['javascript:alert(1)', true],
  [' java\nscript:alert(1)', true],
  ['\u0001DATA:text/html,1', true],
  ['intent://scan#Intent;end', true],
  ['https://kovarelo.example/?u=javascript:1', false],
  ['mailto:yo@kovarelo.example', false],
  ['/home', false],
])('the address %j is refused: %s', (address, expected) => {
  expect(isRefusedAddress(address)).toBe(expected)
})

test.each([
  ['https://www.kovarelo.example/economia/plan-345678', '/home/article-detail/345678'],
  ['/economia/plan-345678', '/home/article-detail/345678'],
  ['https://www.kovarelo.example/a.pdf', '/pdf-viewer-view/https%3A%2F%2Fwww.kovarelo.example%2Fa.pdf'],
  ['https://www.kovarelo.example/ayuda', '/render-web-view/https%3A%2F%2Fwww.kovarelo.example%2Fayuda'],
  ['https://other.example/a-345678', undefined],
  ['//other.example/a-345678', undefined],
  ['javascript:alert(1)', undefined],
])('a tap on "%s" leads to %s', (text, location) => {
  expect(
    locationOfPage(text, { site, isExpressSection: () => false, sectionLocation: () => undefined }),
  ).toBe(location)
})

test.each([
  ['https://www.kovarelo.example/economia/plan-345678?webview&a=1#b', '/economia/plan-345678?a=1#b'],
  ['economia/empresas', '/economia/empresas'],
  ['/home', '/home'],
  ['https://other.example/a', 'https://other.example/a'],
  ['www.other.example/a b', 'https://www.other.example/a%20b'],
  ['www.señal.example:81/a', 'https://www.xn--seal-hqa.example:81/a'],
  ['/files/el informe.pdf', '/files/el%20informe.pdf'],
  ['mailto:yo@kovarelo.example', 'mailto:yo@kovarelo.example'],
  ['tel:+57 601 294', 'tel:+57%20601%20294'],
  ['java\nscript:alert(1)', undefined],
  ['', undefined],
])('a browser shows the link "%s" as %s', (text, href) => {
  expect(hrefOf(text, site)).toBe(href)
})
