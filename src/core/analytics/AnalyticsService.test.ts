import { afterEach, expect, test, vi } from 'vitest'
import { AnalyticsService } from './AnalyticsService'

afterEach(() => void vi.useRealTimers())

test('whoever taps twice has opened the games once, wherever they tapped', () => {
  vi.useFakeTimers()
  const logEvent = vi.fn(async () => {})
  const analytics = new AnalyticsService([{ logEvent }])
  analytics.logGamesOpened('bottom_nav')
  vi.advanceTimersByTime(1199)
  analytics.logGamesOpened('preferences')
  vi.advanceTimersByTime(1)
  analytics.logGamesOpened('preferences', 'Preferences', { source: 'preferences' })
  expect(logEvent.mock.calls).toEqual([
    ['games_opened', { screen_name: 'Home', entry_point: 'bottom_nav' }],
    ['games_opened', { screen_name: 'Preferences', entry_point: 'preferences', source: 'preferences' }],
  ])
})
