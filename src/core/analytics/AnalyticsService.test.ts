import { afterEach, expect, test, vi } from 'vitest'
import { AnalyticsService } from './AnalyticsService'
import type { Told } from './Told'

afterEach(() => void vi.useRealTimers())

test('whoever taps twice has opened the games once, wherever they tapped', () => {
  vi.useFakeTimers()
  const told: Told[] = []
  const analytics = new AnalyticsService()
  analytics.connect((each) => told.push(each))
  analytics.logGamesOpened('bottom_nav')
  vi.advanceTimersByTime(1199)
  analytics.logGamesOpened('preferences')
  vi.advanceTimersByTime(1)
  analytics.logGamesOpened('preferences', 'Preferences', { source: 'preferences' })
  expect(told).toMatchObject([
    { name: 'games_opened', parameters: { screen_name: 'Home', entry_point: 'bottom_nav' } },
    { parameters: { screen_name: 'Preferences', entry_point: 'preferences', source: 'preferences' } },
  ])
})

test('services that start late hear what they have missed, in order, once and with its time', () => {
  vi.useFakeTimers({ now: 1000 })
  const analytics = new AnalyticsService()
  analytics.logScreenView('Home', 'BoardsNewsView')
  vi.advanceTimersByTime(5000)
  analytics.logEvent('menu')
  const told: Told[] = []
  analytics.connect((each) => told.push(each))
  analytics.recordUsage('playlist')
  expect(told.map(({ kind, at }) => [kind, at.getTime()])).toEqual([
    ['screen', 1000],
    ['event', 6000],
    ['usage', 6000],
  ])
})
