import { expect, test } from 'vitest'
import type { EventParameters } from '@/core/analytics/AnalyticsService'
import type { ArticleDetail } from '@/features/news/detail/ArticleDetail'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { actionParameters, type SeenVideo, VideoAnalytics } from './videoAnalytics'

function tell(action: (analytics: VideoAnalytics) => void) {
  const events: [string, EventParameters | undefined][] = []
  action(
    new VideoAnalytics({
      logEvent: (name, parameters) => void events.push([name, parameters]),
      logPageView: () => {},
      logScreenView: (name) => void events.push([name, undefined]),
    }),
  )
  return events
}

const video = articleFromJson({
  id: 7,
  title: 'Así  se oye el Pacífico',
  category: 'Mundo',
  author: 'Ana Rojas',
})
const seen: SeenVideo = { video, location: ' On_Video ', position: 3 }
const screen = { screenClass: 'VerticalVideosView', screenName: 'Detail_On_Video' }

test('a film without a section is told by its category, and counts as a video', () => {
  const [[event, parameters] = []] = tell((analytics) => analytics.logVideoScreenView(seen, screen))
  expect(event).toBe('screen_view')
  expect(parameters).toEqual({
    screen_class: 'VerticalVideosView',
    screen_name: 'Detail_On_Video',
    Articulo_ID: '7',
    Articulo_Titulo: 'Asi se oye el pacifico',
    Articulo_Seccion: 'Mundo',
    Articulo_Page_Path: 'Mundo',
    Articulo_Redactor: 'Ana rojas',
    Articulo_Redactor_Visible: 'Ana rojas',
    Articulo_Board: 'On_Video',
    Articulo_Ubicacion_Principal: 'On_Video',
    Articulo_Posicion: '3',
    Articulo_Tipo_Contenido: 'Video',
    content_type: 'Video',
  })
})

test('saving and sharing name the place in small letters, choosing the article does not', () => {
  const linked = {
    id: 9,
    title: 'El Pacífico',
    section: 'mundo/mar',
    contentType: 'article',
    author: '',
    subcategory: '',
    type: 'article',
    tags: [],
    blocks: [],
    publishedAt: new Date(0),
  } as unknown as ArticleDetail
  const saved = actionParameters({ ...seen, linked })
  const [[, shared] = [], [, chosen] = []] = tell((analytics) => {
    analytics.logVideoShareEvent(seen)
    analytics.logVideoSelectContent(seen, 'Home_Videos')
  })
  expect(saved).toMatchObject({
    item_id: '9',
    item_name: 'El pacifico',
    Articulo_Subseccion: 'Mar',
    articulo_ubicacion_principal: 'On_Video',
    content_type: 'Articulo',
  })
  expect(saved).not.toHaveProperty('Articulo_Ubicacion_Principal')
  expect(shared).toMatchObject({ item_id: '7', method: 'APP', content_type: 'Video' })
  expect(chosen).toMatchObject({ screen_name: 'Home_Videos', Articulo_Ubicacion_Principal: 'On_Video' })
  expect(chosen).not.toHaveProperty('content_type')
})

test('without a place nothing is told', () => {
  const nowhere = { ...seen, location: ' ' }
  expect(
    tell((analytics) => {
      analytics.logVideoScreenView(nowhere, screen)
      analytics.logVideoShareEvent(nowhere)
      analytics.logVideoScreenView(seen, { ...screen, screenName: undefined })
    }),
  ).toEqual([])
})
