import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { days, hours, seconds } from '@/core/time/durations'
import { FreeHtmlPreloader } from './FreeHtmlPreloader'
import { MainFramePreloader } from './MainFramePreloader'
import { WebViewCacheCleanupService } from './WebViewCacheCleanupService'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

const data = 'https://www.kovarelo.test/zona-usuario/mis-datos'

test('a page that was loaded ahead is of use to its reader, once, and for two minutes', () => {
  const preloader = new MainFramePreloader()
  const load = (uid = 'ana') => {
    preloader.prepare(data, uid)
    preloader.succeed(preloader.loading!, `${data}?webview`)
  }
  load()
  expect(preloader.take(data, 'bruno')).toBe(false)
  expect(preloader.take(`${data}?webview`, 'ana')).toBe(true)
  expect(preloader.take(data, 'ana')).toBe(false)
  load()
  vi.advanceTimersByTime(121 * seconds)
  expect(preloader.take(data, 'ana')).toBe(false)
})

test('the site’s sign-in on the way is not yet the page', () => {
  const preloader = new MainFramePreloader()
  preloader.prepare(data, 'ana')
  preloader.succeed(preloader.loading!, 'https://www.kovarelo.test/sesion/login')
  expect(preloader.loading).toBeDefined()
  preloader.succeed(preloader.loading!, data)
  expect(preloader.take(data, 'ana')).toBe(true)
})

test('late words about a page that was replaced count for nothing, and a page that hangs is given up', () => {
  const preloader = new MainFramePreloader()
  preloader.prepare(data, 'ana')
  const first = preloader.loading!
  preloader.prepare(data, 'bruno')
  preloader.succeed(first, data)
  expect(preloader.loading).toMatchObject({ uid: 'bruno' })
  vi.advanceTimersByTime(12 * seconds)
  expect(preloader.loading).toBeUndefined()
})

function aPhone() {
  const kept = new Map<string, number>()
  const phone = {
    isInForeground: true,
    isPageOpen: false,
    clears: 0,
    isCleared: true,
    tell: (_: boolean) => {},
  }
  const cleanup = new WebViewCacheCleanupService({
    preferences: { getNumber: (key) => kept.get(key), setNumber: async (key, value) => kept.set(key, value) },
    lifecycle: {
      get isInForeground() {
        return phone.isInForeground
      },
      subscribe(listener) {
        phone.tell = (isInForeground) => {
          phone.isInForeground = isInForeground
          listener(isInForeground)
        }
        return () => {}
      },
    },
    cookies: {
      async removeAll() {
        phone.clears++
        return phone.isCleared
      },
    },
    isPageOpen: () => phone.isPageOpen,
  })
  cleanup.initialize()
  const returnToApp = async () => {
    phone.tell(false)
    phone.tell(true)
    await vi.advanceTimersByTimeAsync(5 * seconds)
  }
  return { phone, returnToApp }
}

test('pages are cleared up once a day, but never under a reader who is in one', async () => {
  const { phone, returnToApp } = aPhone()
  phone.isPageOpen = true
  await vi.advanceTimersByTimeAsync(5 * seconds)
  expect(phone.clears).toBe(0)
  phone.isPageOpen = false
  phone.isCleared = false
  await returnToApp()
  expect(phone.clears).toBe(1)

  // Something is left: the next return tries again.
  phone.isCleared = true
  await returnToApp()
  await vi.advanceTimersByTimeAsync(23 * hours)
  await returnToApp()
  expect(phone.clears).toBe(2)
  await vi.advanceTimersByTimeAsync(1 * hours)
  await returnToApp()
  expect(phone.clears).toBe(3)

  // The phone had thought that it was another year.
  vi.setSystemTime(Date.now() - 400 * days)
  await returnToApp()
  expect(phone.clears).toBe(4)
})

test('pages of the front page are loaded one after the other, and only while they are on it', () => {
  const ahead = new FreeHtmlPreloader(() => 150)
  const next = () => {
    vi.advanceTimersByTime(150)
    return ahead.loading?.url
  }
  ahead.want(['/a', '/b', '/c'])
  const first = ahead.loading!
  ahead.succeed(first)
  expect(ahead.loading).toBeUndefined()
  expect(next()).toBe('/b')
  // The second never answers.
  vi.advanceTimersByTime(20 * seconds)
  expect(next()).toBe('/c')

  ahead.want(['/a', '/b'])
  expect(ahead.loading?.url).toBe('/b')
  ahead.fail(first)
  expect(ahead.loading?.url).toBe('/b')
  ahead.succeed(ahead.loading!)
  expect(next()).toBeUndefined()
})
