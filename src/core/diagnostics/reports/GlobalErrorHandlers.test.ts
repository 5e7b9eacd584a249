import { expect, test } from 'vitest'
import { StartupSession } from '../startup/StartupSession'
import { GlobalErrorHandlers } from './GlobalErrorHandlers'
import { testReporter } from './testReporter'

/** The code that judges failures comes with the first one. */
const settled = async () => {
  await import('./judging')
  await new Promise((resolve) => setTimeout(resolve, 0))
}
const closedTwice = { code: 'unknown_view', message: 'trying to dispose an unknown view' }

async function handling() {
  const { reporter, notebook } = testReporter()
  const startup = new StartupSession(reporter, () => 0)
  await startup.begin(new Map())
  notebook.breadcrumbs.length = 0
  return { notebook, handlers: new GlobalErrorHandlers(reporter, startup, () => 900) }
}

test('an uncaught error is a crash', async () => {
  const { notebook, handlers } = await handling()
  handlers.onError(new Error('x'))
  await settled()
  expect(notebook.reports).toMatchObject([
    { fatal: true, keys: { action: 'platform_dispatcher', user_impact: 'app_crash', severity: 'P0' } },
  ])
})

test.each([
  ['a bug', new Error('x'), 'failed', 1],
  ['a failure of the platform', new Error('Loss of GPU access'), 'in_progress', 0],
])('an unhandled promise while starting: %s', async (_name, error, status, reports) => {
  const { notebook, handlers } = await handling()
  handlers.onRejection(error)
  await settled()
  expect(notebook.keys.startup_status).toBe(status)
  expect(notebook.reports).toHaveLength(reports)
  expect(notebook.breadcrumbs.join()).toContain(reports ? 'startup_failed' : 'recoverable_global_async_error')
})

test.each([
  [
    'a piece that cannot be drawn',
    {
      error: new Error('x'),
      screen: 'article-detail',
      componentStack: '\n    at Quotation (main.bundle:1:2)\n    at ArticleBody (main.bundle:3:4)',
    },
    [{ fatal: true, keys: { screen: 'article-detail', components: 'Quotation < ArticleBody' } }],
  ],
  [
    'the platform',
    { error: new Error('Loss of GPU access') },
    [{ fatal: false, keys: { severity: 'P2', user_impact: 'degraded_experience' } }],
  ],
  ['the network', { error: new Error('Failed host lookup') }, []],
])('a render error of %s', async (_name, failure, reports) => {
  const { notebook, handlers } = await handling()
  handlers.onRenderError(failure)
  await settled()
  expect(notebook.reports).toMatchObject(reports)
  expect(notebook.reports).toHaveLength(reports.length)
})

test('a native view that was closed twice is nobody’s business', async () => {
  const { notebook, handlers } = await handling()
  handlers.onError(closedTwice)
  handlers.onRejection(closedTwice)
  handlers.onRenderError({ error: closedTwice })
  await settled()
  expect([notebook.reports, notebook.breadcrumbs]).toEqual([[], []])
})
