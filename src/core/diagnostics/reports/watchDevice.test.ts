import { expect, test } from 'vitest'
import { testReporter } from './testReporter'
import { watchDevice } from './watchDevice'

function watched(window = { width: 393, height: 873 }) {
  const { reporter, notebook } = testReporter()
  const runtime = { locale: 'es-CO', window, onWindowChange: () => () => {} }
  let tell = (_: boolean) => {}
  const lifecycle: Parameters<typeof watchDevice>[1] = {
    state: 'resumed',
    subscribe(listener) {
      tell = listener
      return () => {}
    },
  }
  watchDevice(reporter, lifecycle, runtime)
  const turn = (state: typeof lifecycle.state) => {
    Object.assign(lifecycle, { state })
    tell(state === 'resumed')
  }
  return { notebook, runtime, turn }
}

test('the keys follow the app into the background, and the language that it comes back with', () => {
  const { notebook, runtime, turn } = watched()
  expect(notebook.keys).toMatchObject({ app_lifecycle_state: 'resumed', device_locale: 'es-CO' })
  turn('inactive')
  expect(notebook.keys).toMatchObject({ app_lifecycle_state: 'inactive', app_in_foreground: 'false' })
  turn('paused')
  expect(notebook.keys).toMatchObject({ app_lifecycle_state: 'paused', app_in_foreground: 'false' })
  runtime.locale = ''
  turn('resumed')
  expect(notebook.keys).toMatchObject({ app_in_foreground: 'true', device_locale: 'unknown' })
})

test.each([
  [{ width: 1080 / 2.75, height: 2400 / 2.75 }, ['portrait', 'phone', '360_479', '768_1023']],
  [{ width: 767.6, height: 359 }, ['landscape', 'tablet', '768_1023', '<360']],
  [{ width: 1024, height: Number.NaN }, ['portrait', 'desktop', '1024_plus', 'unknown']],
])('a window of %j', (window, expected) => {
  const { device_orientation, viewport_class, viewport_width_bucket, viewport_height_bucket } =
    watched(window).notebook.keys
  expect([device_orientation, viewport_class, viewport_width_bucket, viewport_height_bucket]).toEqual(
    expected,
  )
})
