import { beforeEach, expect, test, vi } from 'vitest'
import type { ErrorDescriptor } from '@/core/diagnostics/reports/ErrorDescriptor'
import type { Speech, SpeechListener } from '@/platform/speech/Speech'
import { ChatSpeechToText } from './ChatSpeechToText'

let heard: SpeechListener
let leave: (isInForeground: boolean) => void
const speech = {
  start: vi.fn(async (listener: SpeechListener) => {
    heard = listener
    heard.onReady()
  }),
  stop: vi.fn(),
  cancel: vi.fn(),
  diagnostics: async () => ({ available: true }),
} satisfies Speech
const reporter = { recordError: vi.fn(async (..._: unknown[]) => {}), logDiagnosticEvent: vi.fn() }
const connection = { isDeviceOffline: false }
const open = () =>
  new ChatSpeechToText({
    speech,
    connection,
    reporter,
    soundFloor: { take() {}, leave() {} },
    lifecycle: {
      isInForeground: true,
      subscribe(listener) {
        leave = listener
        return () => {}
      },
    },
  })
beforeEach(() => {
  vi.clearAllMocks()
  connection.isDeviceOffline = false
})

test('two quick taps begin one session; what it says after its end reaches nobody', async () => {
  const voice = open()
  const onWords = vi.fn()
  await Promise.all([voice.listen(onWords), voice.listen(onWords)])
  expect(speech.start).toHaveBeenCalledOnce()
  expect(voice.state).toBe('listening')
  await vi.waitFor(() =>
    expect(reporter.logDiagnosticEvent.mock.calls.map(([event]) => event)).toEqual([
      'speech_pre_initialize',
      'speech_pre_listen',
      'speech_post_initialize',
    ]),
  )
  expect(reporter.logDiagnosticEvent.mock.lastCall?.[1].fields).toMatchObject({
    speech_start_outcome: 'started',
    speech_is_listening: 'true',
    speech_is_initializing: 'false',
    speech_is_available: 'true',
  })
  heard.onWords('¿Cómo')
  heard.onEnd()
  heard.onWords('¿Cómo va?')
  expect([voice.state, onWords.mock.calls]).toEqual(['idle', [['¿Cómo']]])
})

test('whoever leaves the page while the phone still asks is not listened to', async () => {
  let allow!: () => void
  speech.start.mockReturnValueOnce(new Promise((resolve) => (allow = resolve)))
  const voice = open()
  const listening = voice.listen(() => {})
  voice.cancel()
  allow()
  await listening
  expect(voice.state).toBe('idle')
  expect(speech.cancel).toHaveBeenCalledTimes(2)
})

test.each([
  ['silence', undefined],
  ['interrupted', undefined],
  ['timeout', 'Se agotó la espera. Inténtalo de nuevo.'],
  ['network', 'Se requiere conexión a internet para el reconocimiento de voz'],
  ['permission', expect.stringContaining('permisos de micrófono')],
] as const)('after %s the reader is told %s', async (fault, message) => {
  const voice = open()
  await voice.listen(() => {})
  heard.onEnd(fault, 'detail')
  expect([voice.state, voice.problem]).toEqual(['idle', message])
  await vi.waitFor(() => expect(reporter.recordError).toHaveBeenCalledTimes(message === undefined ? 0 : 1))
})

test('a phone that can’t listen for want of a network says so', async () => {
  connection.isDeviceOffline = true
  const voice = open()
  await voice.listen(() => {})
  heard.onEnd('unavailable', 'Recognizer is unavailable')
  expect(voice.problem).toMatch(/^Se requiere conexión a internet/)
})

test('an app that is left listens no more', async () => {
  const voice = open()
  await voice.listen(() => {})
  leave(false)
  expect([voice.state, speech.cancel.mock.calls.length]).toEqual(['idle', 1])
})

test('what a device refuses is told with how far listening had come', async () => {
  speech.start.mockImplementationOnce(async ({ onEnd }) => onEnd('permission', 'not granted'))
  await open().listen(() => {})
  await vi.waitFor(() => expect(reporter.logDiagnosticEvent).toHaveBeenCalledTimes(2))
  expect(reporter.logDiagnosticEvent.mock.calls).toMatchObject([
    ['speech_pre_initialize', { fields: { speech_is_initializing: 'false' } }],
    ['speech_post_initialize', { fields: { speech_start_outcome: 'unavailable' } }],
  ])
  const [, descriptor] = reporter.recordError.mock.calls[0]!
  expect((descriptor as ErrorDescriptor).toMap()).toMatchObject({
    action: 'speech_initialize',
    failure_reason: 'speech_initialize_unavailable',
    report_policy: 'breadcrumb_only',
    speech_raw_error: 'not granted',
    speech_diag_available: 'true',
  })
})

test('a recogniser that is lost while it listens is a report of its own', async () => {
  await open().listen(() => {})
  heard.onEnd('unavailable', 'Recognizer is unavailable')
  await vi.waitFor(() => expect(reporter.recordError).toHaveBeenCalledOnce())
  const [, descriptor] = reporter.recordError.mock.calls[0]!
  expect((descriptor as ErrorDescriptor).toMap()).toMatchObject({
    failure_reason: 'speech_recognizer_not_available',
    report_policy: 'report',
  })
})
