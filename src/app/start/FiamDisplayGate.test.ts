import { observable, runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { FiamDisplayGate } from './FiamDisplayGate'

function openGate(width: number, flags: Record<string, boolean> = {}) {
  const suppress = vi.fn(async (_: boolean): Promise<unknown> => undefined)
  const window = { width }
  const gate = new FiamDisplayGate({
    suppress,
    config: {
      getFlag: (key) => flags[key] ?? true,
      getString: () => '[]',
      lastFetchStatus: 'success',
      lastFetchTime: undefined,
    },
    reporter: { setCustomKeys: async () => {}, logDiagnosticEvent() {}, recordError: async () => {} },
    width: () => window.width,
  })
  return { gate, suppress, window }
}

test.each([
  [390, {}, false],
  [390, { firebase_in_app_enabled: false }, true],
  [800, { firebase_in_app_enabled_on_tablet: false }, true],
  [599.9, { firebase_in_app_enabled_on_tablet: false }, false],
])('at a width of %s with %o messages are kept away: %s', async (width, flags, isSuppressed) => {
  const { gate, suppress } = openGate(width, flags)
  await gate.initialize()
  await gate.apply('app_resumed')
  expect(suppress.mock.calls).toEqual([[isSuppressed]])
})

test('what failed is tried again, and a window that grows changes the answer', async () => {
  const { gate, suppress, window } = openGate(390, { firebase_in_app_enabled_on_tablet: false })
  suppress.mockRejectedValueOnce(new Error('not yet'))
  await gate.initialize()
  await gate.apply('app_resumed')
  window.width = 900
  await gate.apply('did_change_metrics')
  expect(suppress.mock.calls).toEqual([[false], [false], [true]])
})

test('what the newsroom publishes while the app starts counts at once', async () => {
  const flags = observable<Record<string, boolean>>({})
  const { gate, suppress } = openGate(390, flags)
  suppress.mockImplementationOnce(async () =>
    runInAction(() => {
      flags.firebase_in_app_enabled = false
    }),
  )
  await gate.initialize()
  await vi.waitFor(() => expect(suppress.mock.calls).toEqual([[false], [true]]))
})
