import { expect, it, vi } from 'vitest'
import type { Article } from '@/features/news/model/Article'
import { testArticle } from '../model/testArticles'
import { BoardItemOpener } from './BoardItemOpener'
import { boardItemParameters } from './boardItemAnalytics'

function opener(turn?: Promise<unknown>) {
  const calls: string[] = []
  const logEvent = vi.fn()
  const router = {
    location: '/home',
    push: (location: string, extra?: unknown) =>
      void calls.push(`push ${location} ${JSON.stringify(extra ?? null).slice(0, 24)}`),
  }
  const opener = new BoardItemOpener({
    router,
    coordinator: {
      runAppNavigation: async (_label, action) => {
        await turn
        await action()
      },
    },
    links: {
      openSectionLink: (url) => url.endsWith('/economia') && calls.push(`section ${url}`) > 0,
      isOwnSiteNonTvLink: (url) => url.includes('site.example'),
      isOpinionSectionUrl: (url) => url.includes('/opinion/'),
      handleUrl: async (url) => void calls.push(`url ${url}`),
    },
    analytics: { logEvent },
  })
  return { opener, calls, router, logEvent }
}

const site = 'https://site.example'

it.each<[string, Partial<Article>, string]>([
  [
    'an article',
    { id: 5, image: 'a b&c' },
    'push /home/article-detail/5?imageUrl=a+b%26c {"article":{"id":5',
  ],
  ['a section', { type: 'link', mediaUrl: `${site}/economia` }, `section ${site}/economia`],
  ['a page of ours', { type: 'juego', mediaUrl: `${site}/juego` }, 'push /render-web-view/'],
  [
    'an opinion page',
    { type: 'caricatura', mediaUrl: `${site}/opinion/caricaturas/a` },
    '{"backPolicy":"home"}',
  ],
  ['another site', { type: 'externo', mediaUrl: 'https://a.example' }, 'url https://a.example'],
  ['an article without a number', { id: 0, mediaUrl: 'https://a.example' }, 'url https://a.example'],
])('opens %s', async (_, fields, expected) => {
  const { opener: cards, calls } = opener()
  await cards.navigateToDetail(testArticle(fields))
  expect(calls).toHaveLength(1)
  expect(calls[0]).toContain(expected)
})

it('tells nobody of what is opened elsewhere than from the home', async () => {
  const { opener: cards, calls, logEvent } = opener()
  await cards.open(testArticle({ id: 5 }))
  await cards.openArticle(testArticle({ id: 6, type: 'galeria' }))
  expect(calls.map((call) => call.split('?')[0])).toEqual([
    expect.stringContaining('push /home/article-detail/5'),
    expect.stringContaining('push /home/article-detail/6'),
  ])
  expect(logEvent).not.toHaveBeenCalled()
})

it('opens nothing once the screen of the card is gone', async () => {
  const { opener: cards, calls, router } = opener(Promise.resolve())
  const opening = cards.navigateToDetail(testArticle({ id: 5 }))
  router.location = '/playlist'
  await opening
  expect(calls).toEqual([])
})

it('opens a related link without a number by its address', async () => {
  const { opener: cards, calls } = opener()
  await cards.openRelatedLink({ href: '/vida/titulo-77', text: '', type: 'article' })
  await cards.openRelatedLink({ href: '/vida/titulo', text: '', type: 'article' })
  expect(calls).toEqual(['push /home/article-detail/77 null', 'url /vida/titulo'])
})

it('tells the analytics where the reader found what', () => {
  const article = testArticle({
    id: 5,
    title: ' Título ',
    section: 'Economía',
    category: 'Empresas',
    type: 'article',
  })
  expect(boardItemParameters(article, '')).toEqual({
    screen_name: 'Portada',
    Articulo_ID: '5',
    Articulo_Titulo: 'Titulo',
    Articulo_Seccion: 'Economia',
    Articulo_Subseccion: 'Empresas',
    Articulo_Page_Path: 'Economia/Empresas',
    Articulo_Tipo_Contenido: 'Article',
    Articulo_Ubicacion_Principal: 'Home',
    Articulo_Board: 'Home',
  })
  expect(boardItemParameters({ ...article, category: 'economía' }, '').Articulo_Page_Path).toBe('Economia')
})
