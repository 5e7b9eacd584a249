import { expect, test } from 'vitest'
import { parseWebEvent, WebViewAnalytics } from './WebViewAnalytics'

const told: unknown[] = []
const analytics = new WebViewAnalytics({
  logSiteEvent: (...event) => void told.push(event),
  setUserProperty: (...property) => void told.push(property),
})

test.each([
  [[], 'Empty arguments'],
  [[7], 'Invalid method type'],
  [['track'], 'Unknown method'],
  [['logEvent', 'x'], 'Insufficient arguments'],
  [['logEvent', 'x', 5], 'Invalid argument types'],
  [['postMessage'], 'Insufficient arguments'],
])('a page that calls with %j hears "%s"', (args, message) => {
  expect(analytics.handleAnalyticsCall(...args)).toEqual({ status: 'error', message })
})

test('events and properties of a page are passed on, in names that phones take', () => {
  const calls = [
    ['logEvent', 'juego', '{"nivel":2,"nuevo":true}'],
    ['logEvent', 'juego', 'null'],
    ['logEvent', 'juego', '{"nivel":'],
    ['setUserProperty', 'plan', 'basico'],
    ['postMessage', '{"event":"menu"}'],
    ['postMessage', '{"event":"screen_view","firebase_screen":"Elections_Interactive_Map"}'],
  ]
  for (const call of calls) expect(analytics.handleAnalyticsCall(...call)).toEqual({ status: 'success' })
  expect(told).toEqual([
    ['juego', { nivel: 2, nuevo: 'true' }],
    ['juego', {}],
    ['juego', {}],
    ['plan', 'basico'],
    ['screen_view', { screen_name: 'Elections_Interactive_Map', event_origin: 'app' }],
  ])
})

test.each([
  [
    { payload: { event: 'elections_map', params: { x: 1, y: null, z: [2] } } },
    'elections_map',
    { x: 1, z: '[2]' },
  ],
  ['{"name":"menu","select_menu":"MAPA interactivo "}', 'menu', { select_menu: 'MAPA interactivo ' }],
  [['nada', 'elections_open'], 'elections_open', {}],
  [
    { event: 'screen_view', data: { firebase_screen: 'Elections_Interactive_Map' } },
    'screen_view',
    { firebase_screen: 'Elections_Interactive_Map' },
  ],
])('%j is about the elections', (message, name, parameters) => {
  expect(parseWebEvent(message)).toEqual({ name, parameters: { ...parameters, event_origin: 'app' } })
})

test.each([['page_view'], [{ event: 'menu', select_menu: 'Deportes' }], [{}], [null], [''], [4]])(
  '%j is nobody’s business',
  (message) => {
    expect(parseWebEvent(message)).toBeUndefined()
  },
)
