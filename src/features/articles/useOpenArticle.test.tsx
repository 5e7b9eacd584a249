// @vitest-environment happy-dom
import { renderHook } from '@testing-library/react'
import { expect, test } from 'vitest'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { RouterScope } from '@/navigation/RouterScope'
import { ArticlesScope } from './ArticlesScope'
import { useOpenArticle } from './useOpenArticle'

const site = 'https://diario.example/'

test.each([
  ['an article', { id: 7, type: 'article', url: `${site}vida/x-7` }, '/home/article-detail/7'],
  [
    'what editors have written by hand',
    { id: 'manualId', type: 'article', url: `${site}vida` },
    `${site}vida`,
  ],
  ['a recipe', { id: 9, type: 'receta', url: `${site}x-34567` }, `/home/article-web-view/${site}x-34567`],
  ['a page of others', { id: 0, type: 'externo', url: 'https://otros.example/' }, 'https://otros.example/'],
])('a card leads to %s', (_, item, expected) => {
  let opened = ''
  const open = (address: string) => {
    opened = decodeURIComponent(address)
  }
  const { result } = renderHook(useOpenArticle, {
    wrapper: ({ children }) => (
      <RouterScope router={{ push: open } as never}>
        <ArticlesScope services={{ openLink: open, environment: { apiUrl: site } } as never}>
          {children}
        </ArticlesScope>
      </RouterScope>
    ),
  })
  result.current(articleFromJson(item))
  expect(opened).toBe(expected)
})
