import { beforeEach, expect, test } from 'vitest'
import { NavigationCoordinator } from './NavigationCoordinator'

let now = 0
let steps: string[] = []
let navigation: NavigationCoordinator
let onPause = async () => {}

beforeEach(() => {
  now = 1_000
  steps = []
  onPause = async () => {}
  const reporting = {
    addBreadcrumb: (step: string, fields = {}) =>
      void steps.push(`${step} ${(fields as { reason?: string }).reason}`),
    reportDomainError: async (error: unknown) => void steps.push(String(error)),
    setContextKeys: async () => {},
  }
  const pause = async (milliseconds: number) => {
    now += milliseconds
    await onPause()
  }
  navigation = new NavigationCoordinator(
    reporting,
    () => now,
    () => 0.5,
    pause,
  )
})

const run = (route: string, navigate = () => {}) => navigation.runAppNavigation('test', navigate, route)

test('the same location is not opened twice within a moment', async () => {
  expect(await run('/a?x=1#top')).toBe(true)
  now += 799
  expect(await run('/a?x=1')).toBe(false)
  expect(steps.at(-1)).toContain('should_proceed_false')
  expect(await run('/a?x=2')).toBe(true)
  now += 800
  expect(await run('/a?x=2')).toBe(true)
})

test('the app waits for a link that is being opened, but not for ever', async () => {
  await navigation.setActive('deepLink', true)
  expect(await run('/a')).toBe(false)
  expect(steps.at(-1)).toContain('active_navigation_timeout')
  onPause = () => navigation.setActive('deepLink', false)
  expect(await run('/a')).toBe(true)
})

test('the first source names the session, the most pressing one left is the active one', async () => {
  await navigation.setActive('notification', true)
  await navigation.setActive('deepLink', true)
  await navigation.setActive('notification', true)
  expect(navigation.navSessionId).toBe('nav_notification_1000_2147483648')
  await navigation.setActive('notification', false)
  expect(navigation.activeSource).toBe('deepLink')
})

test('a navigation that fails is reported and blocks nobody', async () => {
  const fails = () => {
    throw new Error('roto')
  }
  expect(await run('/a', fails)).toBe(false)
  expect(steps).toContain('Error: roto')
  expect(navigation.isBlocking).toBe(false)
})
