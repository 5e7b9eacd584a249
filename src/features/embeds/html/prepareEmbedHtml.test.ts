import { expect, it, vi } from 'vitest'
import type { WebHosts } from '@/features/web/rules/WebHosts'
import { extractLoneOwnSiteIframeUrl, htmlBlockMaxHeight, prepareEmbedHtml } from './prepareEmbedHtml'

vi.mock('@/platform/requests/secured', () => import('@/platform/requests/secured.native'))

const hosts = { siteDomain: 'diario.example', helpDeskHost: '' } as WebHosts
const infographic = '<iframe src="//www.diario.example/infografias/agua-12/index.html" width="100%"></iframe>'

it.each([
  [`${infographic} &nbsp;<br>`, 'https://www.diario.example/infografias/agua-12/index.html'],
  [`${infographic}<p>Fuente: el acueducto</p>`, undefined],
  [infographic + infographic, undefined],
  [
    '<iframe src="https://diario.example/elecciones-2026/mapa"></iframe>',
    'https://diario.example/elecciones-2026/mapa',
  ],
  ['<iframe src="https://diario.example/otra"></iframe>', undefined],
  ['<iframe src="https://otrodiario.example/infografias/agua/"></iframe>', undefined],
])('a page of ours alone, in place of its frame: %s', (html, address) => {
  expect(extractLoneOwnSiteIframeUrl(html, hosts)).toBe(address)
})

it.each([
  ['<img src="//a.example/b.png">', '<img src="https://a.example/b.png">'],
  ['<img src="http://a.example/b.png">', '<img src="https://a.example/b.png">'],
  [
    '<a href="https://diario.example/a?b=1#c">d</a>',
    '<a href="https://diario.example/a?b=1&amp;webview#c">d</a>',
  ],
  [
    '<a href="https://diario.example/a?b=1&#38;c=2">d</a>',
    '<a href="https://diario.example/a?b=1&amp;c=2&amp;webview">d</a>',
  ],
  ['<a href="https://a.example/">d</a>', '<a href="https://a.example/">d</a>'],
  [
    '<iframe src="https://www.instagram.com/p/Ab_1/embed/captioned#x"></iframe>',
    '<blockquote class="instagram-media" data-instgrm-permalink="https://www.instagram.com/p/Ab_1/" data-instgrm-version="14"></blockquote>\n',
  ],
  [
    '<iframe src="https://www.facebook.com/plugins/post.php?href=a&amp;width=500" width="500"></iframe>',
    '<iframe src="https://www.facebook.com/plugins/post.php?href=a&amp;width=auto" width="500"></iframe>',
  ],
  [
    '<div class="fb-post" data-href="https://a.example/" data-width="500"></div>',
    '<div class="fb-post" data-href="https://a.example/" data-width="auto"></div>',
  ],
])('prepares %s', (html, prepared) => {
  expect(prepareEmbedHtml(html, hosts, () => false)).toBe(prepared)
})

it('bounds what scrolls within itself', () => {
  expect(htmlBlockMaxHeight('<iframe src="https://www.google.com/maps/embed?pb=1">')).toBe(4_000)
  expect(htmlBlockMaxHeight('<table>')).toBe(60_000)
})
