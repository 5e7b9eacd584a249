import { expect, it } from 'vitest'
import type { WebHosts } from '@/features/web/rules/WebHosts'
import {
  extractLoneOwnSiteIframeUrl,
  htmlBlockMaxHeight,
  loneForeignFrame,
  prepareEmbedHtml,
} from './prepareEmbedHtml'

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

const map = 'https://mapas.example/embed?pb=1'
it.each([
  [`<p><iframe src="${map}" width="600" height="450"></iframe></p>`, { address: map, aspectRatio: 4 / 3 }],
  [`<iframe src="${map.slice(6)}" width="100%" height="450"></iframe>`, { address: map, height: 450 }],
  [`<iframe src="${map}"></iframe>`, { address: map }],
  [`<iframe src="${map}"></iframe><p>Fuente: el acueducto</p>`, undefined],
  [`<iframe src="${map}"></iframe><script src="https://mapas.example/a.js"></script>`, undefined],
  ['<iframe src="http://mapas.example/"></iframe>', undefined],
  [infographic, undefined],
])('a frame of others alone: %s', (html, frame) => {
  expect(loneForeignFrame(html, hosts)).toEqual(frame)
})

it.each([
  ['<img src="//a.example/b.png">', '<img src="https://a.example/b.png">'],
  [
    '<a href="https://diario.example/a?b=1#c">d</a>',
    '<a href="https://diario.example/a?b=1&amp;webview#c">d</a>',
  ],
  ['<a href="https://a.example/">d</a>', '<a href="https://a.example/">d</a>'],
  [
    '<iframe src="https://www.instagram.com/p/Ab_1/embed/captioned#x"></iframe>',
    '<blockquote class="instagram-media" data-instgrm-permalink="https://www.instagram.com/p/Ab_1/" data-instgrm-version="14"></blockquote>\n',
  ],
])('prepares %s', (html, prepared) => {
  expect(prepareEmbedHtml(html, hosts, () => false)).toBe(prepared)
})

it('bounds what scrolls within itself', () => {
  expect(htmlBlockMaxHeight('<iframe src="https://www.google.com/maps/embed?pb=1">')).toBe(4_000)
  expect(htmlBlockMaxHeight('<table>')).toBe(60_000)
})
