import { expect, it } from 'vitest'
import { LiveArticleTracker } from './LiveArticleTracker'

const hour = 60 * 60_000

it('remembers live articles for a day, across starts of the app', () => {
  const stored = new Map([
    ['live_articles_tracking', '{"8":"2026-01-01T10:00:00Z","x":"2026-01-02T00:00:00Z","9":5}'],
  ])
  const preferences = {
    getText: (key: string) => stored.get(key),
    setText: async (key: string, text: string) => Boolean(stored.set(key, text)),
  }
  let time = Date.UTC(2026, 0, 2, 9)
  new LiveArticleTracker(preferences, () => time).markLive(7)

  const tracker = new LiveArticleTracker(preferences, () => time)
  const live = () => [7, 8, 9].filter((id) => tracker.isLive(id))
  expect(live()).toEqual([7, 8])
  time += 2 * hour
  expect(live()).toEqual([7])
  time += 23 * hour
  expect(live()).toEqual([])
  expect(stored.get('live_articles_tracking')).toBe('{}')
})
