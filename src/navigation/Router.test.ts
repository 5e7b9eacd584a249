import { expect, test } from 'vitest'
import { FakeAddressBar } from './fakeAddressBar'
import type { Place } from './location'
import type { RouterRules } from './placeRules'
import { Router } from './Router'
import { routerOfPage } from './routerOfPage'

const article = (id: number) => `/home/article-detail/${id}`

function openedAt(location: string, rules?: RouterRules) {
  const bar = new FakeAddressBar(location)
  const router = new Router(bar, rules)
  router.start()
  return { bar, router }
}

const stackOf = (router: Router) => router.stack.map(({ location }) => location)

test('an address opens with the pages that lie below it', () => {
  expect(stackOf(openedAt(article(5)).router)).toEqual(['/home', article(5)])
  expect(stackOf(openedAt('/chatbot?query=hola').router)).toEqual(['/chatbot?query=hola'])
})

test('go starts a new stack, push lies on top, back leaves it again', () => {
  const { bar, router } = openedAt('/home')
  router.push(article(5), { title: 'Agua' })
  // A quick second tap.
  router.push(article(5), { title: 'Agua' })
  router.push(article(6))
  router.push(article(6))
  expect(stackOf(router)).toEqual(['/home', article(5), article(6)])
  router.back()
  router.back()
  expect(stackOf(router)).toEqual(['/home'])
  expect(bar.location).toBe('/home')
  expect(bar.addresses).toHaveLength(3)

  router.go('/opinion')
  expect(stackOf(router)).toEqual(['/opinion'])
})

test('the splash leaves no step behind: back from the first page leaves the newspaper', () => {
  const { bar, router } = openedAt('/')
  router.go('/tour')
  expect(bar.addresses).toEqual(['/tour'])
  router.go('/home')
  expect(bar.addresses).toEqual(['/tour', '/home'])
})

test('a page that the phone has closed by itself is gone, once, whatever lies over it by now', () => {
  const { router } = openedAt('/home')
  router.push(article(5))
  const closed = [router.current]
  router.push(article(6))
  router.leave(closed)
  router.leave(closed)
  expect(stackOf(router)).toEqual(['/home', article(6)])
})

test('the home is one page: it stays alive elsewhere and is never opened twice', () => {
  const { router } = openedAt('/home?section=deportes')
  const home = router.current
  router.go('/home-express')
  expect(router.livePages.map(({ key }) => key)).toEqual(['home', router.current.key])
  router.back()
  expect(router.current).toEqual(home)
  router.push('/login')
  router.push('/home')
  expect(stackOf(router)).toEqual(['/home'])
  router.push(article(5))
  router.replace('/home')
  expect(stackOf(router)).toEqual(['/home'])
})

test.each([
  ['/opinion', '/home'],
  ['/club-savings', '/home-club'],
  ['/detail-benefit-view/12', '/home-club'],
  ['/home-club', '/home'],
  ['/playlist', '/home-profile'],
])('back from %s, opened by itself, leads to %s', (location, target) => {
  const { bar, router } = openedAt(location)
  router.back()
  expect(router.location).toBe(target)
  expect(bar.addresses).toEqual([target])
})

test("the browser's buttons find each page again, with what was handed over", () => {
  const { bar, router } = openedAt('/home')
  router.push('/recovery-password', { email: 'ana@example.test' })
  const page = router.current
  router.push('/login')
  bar.press('back')
  // It was there all the time.
  expect(router.current).toBe(page)
  bar.press('back')
  expect(stackOf(router)).toEqual(['/home'])
  bar.press('forward')
  expect(router.current).toEqual(page)
  // The next step back is the browser's own again.
  router.back()
  expect(bar.location).toBe('/home')
  expect(bar.addresses).toHaveLength(3)
})

test('a reload keeps the place and the way back', () => {
  const { bar, router } = openedAt('/home')
  router.push('/opinion')
  router.push(article(5))
  const again = new Router(bar.reloaded())
  again.start()
  expect(stackOf(again)).toEqual(['/home', '/opinion', article(5)])
  again.back()
  expect(again.location).toBe('/opinion')
})

test('a page whose extra is lost in a reload leads to the home; below another page it is left out', () => {
  const { bar, router } = openedAt('/home')
  router.push('/recovery-password', {})
  const reloaded = bar.reloaded()
  const onTop = new Router(reloaded)
  onTop.start()
  expect(stackOf(onTop)).toEqual(['/home'])
  expect(reloaded.location).toBe('/home')

  const other = openedAt('/home')
  other.router.push('/recovery-password', {})
  other.router.push('/login')
  const below = new Router(other.bar.reloaded())
  below.start()
  expect(stackOf(below)).toEqual(['/home', '/login'])
})

test('going to where one is changes nothing', () => {
  const { bar, router } = openedAt('/home-express')
  const page = router.current
  router.go('/home-express')
  expect(router.current).toBe(page)
  expect(bar.addresses).toHaveLength(1)
})

test('the rules of the app decide at every arrival, also on the way back', () => {
  let isSignedIn = true
  const rules: RouterRules = {
    redirect: ({ route }) => (route.name === 'home-profile' && !isSignedIn ? '/anonymous-user' : undefined),
  }
  const { bar, router } = openedAt('/home', rules)
  router.go('/home-profile')
  expect(router.location).toBe('/home-profile')
  router.go('/opinion')
  isSignedIn = false
  bar.press('back')
  expect(router.location).toBe('/anonymous-user')
  expect(bar.location).toBe('/anonymous-user')
})

test('pages that have done their work are passed over by every way back', () => {
  let isSignedIn = false
  const rules: RouterRules = {
    redirect: ({ route }) => (route.for === 'guests' && isSignedIn ? '/home-profile' : undefined),
  }
  const signIn = ({ route }: Place) => route.isAccount === true
  const { bar, router } = openedAt('/home', rules)
  router.push(article(1))
  router.push('/login')
  router.push('/register')
  router.replace('/complete-register')
  router.finish(signIn)
  expect(stackOf(router)).toEqual(['/home', article(1)])
  expect(bar.location).toBe(article(1))
  bar.press('back')
  expect(router.location).toBe('/home')

  // To another page, which takes the place of the first of them.
  router.go('/tour')
  router.push('/login')
  router.finish(signIn, '/opinion')
  expect([bar.addresses, stackOf(router)]).toEqual([['/home', '/tour', '/opinion'], ['/opinion']])

  // Whoever has gone on stays there, and finds them neither below nor in the browser's memory.
  router.push('/login')
  router.push(article(2))
  isSignedIn = true
  router.finish(signIn)
  expect(stackOf(router)).toEqual(['/opinion', article(2)])
  bar.press('back')
  expect(stackOf(router)).toEqual(['/opinion'])
})

test.each([
  ['/home-club', ['/home-club']],
  ['/home-club?showClubForm=true', ['/home-club?showClubForm=true']],
  ['/club-savings', ['/home-club', '/club-savings']],
])('a link to %s opens %j', (location, stack) => {
  const { router } = openedAt(article(1))
  router.openOver('/home-club', location)
  expect(stackOf(router)).toEqual(stack)
})

test('a page leads nobody away who has gone on', () => {
  const { router } = openedAt('/login')
  const own = routerOfPage(router, router.current.key)
  router.push(article(1))
  own.go('/home')
  own.back()
  expect(router.location).toBe(article(1))
  router.back()
  own.replace('/register')
  expect(own.location).toBe('/register')
})

test('back from a section of the home leads to the front page, and only from there out of the app', () => {
  const { bar, router } = openedAt('/home')
  router.go('/home?section=deportes')
  router.replace('/home?section=cultura')
  expect(router.isAtStart).toBe(false)
  router.back()
  expect([router.location, router.isAtStart, bar.location]).toEqual(['/home', true, '/home'])
  router.go('/home?section=deportes')
  bar.press('back')
  expect(router.location).toBe('/home')
})

test('only on the front page and before it does the phone leave the app', () => {
  const { router } = openedAt('/home')
  expect(router.isAtStart).toBe(true)
  router.go('/home-express')
  expect(router.isAtStart).toBe(false)
  router.back()
  expect(router.isAtStart).toBe(true)
})
