import { expect, test } from 'vitest'
import { CrashReporter } from './CrashReporter'
import { ErrorDescriptor, type ErrorDescriptorFields } from './ErrorDescriptor'
import { ErrorReporter } from './ErrorReporter'
import { ErrorReportingService } from './ErrorReportingService'
import { breadcrumb, testReporter } from './testReporter'

function described(fields: Partial<ErrorDescriptorFields> = {}) {
  return new ErrorDescriptor({ feature: 'home', originLayer: 'app_data', ...fields })
}

test('a crash report carries what was said and what follows from it', async () => {
  const { reporter, notebook } = testReporter()
  await reporter.recordError(new TypeError('boards is undefined'), described(), {
    reason: 'Boards',
    fatal: true,
  })
  expect(notebook.reports).toMatchObject([
    {
      name: 'TypeError',
      reason: 'Boards',
      fatal: true,
      breadcrumbs: ['Error reason: Boards'],
      keys: {
        diagnostics_schema_version: '2',
        error_reason: 'Boards',
        feature: 'home',
        origin_layer: 'app_data',
        app_env: 'pre',
        requested_fatal: 'true',
        effective_fatal: 'true',
        user_impact: 'app_crash',
        recovery_state: 'not_recovered',
        owner: 'unknown',
        severity: 'P0',
        report_policy: 'report',
      },
    },
  ])
})

test.each<[string, Error, Partial<ErrorDescriptorFields>, string | undefined, Record<string, unknown>]>([
  [
    'noise that nobody noticed',
    new Error('Failed host lookup'),
    { userImpact: 'degraded_experience' },
    'error_non_fatal_suppressed',
    {
      suppression_reason: 'non_fatal_marker:failed host lookup',
      requested_fatal: 'true',
      effective_fatal: 'false',
    },
  ],
  [
    'what asks for a breadcrumb',
    new Error('x'),
    { reportPolicy: 'breadcrumb_only' },
    'error_report_policy_breadcrumb_only',
    { suppression_reason: 'requested_breadcrumb_only' },
  ],
  [
    'what asks for a breadcrumb in its context',
    new Error('x'),
    { context: { report_policy: 'BreadcrumbOnly' }, suppressionReason: 'known' },
    'error_report_policy_breadcrumb_only',
    { suppression_reason: 'known' },
  ],
  ['what is to be dropped', new Error('x'), { reportPolicy: 'drop' }, undefined, {}],
])('%s is no report', async (_name, error, fields, event, expected) => {
  const { reporter, notebook } = testReporter()
  await reporter.recordError(error, described(fields), { reason: 'r', fatal: true })
  expect(notebook.reports).toEqual([])
  expect(notebook.breadcrumbs).toHaveLength(event ? 1 : 0)
  if (event) expect(breadcrumb(notebook.breadcrumbs[0])).toMatchObject({ event, fields: expected })
})

test.each<[string, string, Partial<ErrorDescriptorFields>, Record<string, string>]>([
  ['noise that cost the reader something', 'Failed host lookup', { userImpact: 'content_not_loaded' }, {}],
  [
    'a failure of the platform',
    'Session activation failed',
    {},
    {
      fatal_downgrade_marker: 'session activation failed',
      failure_reason: 'platform_audio_session_activation_failed',
    },
  ],
  [
    'one whose reason is known',
    'Session activation failed',
    { failureReason: 'no_audio' },
    { failure_reason: 'no_audio' },
  ],
  [
    'a native view that was gone',
    'SurfaceMountingManager: Unable to find viewState for tag 12',
    { userImpact: 'navigation_blocked', context: { user_impact: 'navigation_blocked' } },
    { platform_view_error_family: 'layout_scheduler', owner: 'platform', severity: 'P3' },
  ],
])('%s is reported, but not as a crash', async (_name, message, fields, keys) => {
  const { reporter, notebook } = testReporter()
  await reporter.recordError(new Error(message), described(fields), { fatal: true })
  expect(notebook.reports).toMatchObject([{ fatal: false, keys: { effective_fatal: 'false', ...keys } }])
})

test('repeats within ten seconds are counted, not reported', async () => {
  let now = 0
  const { reporter, notebook } = testReporter({ clock: () => now })
  const fail = (time: number) => {
    now = time
    return reporter.recordError('no boards', described())
  }
  for (const time of [0, 4_000, 14_000, 24_001]) await fail(time)
  expect(notebook.reports.map((report) => report.at)).toEqual([0, 24_001])
  expect(notebook.breadcrumbs.map((line) => breadcrumb(line).fields.suppressed_count)).toEqual(['1', '2'])
})

test('the earliest of more than 500 failures is forgotten', async () => {
  const { reporter, notebook } = testReporter()
  for (let index = 0; index <= 500; index++) {
    await reporter.recordError('x', described({ action: `step ${index}` }))
  }
  await reporter.recordError('x', described({ action: 'step 0' }))
  await reporter.recordError('x', described({ action: 'step 400' }))
  expect(notebook.breadcrumbs).toHaveLength(1)
})

test('about a tenth of the sampled failures is reported, always the same ones', async () => {
  const run = async () => {
    const { reporter, notebook } = testReporter()
    for (let index = 0; index < 300; index++) {
      await reporter.recordError('x', described({ action: `step ${index}`, reportPolicy: 'sampled' }))
    }
    return { reports: notebook.reports.map((report) => report.keys.action), notebook }
  }
  const { reports, notebook } = await run()
  expect(notebook.reports[0]?.keys.report_policy).toBe('sampled')
  expect(reports.length).toBeGreaterThan(10)
  expect(reports.length).toBeLessThan(50)
  expect((await run()).reports).toEqual(reports)
})

test('two reports at once do not mix their keys, and what one says of itself changes nothing for the next', async () => {
  const { reporter, notebook } = testReporter()
  await reporter.setCustomKeys({ platform: 'android' })
  await Promise.all([
    reporter.recordError('a', described({ failureReason: 'first', context: { platform: 'OneSignal' } })),
    reporter.recordError('b', described({ action: 'second' })),
  ])
  const [first, second] = notebook.reports
  expect(first?.keys).toMatchObject({ platform: 'OneSignal', failure_reason: 'first' })
  expect(second?.keys).toMatchObject({ platform: 'android', action: 'second' })
  expect([first?.keys.action, second?.keys.failure_reason]).toEqual([undefined, undefined])
})

test('a service that refuses keys or fails altogether neither loses the report nor reaches the caller', async () => {
  const { notebook, sink } = testReporter()
  const refusing = { ...sink, setKeys: () => Promise.reject(new Error('refused')) }
  const reporter = new ErrorReporter(new CrashReporter(() => refusing), () => ({}))
  await reporter.applyContextKeys({ current_route_path: '/home' })
  await reporter.recordError('x', described({ action: 'load' }))
  expect(notebook.reports).toMatchObject([{ keys: { action: 'load' } }])

  const unavailable = new ErrorReporter(
    new CrashReporter(() => {
      throw new Error('no service')
    }),
    () => ({}),
  )
  await unavailable.applyContextKeys({ current_route_path: '/home' })
  await unavailable.recordError('x', described())
  unavailable.logEventWithFields('event', {})
  await unavailable.clearUserKeys()
  expect(unavailable.contextKey('current_route_path')).toBe('/home')
})

test('breadcrumbs always tell their schema, and their fields have the last word', () => {
  const { reporter, notebook } = testReporter()
  new ErrorReportingService(reporter).addBreadcrumb('opened')
  reporter.logDiagnosticEvent('paid', {
    policy: 'sampled',
    suppressionReason: 'x',
    descriptor: described({ reportPolicy: 'drop' }),
    fields: { report_policy: 'report', email: 'ana@example.com', access_token: 'x' },
  })
  expect(notebook.breadcrumbs[0]).toBe(
    'opened | {"diagnostics_schema_version":"2","report_policy":"breadcrumb_only"}',
  )
  expect(breadcrumb(notebook.breadcrumbs[1]).fields).toEqual({
    diagnostics_schema_version: '2',
    report_policy: 'report',
    suppression_reason: 'x',
    feature: 'home',
    origin_layer: 'app_data',
    email_hash: expect.stringMatching(/^[0-9a-f]{16}$/),
  })
})

test('features report with a few words', async () => {
  const { reporter, notebook } = testReporter()
  const service = new ErrorReportingService(reporter)
  await service.reportDomainError('x', {
    feature: 'navigation',
    action: 'execute',
    reason: 'App navigation failure',
  })
  expect(notebook.reports).toMatchObject([
    { fatal: false, keys: { feature: 'navigation', action: 'execute', origin_layer: 'app_domain' } },
  ])
})

test('of a reader who leaves nothing stays in the keys', async () => {
  const { reporter, notebook } = testReporter()
  await reporter.setUserIdentifier('reader-1')
  await reporter.setCustomKeys({ subscription_type: 'basic', notifications_enabled: 'true' })
  await reporter.clearUserKeys()
  expect(notebook.user).toBe('')
  expect(notebook.keys).toEqual({ user_type: '', subscription_type: '', notifications_enabled: '' })
})
