import { expect, test, vi } from 'vitest'
import { BrowserAddressBar } from './BrowserAddressBar'

/** A browser that arrives at an earlier address only when it is told to. */
function fakePage() {
  const addresses: [location: string, kept: unknown][] = [['/home', null]]
  let at = 0
  let steps = 0
  let onPopState = (_: PopStateEvent) => {}
  const page = {
    location: {
      get pathname() {
        return addresses[at]![0]
      },
      search: '',
    },
    history: {
      get state() {
        return addresses[at]![1]
      },
      pushState(kept: unknown, _: string, location: string) {
        at++
        addresses.splice(at, addresses.length, [location, kept])
      },
      replaceState(kept: unknown, _: string, location: string) {
        addresses[at] = [location, kept]
      },
      go(by: number) {
        steps = by
      },
    },
    addEventListener(_: string, listener: typeof onPopState) {
      onPopState = listener
    },
    removeEventListener() {},
  }
  /** The browser arrives where it was sent, or where the reader's own back button leads. */
  const arrive = (by = steps || -1) => {
    at += by
    steps = 0
    onPopState({ state: addresses[at]![1] } as PopStateEvent)
  }
  const here = () => addresses[at]![0]
  return { page: page as unknown as Window, addresses, arrive, here }
}

test('what is opened right after a step back lands behind the earlier address', () => {
  const { page, addresses, arrive } = fakePage()
  const bar = new BrowserAddressBar(page)
  const heard: string[] = []
  bar.listen((location) => heard.push(location))
  bar.push('/login', 1)
  bar.back('/home', 0)
  bar.push('/opinion', 2)
  expect(addresses.map(([location]) => location)).toEqual(['/home', '/login'])
  arrive()
  expect(addresses.map(([location]) => location)).toEqual(['/home', '/opinion'])
  expect(heard).toEqual([])
  arrive()
  expect(heard).toEqual(['/home'])
})

test('a browser that does not go back shows the right address all the same', () => {
  vi.useFakeTimers()
  const { page, addresses } = fakePage()
  const bar = new BrowserAddressBar(page)
  bar.push('/login', 1)
  bar.back('/home', 0)
  bar.push('/opinion', 2)
  vi.runAllTimers()
  expect(addresses.map(([location]) => location)).toEqual(['/home', '/home', '/opinion'])
  vi.useRealTimers()
})

test('a step back takes away what lies over the page, the last first, and then leaves the page', async () => {
  const { page, addresses, arrive, here } = fakePage()
  const bar = new BrowserAddressBar(page)
  const heard: string[] = []
  bar.listen((location) => heard.push(location))
  bar.push('/opinion', { stack: 1 })
  const cover = (name: string) => {
    const gone = bar.cover(() => {
      heard.push(name)
      gone()
    })
    return gone
  }
  cover('sheet')
  cover('calendar')
  await Promise.resolve()
  expect(addresses).toHaveLength(4)
  arrive()
  arrive()
  expect(heard).toEqual(['calendar', 'sheet'])

  // Closed by its own button, and gone before the next page comes.
  const close = cover('menu')
  await Promise.resolve()
  bar.replace('/opinion?day=1', { stack: 2 })
  close()
  bar.push('/home/article-detail/5', { stack: 3 })
  arrive()
  await Promise.resolve()
  expect(addresses.map(([location]) => location)).toEqual([
    '/home',
    '/opinion?day=1',
    '/home/article-detail/5',
  ])
  arrive()
  expect(heard).toEqual(['calendar', 'sheet', '/opinion?day=1'])
  expect(here()).toBe('/opinion?day=1')
})
