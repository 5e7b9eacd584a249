import { expect, it } from 'vitest'
import { testArticle } from '../model/testArticles'
import { collectFreeHtmlPreloadUrls } from './collectFreeHtmlPreloadUrls'
import { electionPageAt, electionPageMode } from './electionPages'
import { freeHtmlSources } from './freeHtmlSources'

it('shows each piece once, and none without content', () => {
  const page = 'https://diario.example/tabla.html'
  const keys = freeHtmlSources([
    testArticle({ id: 1, htmlContent: '<b>1</b>', mediaUrl: page }),
    testArticle({ id: 2, mediaUrl: page }),
    testArticle({ id: 3, mediaUrl: ` ${page} ` }),
    testArticle({ id: 4, mediaUrl: '/tabla.html' }),
    testArticle({ id: 5, mediaUrl: '' }),
  ]).map(({ key }) => key)
  expect(keys).toEqual([expect.stringMatching(/^inline-1-/), page])
})

it('loads pages ahead as the boards will ask for them: ours, each once, and no texts', () => {
  const [ours, other] = ['https://diario.example/tabla.html?x=1#a', 'https://otro.example/tabla.html']
  const articles = [
    testArticle({ id: 1, mediaUrl: ours }),
    testArticle({ id: 2, mediaUrl: other }),
    testArticle({ id: 3, mediaUrl: ours }),
    testArticle({ id: 4, htmlContent: '<b>1</b>', mediaUrl: 'https://diario.example/otra.html' }),
  ]
  const boards = [
    { board: 'free-html', name: '', articles },
    { board: 'opening', name: '', articles: [testArticle({ id: 5, mediaUrl: 'https://diario.example/5' })] },
  ]
  const isOurs = (address: string) => address.startsWith('https://diario.example')
  expect(collectFreeHtmlPreloadUrls(boards, isOurs)).toEqual([
    'https://diario.example/tabla.html?x=1&webview&location=home#a',
  ])
})

const switches = {
  isLiveOn: true,
  isPlanBShown: false,
  isPlanBNative: true,
  livePaths: ['/elecciones-envivo/index.html'],
  planBPaths: ['https://diario.example/elecciones-envivo/plan_b/index.html'],
}

it.each([
  ['https://diario.example/Elecciones-EnVivo/index.html/?a=1#b', {}, 'native'],
  ['https://diario.example/elecciones-envivo/index.html', { isLiveOn: false }, 'page'],
  ['https://diario.example/elecciones-envivo/plan_b/index.html', {}, 'hidden'],
  ['https://diario.example/elecciones-envivo/plan_b/index.html', { isPlanBShown: true }, 'native'],
  [
    'https://diario.example/elecciones-envivo/plan_b/index.html',
    { isPlanBShown: true, isPlanBNative: false },
    'page',
  ],
  ['https://diario.example/otra.html', {}, 'page'],
])('%s with %j: %s', (address, changed, mode) => {
  const given = { ...switches, ...changed }
  expect(electionPageMode(electionPageAt(address, given), given)).toBe(mode)
})
