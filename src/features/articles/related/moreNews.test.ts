import { expect, it } from 'vitest'
import type { ArticleBlock } from '@/features/news/detail/ArticleBlock'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { articleDetailFromJson } from '@/features/news/detail/articleDetailFromJson'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import type { SideModule, SideModuleItem } from '../data/SideModule'
import { visibleSideModules, withoutRepeatedMoreNews } from './moreNews'

const related = (title: string, articles = [articleFromJson({ id: 9 })]): ArticleBlock => ({
  type: 'relatedArticle',
  data: { title, articles },
})
const suggestion = (id: number): SideModuleItem => ({ kind: 'article', article: articleFromJson({ id }) })
const modules = ['Lo más noticias', 'Póngase al día', 'MAS NOTICIAS', 'Solo este'].map(
  (name): SideModule => ({
    board: 'article-suggestions',
    name,
    items: name === 'Solo este' ? [suggestion(1)] : [suggestion(1), suggestion(2)],
  }),
)
const articleWith = (blocks: ArticleBlock[]) => ({ ...articleDetailFromJson({ id: 1, title: 'T' }), blocks })

it('shows "Más noticias" once in all', () => {
  const blocks = [related('Otros temas'), related('Más Noticias'), related('MÁS NOTICIAS')]
  const kept = withoutRepeatedMoreNews(blocks)
  expect(kept).toEqual(blocks.slice(0, 2))

  const shown = (article: ArticleDetail) => visibleSideModules(modules, article, true).map(({ name }) => name)
  expect(shown(articleWith(blocks))).toEqual(['Póngase al día'])
  for (const nothing of [[], [related('Más noticias', [])]])
    expect(shown(articleWith(nothing))).toEqual(['Lo más noticias', 'Póngase al día'])
})

it('does not repeat the article nor what its text recommends', () => {
  const items = (blocks: ArticleBlock[]) =>
    visibleSideModules(modules, articleWith(blocks), true).map((module) => module.items)
  expect(items([])[0]).toEqual([suggestion(2)])
  const recommended: ArticleBlock = {
    type: 'relatedArticle',
    data: { title: 'Otros temas', articles: [articleFromJson({ id: 2, title: 'Otro nombre' })] },
  }
  expect(items([recommended])).toEqual([])
})

it('invites to the channel only where the newspaper has one', () => {
  const card = (url: string): SideModuleItem => ({
    kind: 'link',
    card: { image: '', title: 'T', text: '', url },
  })
  const [toChannel, toPage] = [card(''), card('/boletines')]
  const lists = [[toChannel], [toChannel, toPage]].map((items) => ({
    board: 'b',
    name: 'Ponte al día',
    items,
  }))
  const shown = (hasChannel: boolean) =>
    visibleSideModules(lists, articleWith([]), hasChannel).map(({ items }) => items)
  expect(shown(true)).toEqual([[toChannel], [toChannel, toPage]])
  expect(shown(false)).toEqual([[toPage]])
})
