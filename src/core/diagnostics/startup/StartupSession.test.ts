import { observable } from 'mobx'
import { expect, test } from 'vitest'
import { RouteContextObserver } from '../reports/RouteContextObserver'
import { embeddedUrlContentContext, routePathKey, routeQueryKeys } from '../reports/routeKeys'
import { breadcrumb, testReporter } from '../reports/testReporter'
import { StartupSession } from './StartupSession'
import { StartupTimeline } from './StartupTimeline'

const settled = () => new Promise((resolve) => setTimeout(resolve, 0))

const routerAt = (start: string) =>
  observable({
    location: start,
    go(location: string) {
      this.location = location
    },
  })

async function startedSession() {
  const time = { now: 1_000 }
  const diagnostics = testReporter({ clock: () => time.now })
  const startup = new StartupSession(
    diagnostics.reporter,
    () => time.now,
    () => 0.5,
  )
  await startup.begin(
    new Map([
      ['binding_ready', 3],
      ['firebase_ready', 250],
    ]),
  )
  return { ...diagnostics, startup, time }
}

test('a launch is followed until the first screen and completed by the first frame', async () => {
  const { notebook, startup, time, reporter } = await startedSession()
  expect(notebook.keys).toMatchObject({
    startup_session_id: 'startup_cold_start_1000_2147483648',
    startup_status: 'in_progress',
    startup_phase: 'firebase_ready',
    startup_elapsed_ms: '250',
    startup_pending_deeplink: 'false',
    startup_first_route_path: '',
  })
  await startup.recordPhase('runapp_called', 400)
  await startup.markCompleted(450)
  expect(notebook.keys).toMatchObject({ startup_status: 'completed', startup_first_frame_ms: '450' })
  expect(notebook.startupTimeline).toEqual([
    'binding_ready:3',
    'firebase_ready:250',
    'runapp_called:400',
    'first_frame_rendered:450',
  ])

  await startup.markFailed(500)
  expect(notebook.keys.startup_status).toBe('completed')

  time.now = 1_300
  const router = routerAt('/')
  const contentOf = () => ({})
  new RouteContextObserver({ reporter, startup, navigation: () => ({}), contentOf }).attach(router)
  router.go('/home')
  await settled()
  expect(notebook.keys).toMatchObject({ startup_first_route_path: '/home', startup_elapsed_ms: '550' })
  await startup.recordPhase('late', 600)
  await startup.recordTrigger({ link: 'https://kovarelo.example/x', source: 'LINK', isPending: true })
  expect(notebook.keys).toMatchObject({
    startup_phase: 'first_route_observed',
    startup_trigger: 'app_launch',
  })
})

test('a launch that fails says so', async () => {
  const { notebook, startup } = await startedSession()
  await startup.markFailed(300)
  expect(notebook.keys).toMatchObject({ startup_status: 'failed', startup_error_phase: 'run_zoned_guarded' })
  expect(breadcrumb(notebook.breadcrumbs.at(-1))).toMatchObject({
    event: 'startup_failed',
    fields: { reason: 'Unhandled async error', startup_elapsed_ms: 300 },
  })
})

test('a link that joins the launch is told by its path and a hash', async () => {
  const { notebook, startup } = await startedSession()
  await startup.recordTrigger({ link: 'https://kovarelo.example?x=1', source: 'COLD_START', isPending: true })
  expect(notebook.keys).toMatchObject({
    startup_trigger: 'deep_link',
    startup_trigger_source: 'COLD_START',
    startup_pending_deeplink: 'true',
    startup_trigger_url_path: '/',
    startup_trigger_url_hash: expect.stringMatching(/^[0-9a-f]{16}$/),
  })
})

test('the timeline keeps what came last and fits', () => {
  const timeline = new StartupTimeline()
  timeline.append('Deep Link/Ready!', -1)
  timeline.append('deep_link_ready_', 0)
  timeline.append(' ', 0)
  expect(timeline.text).toBe('deep_link_ready_:0')
  for (let index = 1; index <= 17; index++) timeline.append('p', index)
  expect(timeline.text.split('>')).toEqual(Array.from({ length: 16 }, (_, index) => `p:${index + 2}`))
  for (let index = 1; index <= 16; index++) timeline.append('a phase with a very long name', index)
  expect(timeline.text.length).toBeLessThanOrEqual(256)
  expect(timeline.text).toMatch(/^a_phase.*:16$/)
})

test('the keys follow the reader, and forget what no longer holds', async () => {
  const { reporter, notebook, startup } = await startedSession()
  const router = routerAt('/')
  let source: string | undefined = 'push'
  const contentOf = (location: string): Record<string, string> =>
    location === '/home' ? {} : { content_kind: 'article', content_id: '7' }
  const navigation = () => ({ sessionId: 'nav-1', source })
  new RouteContextObserver({ reporter, startup, navigation, contentOf }).attach(router)
  router.go('/home/article-detail/7?b=1&a=2&=3')
  await settled()
  expect(notebook.keys).toMatchObject({
    current_route_path: '/home/article-detail/7',
    current_route_query_keys: 'a,b',
    previous_route_path: '/',
    nav_source: 'push',
    content_id: '7',
  })

  source = undefined
  router.go('/home')
  router.go('/home')
  await settled()
  expect(notebook.keys).toMatchObject({ current_route_path: '/home', nav_source: '', content_id: '' })
  const changes = notebook.breadcrumbs.filter((line) => line.startsWith('runtime_route_change'))
  expect(changes).toHaveLength(3)
})

test('of an address inside a route only the host is told', () => {
  const url = 'https://Club.example/entrar?token=abc'
  const location = `/render-web-view/${encodeURIComponent(url)}`
  expect(routePathKey(location)).toBe('/render-web-view')
  expect(routePathKey(`/pdf-viewer-view/${url}`)).toBe('/pdf-viewer-view')
  expect(embeddedUrlContentContext(location, 'web_view', '/render-web-view/')).toEqual({
    content_kind: 'web_view',
    content_route_path: '/render-web-view',
    content_host: 'club.example',
    content_url_hash: expect.stringMatching(/^[0-9a-f]{32}$/),
  })
  expect(embeddedUrlContentContext('/pdf-viewer-view/%E0%A4%A', 'pdf', '/pdf-viewer-view/')).toEqual({
    content_kind: 'pdf',
    content_route_path: '/pdf-viewer-view',
  })
  expect(routeQueryKeys('/home#section=x')).toBe('')
})
