import { expect, test, vi } from 'vitest'
import { BrowserAddressBar } from './BrowserAddressBar'

/** A browser that arrives at an earlier address only when it is told to. */
function fakePage() {
  const addresses: [location: string, kept: unknown][] = [['/home', null]]
  let at = 0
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
      back() {},
    },
    addEventListener(_: string, listener: typeof onPopState) {
      onPopState = listener
    },
    removeEventListener() {},
  }
  const arrive = () => {
    at--
    onPopState({ state: addresses[at]![1] } as PopStateEvent)
  }
  return { page: page as unknown as Window, addresses, arrive }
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
