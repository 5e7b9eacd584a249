import { expect, it } from 'vitest'
import { startBackgroundAudio } from './startBackgroundAudio'

const cannotBind = new Error('Unable to bind to AudioService')
const cannotBindEither = { code: 'error', message: '', details: 'android.content.Intent.mAction' }
const noSound = new Error('no sound card')

it.each([
  { name: 'ready at once', faults: [], phases: ['audio_background_ready'], pauses: [], reported: [] },
  {
    name: 'a second try when the phone could not bind its service yet',
    faults: [cannotBind],
    phases: ['audio_background_retry_scheduled', 'audio_background_ready_after_retry'],
    pauses: [1200],
    reported: [],
  },
  {
    name: 'no third try',
    faults: [cannotBindEither, cannotBind],
    phases: ['audio_background_retry_scheduled', 'audio_background_unavailable_after_retry'],
    pauses: [1200],
    reported: [cannotBind],
  },
  {
    name: 'any other fault is reported, and the start goes on without sound',
    faults: [noSound],
    phases: ['audio_background_unavailable_after_retry'],
    pauses: [],
    reported: [noSound],
  },
])('background audio: $name', async ({ faults, phases, pauses, reported }) => {
  const left: unknown[] = [...faults]
  const seen = { phases: [] as string[], pauses: [] as number[], reported: [] as unknown[] }
  await startBackgroundAudio(
    async () => {
      if (left.length > 0) throw left.shift()
    },
    { record: (phase) => void seen.phases.push(phase) },
    { recordError: async (error: unknown) => void seen.reported.push(error), logDiagnosticEvent: () => {} },
    async (milliseconds) => void seen.pauses.push(milliseconds),
  )
  expect(seen).toEqual({ phases, pauses, reported })
})
