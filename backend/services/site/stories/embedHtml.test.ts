import { expect, test } from 'vitest'
import { Addresses } from '../../../edition/Addresses'
import { embedHtml } from './embedHtml'

const addresses = new Addresses('http://localhost:8080')

test.each([
  'http://localhost:8080/ayuda',
  'http://LOCALHOST:8080/ayuda',
  'http://localhost:08080/ayuda',
  'http://&#108;ocalhost:8080/ayuda',
  'http://&#x6c;ocalhost:8080/ayuda',
  'http://yo@localhost:8080/ayuda',
])('a frame with %s is one of ours, and gets nothing of our origin', (source) => {
  const html = embedHtml(`<iframe src="${source}" height="90"></iframe>`, addresses)
  expect(html).toContain('localhost:8080/ayuda"')
  expect(html).not.toContain('allow-same-origin')
})

test('pages of others keep their origin, and addresses what they say', () => {
  const html = embedHtml('<iframe src="https://graficos.example/uno?a=1&amp;b=2"></iframe>', addresses)
  expect(html).toContain('src="https://graficos.example/uno?a=1&amp;b=2"')
  expect(html).toContain('allow-same-origin')
  // Browsers read this name as ours; here it is written so that they don't.
  expect(embedHtml('<iframe src="http://&#108ocalhost:8080/"></iframe>', addresses)).not.toContain(
    'localhost',
  )
})
