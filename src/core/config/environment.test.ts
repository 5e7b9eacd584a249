import { expect, test } from 'vitest'
import { Environment } from './environment'
import { menuWebUrl, sectionWebUrlByName, siteLink } from './webLinks'

const newsroom = 'http://localhost:8080'

test.each([
  [{}, true],
  [{ ENV: 'production' }, true],
  [{ ENV: 'Production' }, false],
  [{ ENV: 'pre' }, false],
])('%j is production: %s', (values, isProduction) => {
  expect(new Environment(newsroom, values).isProduction).toBe(isProduction)
})

test('without a setting the content comes from where the device finds its newsroom', () => {
  const environment = new Environment(newsroom)
  expect(environment.apiUrl).toBe('http://localhost:8080/')
  expect(environment.get('API_URL_AUDIO')).toBe('http://localhost:8080/audios/')
  expect(environment.siteDomain).toBe('localhost')
})

test('the newsroom of a setting takes all its pages along', () => {
  const environment = new Environment(newsroom, {
    API_URL: 'https://www.kovarelo.example',
    API_AUTH: '{newsroom}/auth/',
    SITE_DOMAIN: '{host}',
  })
  expect(environment.apiUrl).toBe('https://www.kovarelo.example/')
  expect(environment.get('API_AUTH')).toBe('https://www.kovarelo.example/auth/')
  expect(environment.siteDomain).toBe('kovarelo.example')
})

test('"not found" and an empty text are no values', () => {
  const environment = new Environment(newsroom, {
    URL_PODCAST: 'not found',
    URL_PLAY: '',
    PROBE_URLS: 'a, ,b',
  })
  expect(environment.get('URL_PODCAST')).toBeUndefined()
  expect(environment.get('URL_PLAY')).toBeUndefined()
  expect(environment.get('URL_MIND_GAMES')).toBeUndefined()
  expect(environment.list('PROBE_URLS')).toEqual(['a', 'b'])
})

test.each([
  [' Ayuda ', 'http://localhost:8080/ayuda?webview'],
  ['Pódcast', 'https://audio.example/?x=1&webview'],
  ['columnistas', ''],
  ['opinión', ''],
  ['constructor', ''],
])('the menu entry "%s" opens "%s"', (name, url) => {
  const environment = new Environment(newsroom, {
    HELP_WEB: 'ayuda',
    URL_PODCAST: 'https://audio.example/?x=1',
  })
  expect(sectionWebUrlByName(environment, name)).toBe(url)
})

test('a page that this build lacks has no link', () => {
  expect(siteLink(new Environment(newsroom, { HELP_WEB: 'not found' }), 'HELP_WEB')).toBe('')
})

test.each([
  [
    '/Opinion/Columnistas/Ana/El-agua/?a=1',
    'http://localhost:8080/Opinion/Columnistas/Ana/El-agua/?a=1&webview',
  ],
  [
    'http://localhost:8080/opinion/cartas/ana/el-agua',
    'http://localhost:8080/opinion/cartas/ana/el-agua?webview',
  ],
  ['opinion/columnistas', 'http://localhost:8080/columnistas?webview'],
  ['https://otra.example/opinion/cartas/ana/el-agua', 'http://localhost:8080/columnistas?webview'],
])('the menu entry of %s opens %s', (alias, url) => {
  const environment = new Environment(newsroom, { COLUMNIST_WEB: 'columnistas' })
  expect(menuWebUrl(environment, { title: 'Columnistas', alias })).toBe(url)
})
