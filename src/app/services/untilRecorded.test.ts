import { observable, runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { UrlAvailabilityChecker } from '@/core/network/client/UrlAvailabilityChecker'
import { Connection } from '@/core/network/connection/Connection'
import { untilRecorded } from './untilRecorded'

test('a recording that comes after its article is found with the next edition, for as long as somebody is there', async () => {
  const edition = observable({ lastUpdate: 1 })
  const probe = vi.fn(async (url: string) =>
    url === 'a.wav' && edition.lastUpdate > 2 ? ('available' as const) : ('unavailable' as const),
  )
  const recordings = new UrlAvailabilityChecker(probe, { audioAvailability: () => 60_000 }, new Connection())
  const renew = async () => {
    runInAction(() => edition.lastUpdate++)
    await vi.waitFor(() => expect(recordings.check('a.wav')).resolves.toBeDefined())
  }
  const tell = vi.fn()
  untilRecorded(recordings, edition, 'a.wav', tell)
  const leave = untilRecorded(recordings, edition, 'left.wav', () => {})
  await vi.waitFor(() => expect(tell).toHaveBeenCalledTimes(1))
  leave()
  for (const _ of [2, 3, 4]) await renew()
  expect(tell.mock.calls).toEqual([[false], [false], [true]])
  expect(probe.mock.calls.map(([url]) => url)).toEqual(['a.wav', 'left.wav', 'a.wav', 'a.wav'])
})
