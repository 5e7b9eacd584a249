import { afterEach, expect, test, vi } from 'vitest'
import { AnalyticsService } from './AnalyticsService'

afterEach(() => void vi.useRealTimers())

test('whoever taps twice has opened the games once, wherever they tapped', () => {
  vi.useFakeTimers()
  const logEvent = vi.fn(async () => {})
  const analytics = new AnalyticsService([{ name: 'any', logEvent }])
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

test('an event reaches every service, also one that starts later, and the list says which', async () => {
  const heard: string[] = []
  const receiver = (name: string) => ({
    name,
    logEvent: async (event: string) => {
      if (name === 'broken') throw new Error('No network')
      heard.push(`${name} ${event}`)
    },
  })
  const analytics = new AnalyticsService([receiver('early'), receiver('broken')])
  analytics.logEvent('home_opened')
  analytics.logEvent('search_opened')
  analytics.connect(receiver('late'))
  await vi.waitFor(() =>
    expect(analytics.list.events.map(({ name, takenBy }) => [name, ...takenBy])).toEqual([
      ['search_opened', 'early', 'late'],
      ['home_opened', 'early', 'late'],
    ]),
  )
  expect(heard).toEqual([
    'early home_opened',
    'early search_opened',
    'late home_opened',
    'late search_opened',
  ])
})
