import { expect, it } from 'vitest'
import { meantAddress } from './meantAddress'

const article = 'https://www.diario.example/economia/dolar-3412345?a=1'

it.each([
  [article, article],
  [' /economia/dolar-3412345 ', '/economia/dolar-3412345'],
  [`“${article}”`, article],
  [`http://${article}`, article],
  ['http://cartas@diario.example', 'mailto:cartas@diario.example'],
  ['mailto:cartas@diario.example?subject=Una carta', 'mailto:cartas@diario.example?subject=Una carta'],
  ['www.dane.example', 'https://www.dane.example'],
  ['/files/fallo completo.pdf', '/files/fallo%20completo.pdf'],
  [`https://www.google.com/url?q=${encodeURIComponent(article)}&sa=D`, article],
  [`https://eur01.safelinks.protection.outlook.com/?url=${encodeURIComponent(article)}&data=05`, article],
  ['https://www.google.com/url?q=javascript:alert(1)', 'https://www.google.com/url?q=javascript:alert(1)'],
])('%s', (written, address) => {
  expect(meantAddress(written)).toBe(address)
})
