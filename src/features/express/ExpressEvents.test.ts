import { expect, test, vi } from 'vitest'
import { expressNewsItemFromJson } from './data/ExpressNewsItem'
import { ExpressEvents } from './ExpressEvents'

test('a news for subscribers only is counted as one', () => {
  const logArticleView = vi.fn()
  const unheard = vi.fn()
  const events = new ExpressEvents({
    logEvent: unheard,
    tellCampaigns: unheard,
    logPageView: unheard,
    logArticleView,
  })
  for (const premium of [true, false])
    events.viewed(expressNewsItemFromJson({ id: 7, title: 'Sube el río', premium }))
  expect(logArticleView.mock.calls.map(([, told]) => told)).toMatchObject([
    { Articulo_Bloqueo: 'Cerrado', Articulo_Clase_Contenido: 'Premium' },
    { Articulo_Bloqueo: 'Abierto', Articulo_Clase_Contenido: 'Estandar' },
  ])
})

test('a shared news names its day, and one that is opened the date of the feed', () => {
  const logEvent = vi.fn()
  const events = new ExpressEvents({
    logEvent,
    tellCampaigns: logEvent,
    logArticleView: vi.fn(),
    logPageView: vi.fn(),
  })
  const item = expressNewsItemFromJson({
    id: 7,
    title: 'Sube el río',
    url: '/n',
    date: '2024-03-05T10:00:00',
  })
  events.shared(item)
  events.shared({ ...item, date: 'ayer' })
  events.articleOpened(item, 2)
  const [shared, undated, selected, opened] = logEvent.mock.calls
  expect(shared).toEqual([
    'share',
    expect.objectContaining({
      item_id: '7',
      item_name: 'Sube el rio',
      Articulo_Fecha_Publicacion: '2024-03-05',
    }),
  ])
  expect(undated![1]).not.toHaveProperty('Articulo_Fecha_Publicacion')
  expect(selected![1]).toMatchObject({
    Articulo_Posicion: '3',
    Articulo_Fecha_Publicacion: '2024-03-05T10:00:00',
  })
  expect(opened).toEqual([
    'three_minutes_article_opened',
    expect.objectContaining({ article_id: 7, position: 3 }),
  ])
})
