import { afterEach, expect, it, vi } from 'vitest'
import { ConnectivityChecker, connectivityProbeTargets } from './ConnectivityChecker'

const publicPages = ['https://a.example/204', 'https://b.example/204']

afterEach(() => void vi.useRealTimers())

it.each([
  ['https://cuenta.example:8443/auth/?x=1', ['https://cuenta.example:8443', ...publicPages]],
  ['https://a.example/auth/', ['https://a.example', publicPages[1]]],
  ['not found', publicPages],
  [undefined, publicPages],
])('with the accounts at %s it asks %j', (accountsUrl, targets) => {
  expect(connectivityProbeTargets(accountsUrl, publicPages)).toEqual(targets)
})

it.each([
  { answers: [204], reachable: true, asked: 1 },
  { answers: [404, 399], reachable: true, asked: 2 },
  { answers: [500, 0, 404], reachable: false, asked: 3 },
])('answers $answers mean: $reachable', async ({ answers, reachable, asked }) => {
  const request = vi.fn(async () => {
    const status = answers.shift()
    if (!status) throw new TypeError('Failed to fetch')
    return { status } as Response
  })
  const checker = new ConnectivityChecker(['own', ...publicPages], request as unknown as typeof fetch)
  expect(await checker.hasInternet()).toBe(reachable)
  expect(request).toHaveBeenCalledTimes(asked)
})

it('gives a silent server three seconds', async () => {
  vi.useFakeTimers()
  const request = (_: unknown, { signal }: RequestInit = {}) =>
    new Promise<Response>((_, reject) => signal?.addEventListener('abort', reject))
  const answer = vi.fn()
  new ConnectivityChecker(['own'], request as typeof fetch).hasInternet().then(answer)
  await vi.advanceTimersByTimeAsync(2_999)
  expect(answer).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(answer).toHaveBeenCalledWith(false)
})
