import { afterEach, expect, it } from 'vitest'
import { setLogWriter } from '@/core/diagnostics/log'
import { testArticle } from '../../model/testArticles'
import { type CardName, tapCard } from './tapCard'

afterEach(() => setLogWriter(undefined))

it.each<[CardName | undefined, string, string]>([
  ['FormatOne', '👆 Main widget tapped (FormatOne)', '✅ onTap callback executed (FormatOne)'],
  ['FormatTwo', 'Main widget tapped (FormatTwo)', 'onTap callback executed (FormatTwo)'],
  [undefined, 'Main widget tapped', 'onTap callback executed'],
])('a tap on %s stands between its two lines', (card, before, after) => {
  const lines: string[] = []
  setLogWriter((line) => lines.push(line))
  tapCard(testArticle({ id: 5, title: 'Lluvias' }), ({ id }) => lines.push(`opens ${id}`), card)
  expect(lines).toEqual([
    `[WIDGET_TAP_FLOW] ${before} - ArticleId: 5, Title: Lluvias`,
    'opens 5',
    `[WIDGET_TAP_FLOW] ${after}`,
  ])
})
