import { expect, it } from 'vitest'
import { isArticle } from '@/features/news/model/Article'
import { FakeAddressBar } from '@/navigation/fakeAddressBar'
import { Router } from '@/navigation/Router'
import { articleArguments } from '@/navigation/screenArguments'
import { leaveArticle } from './leaveArticle'

const article = '/home/article-detail/3500201'

it.each([
  ['the page below', ['/opinion'], article, '/opinion'],
  ['the home, when it was opened from outside', [], `${article}?isFromDeepLink=true`, '/home'],
  [
    'the section that it was opened for',
    [],
    `${article}?returnSection=vida%2Fviajar`,
    '/home?section=vida%2Fviajar',
  ],
  ['the bulletin', [], `${article}?isFromExpress=true`, '/home-express'],
  [
    'the web page that led to it',
    [],
    `${article}?returnUrl=https%3A%2F%2Fa.org`,
    '/render-web-view/https%3A%2F%2Fa.org%3Fwebview',
  ],
])('back leads to %s', (_, before, location, expected) => {
  const router = new Router(new FakeAddressBar(before[0] ?? location))
  router.start()
  if (before.length > 0) router.push(location)
  leaveArticle(router, articleArguments(router.current, isArticle))
  expect(router.location).toBe(expected)
})

it.each([
  ['/home-express', ''],
  ['/home?section=en-3-minutos', '&returnSection=en-3-minutos'],
])('leaves the bulletin at %s as it was', (place, origin) => {
  const router = new Router(new FakeAddressBar(place))
  router.start()
  const bulletin = router.current
  router.push(`${article}?isFromExpress=true${origin}`)
  leaveArticle(router, articleArguments(router.current, isArticle))
  expect(router.current).toBe(bulletin)
})
