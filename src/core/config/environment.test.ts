import { expect, test } from 'vitest'
import { Environment } from './environment'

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
