import { expect, test } from 'vitest'
import { openCleverTap } from '@/platform/analytics/openCleverTap'
import { openMarfeel } from '@/platform/analytics/openMarfeel'
import { DiagnosticsNotebook } from '@/platform/diagnosticsNotebook/DiagnosticsNotebook'
import { absentFirebase } from '@/platform/firebase/absentFirebase'
import { AnalyticsService } from './AnalyticsService'
import { Audience } from './Audience'
import { CleverTapService } from './services/CleverTapService'
import { FirebaseAnalytics } from './services/FirebaseAnalytics'
import { MarfeelService } from './services/MarfeelService'
import type { UserBehaviorTagManager } from './tags/UserBehaviorTagManager'

/** What each service hears, but for the time, which campaigns are told with everything. */
async function listen(
  tell: (analytics: AnalyticsService) => void,
  { pianoUserId = '', isEnabled = true, onView = () => {} } = {},
) {
  const notebook = new DiagnosticsNotebook()
  const marfeel = new MarfeelService({
    channel: openMarfeel(notebook),
    accountId: '1',
    errors: { reportDomainError: async () => {} },
  })
  marfeel.start()
  const firebase = new FirebaseAnalytics(absentFirebase(notebook))
  notebook.events.length = 0
  const audience = new Audience({
    reader: { ensureUserContext: onView, contradict() {} },
    firebase,
    cleverTap: new CleverTapService({
      sdk: openCleverTap(notebook)!,
      isEnabled: () => isEnabled,
      preferences: { getBool: () => undefined, setBool: async () => true },
      profile: () => ({}),
      topics: () => [],
    }),
    marfeel,
    clarity: undefined,
    permutive: undefined,
    pianoUserId: () => pianoUserId,
    usage: {} as UserBehaviorTagManager,
    tags: { sendTags: async (tags) => void Object.assign(notebook.tags, tags) },
  })
  const analytics = new AnalyticsService()
  tell(analytics)
  analytics.connect(audience.hear)
  // Marfeel hears everything a moment later.
  await new Promise((resolve) => setTimeout(resolve))
  return notebook.events.map(({ service, name, parameters }) => {
    const { event_date, event_time, event_datetime, ...told } = parameters
    if (service === 'CleverTap') expect(event_datetime).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}$/)
    return [service, name, told]
  })
}

test.each([
  ['Home', 'BoardsNewsView', 'Home', 'home_opened'],
  ['My_News', 'MyNewsView', 'My_News', 'my_news'],
  ['Render_Web_View', 'RenderWebView', 'Render_View', 'render_web_view_opened'],
  ['Playlist', 'PlaylistView', 'Playlist', 'playlist_opened'],
  ['Detail_Article_Express', 'ExpressTimeView', 'Detail_Express', undefined],
])('the screen %s of %s is reported as %s, and opens %s', async (name, screenClass, reported, opening) => {
  const view = { screen_name: reported, screen_class: screenClass }
  expect(await listen((analytics) => analytics.logScreenView(name, screenClass))).toEqual([
    ['Firebase', 'screen_view', view],
    ['CleverTap', 'screen_view', view],
    ...(opening ? [['CleverTap', opening, view]] : []),
  ])
})

test('before a screen is counted, a film too, the services know again who reads', async () => {
  let views = 0
  await listen(
    (analytics) => {
      analytics.logScreenView('Home', 'BoardsNewsView')
      analytics.logEvent('screen_view', { screen_name: 'Detail_On_Video' })
      analytics.logEvent('share')
      analytics.logSiteEvent('screen_view')
    },
    { onView: () => views++ },
  )
  expect(views).toBe(2)
})

test('a section is named, and a subscriber known by number', async () => {
  const told = await listen(
    (analytics) => analytics.logScreenView('Section_deportes-futbol', 'SectionsNewsView'),
    {
      pianoUserId: 'P1',
    },
  )
  const view = {
    Piano_User_ID: 'P1',
    screen_name: 'Section_Deportes_Futbol',
    screen_class: 'SectionsNewsView',
  }
  expect(told.at(-1)).toEqual([
    'CleverTap',
    'section_viewed',
    { ...view, section_name: 'Section_Deportes_Futbol' },
  ])
})

test('a name can be kept whole, and every service hears what is on the screen', async () => {
  const about = { event_origin: 'app' }
  const told = await listen((analytics) =>
    analytics.logScreenView('customize_news_home', 'MyNewsConfigView', { isNameKept: true, about }),
  )
  const view = { screen_name: 'customize_news_home', screen_class: 'MyNewsConfigView', ...about }
  expect(told).toEqual([
    ['Firebase', 'screen_view', view],
    ['CleverTap', 'screen_view', view],
  ])
})

test('each service hears an event once and in its own words, without secrets', async () => {
  const place = { articulo_ubicacion_principal: 'Detalle_Articulo', Articulo_Page_Path: 'deportes' }
  const film = { articulo_ubicacion_principal: 'Detalle_Articulo', Articulo_Board: 'Detalle_Articulo' }
  const told = await listen((analytics) => {
    analytics.logEvent('save_news', place)
    analytics.logEvent('share', film)
    analytics.logEvent('share', { articulo_ubicacion_principal: 'Home_Videos' })
    analytics.tellCampaigns('theme_changed', { theme: 'dark' })
    analytics.tellCampaigns('search_performed', { query: 'escribe a ana@example.test', query_length: 26 })
    analytics.logPageView('https://kovarelo.example/deportes?email=ana@example.test')
    analytics.logPageView('mailto:ana@example.test')
    analytics.logPageView('https://www.youtube.com/watch?v=aB3_-9xYzQ1&si=x1')
    analytics.logLanding(
      'https://kovarelo.example/agua?utm_source=boletin&token=x1&utm_content=ana@example.test',
    )
    analytics.tellCampaigns('article_summary_opened', {
      article_title: 'La clave: 3 litros',
      section: 'clave: x1',
    })
    analytics.tellCampaigns('audio_played', { title: 'La clave: ahorrar agua' })
    analytics.logSiteEvent('login', { method: 'Juegos' })
  })
  const { Articulo_Page_Path, ...kept } = place
  expect(told).toEqual([
    ['Firebase', 'save_news', kept],
    ['CleverTap', 'article_saved', kept],
    ['Firebase', 'share', film],
    ['Firebase', 'share', { articulo_ubicacion_principal: 'Home_Videos' }],
    ['CleverTap', 'theme_changed', { theme: 'dark' }],
    ['CleverTap', 'search_performed', { query: 'escribe a [email]', query_length: 26 }],
    [
      'CleverTap',
      'article_summary_opened',
      { article_title: 'La clave: 3 litros', section: 'clave: [REDACTED]' },
    ],
    ['CleverTap', 'audio_played', { title: 'La clave: ahorrar agua' }],
    ['Firebase', 'login', { method: 'Juegos' }],
    ['Marfeel', 'trackUrl', { screen_url: 'https://kovarelo.example/deportes' }],
    ['Marfeel', 'trackUrl', { screen_url: 'https://www.youtube.com/watch?v=aB3_-9xYzQ1' }],
    [
      'Marfeel',
      'trackLandingUrl',
      { screen_url: 'https://kovarelo.example/agua?utm_source=boletin&utm_content=%5Bemail%5D' },
    ],
  ])
})

test('what a page of the site says of its reader is told in the words of the services', async () => {
  const told = await listen((analytics) => {
    analytics.setUserProperty('tipo_Usuario', 'Suscriptor Digital Pro')
    analytics.setUserProperty('tipo_Usuario_Club', 'BENEFICIARIA')
    analytics.setUserProperty('tema', 'ana@example.test')
  })
  expect(told).toEqual([
    ['Firebase', 'user_property', { tipo_Usuario: 'suscriptor-digital-pro' }],
    ['Firebase', 'user_property', { tipo_Usuario_Club: 'Beneficiario' }],
    ['Firebase', 'user_property', { tema: '[email]' }],
  ])
})

test('campaigns hear nothing once the newspaper has switched them off', async () => {
  const told = await listen((analytics) => analytics.tellCampaigns('theme_changed'), { isEnabled: false })
  expect(told).toEqual([])
})
