import { act, waitFor } from '@testing-library/react-native'
import { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import { firebase, project } from './native/firebase'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

beforeAll(() => void firebase.running.push(project))
beforeEach(() => void firebase.crashes.splice(0))

test('a build with the files of its project reports to it, and heeds what is published there', async () => {
  firebase.published = { app_update_dialog_title: 'Hay una nueva versión' }
  const { services } = await Phone.open()
  expect(nativeSide.counted).toContainEqual(expect.objectContaining({ name: 'app_open' }))
  expect(services.config.getString('app_update_dialog_title')).toBe('Hay una nueva versión')
  const descriptor = new ErrorDescriptor({ feature: 'tower', action: 'stand', originLayer: 'app_data' })
  await act(() => services.errorReporter.recordError(new Error('The tower fell over'), descriptor))
  await waitFor(() => expect(firebase.crashes).toMatchObject([{ message: 'Error: The tower fell over' }]))
})

test('the request that a start waits for is timed: an earlier start has decided so', async () => {
  firebase.timings = []
  await Phone.open()
  const attributes = expect.objectContaining({ request_status: 'success', cache_hit: 'false' })
  await waitFor(() => {
    expect(firebase.timings).toContainEqual({ name: 'GET /servicios/feeds/home', attributes })
    expect(firebase.timings).toContainEqual(expect.objectContaining({ name: 'startup_home_feed' }))
  })
})

test('of a long text the beginning is counted', async () => {
  const { services } = await Phone.open()
  services.analytics.logEvent('sections_saved', { sections_added: 'Economía, '.repeat(20) })
  const parameters = { sections_added: 'Economía, '.repeat(10) }
  await waitFor(() => expect(nativeSide.counted).toContainEqual(expect.objectContaining({ parameters })))
})

test('a report tells all that is its own, however much was told before it', async () => {
  const phone = await Phone.open()
  await phone.receive('kovarelo://app/economia/el-titular-3500012?utm_source=boletin')
  await phone.isAt('home', 'article-detail')
  const { errorReporter } = phone.services
  const fall = (floor: number, fatal = false) => {
    const descriptor = new ErrorDescriptor({
      feature: 'tower',
      action: `fall ${floor}`,
      originLayer: 'app_data',
      context: { [`floor_${floor}`]: 'gone' },
    })
    return errorReporter.recordError(new Error(`Floor ${floor}`), descriptor, { fatal })
  }
  await act(async () => {
    for (let floor = 1; floor < 40; floor++) await fall(floor)
    await fall(40, true)
  })
  await waitFor(() => expect(firebase.crashes).toHaveLength(40))
  const { keys, log } = firebase.crashes.at(-1)!
  expect(keys).toMatchObject({
    feature: 'tower',
    action: 'fall 40',
    severity: 'P0',
    user_impact: 'app_crash',
    error_fingerprint: expect.any(String),
    about_page: expect.stringContaining('"current_route_path":"/home/article-detail/3500012"'),
    'com.firebase.crashlytics.reactnative.fatal': expect.any(String),
    floor_1: '',
  })
  // What found no place among the keys
  expect(log.at(-1)).toContain('"floor_40":"gone"')
})
