import { expect, it } from 'vitest'
import { parseHtml } from './parseHtml'
import { readMoreLinkOf } from './readMoreLink'

it.each([
  [
    '<p>&nbsp;(Lea además: <a href="/a-1"><b>Otro</b> tema</a>)</p>',
    { label: 'Lea además', title: 'Otro tema', href: '/a-1' },
  ],
  ['<a href="/a-1">Otro tema</a>', { label: 'Lea también', title: 'Otro tema', href: '/a-1' }],
  [
    '<p>(Lea: <a href="/a-1">Uno</a> <a href="/a-1">y dos</a>)</p>',
    { label: 'Lea', title: 'Uno y dos', href: '/a-1' },
  ],
  ['<p><a href="mailto:ana@diario.example">ana@diario.example</a></p>', undefined],
  ['<p><a href="https://x.com/ana">@ana</a></p>', undefined],
  ['<p>Según <a href="/a-1">el informe</a>.</p>', undefined],
  ['<p>(Lea: <a href="/a-1">A</a> y <a href="/b-2">B</a>)</p>', undefined],
  ['<p>(Lea la letra pequeña)</p>', undefined],
])('%s', (html, link) => {
  expect(readMoreLinkOf(parseHtml(html))).toEqual(link)
})
