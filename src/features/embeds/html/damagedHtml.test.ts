import { expect, test } from 'vitest'
import { extractIframeSrc } from '@/features/news/detail/embedSources'
import { frameSizeIn } from '@/features/news/detail/frameTag'
import { blocksAroundFilms, blocksInParagraph } from '@/features/news/detail/pastedBlocks'
import { pastedCode } from '@/features/news/html/pastedCode'
import { stripHtmlToText } from '@/features/news/html/stripHtmlToText'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import type { WebHosts } from '@/features/web/rules/WebHosts'
import { partsAroundFrames } from './partsAroundFrames'
import { extractLoneOwnSiteIframeUrl, prepareEmbedHtml } from './prepareEmbedHtml'

const hosts = { siteDomain: 'diario.example', helpDeskHost: '' } as WebHosts

/** What takes a step for each pair of letters would need minutes for these. */
test.each([
  ['frames that never end', '<iframe src="x" '],
  ['tags that never end', '<a '],
  ['remarks in a style that never end', '<style>/*'],
  ['brackets', '<'],
  ['blanks', '< '],
  ['posts that never end', '<blockquote class="twitter-tweet">'],
  ['tables within tables', '<table></td>'],
  ['former players that never end', '<embed src="youtube.com/v/" '],
])('half a million letters of %s hold up nobody', (_, piece) => {
  const html = piece.repeat(500_000 / piece.length)
  const start = performance.now()
  extractLoneOwnSiteIframeUrl(html, hosts)
  prepareEmbedHtml(html, hosts, () => false)
  partsAroundFrames(`${html}<iframe src="https://mapas.example">`, hosts)
  stripHtmlToText(html)
  extractIframeSrc(html)
  frameSizeIn(html)
  blocksAroundFilms(pastedCode(html))
  blocksInParagraph(pastedCode(html))
  articleFromJson({ type: 'html', content: html, html, title: html })
  expect(performance.now() - start).toBeLessThan(10_000)
})
