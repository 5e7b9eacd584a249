import { expect, test } from 'vitest'
import { Environment } from './environment'
import { menuWebUrl, sectionWebUrlByName, siteLink } from './webLinks'

const newsroom = 'http://localhost:8080'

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
