import { expect, it } from 'vitest'
import { testArticle } from '../model/testArticles'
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
