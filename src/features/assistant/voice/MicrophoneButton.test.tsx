// @vitest-environment happy-dom
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import type { Speech, SpeechListener } from '@/platform/speech/Speech'
import { ChatSpeechToText } from './ChatSpeechToText'
import { MicrophoneButton } from './MicrophoneButton'

afterEach(cleanup)

test('who taps the microphone twice is heard', async () => {
  let heard!: SpeechListener
  const speech: Speech = {
    async start(listener) {
      heard = listener
    },
    stop: () => heard.onEnd(),
    cancel() {},
    diagnostics: async () => ({}),
  }
  const voice = new ChatSpeechToText({
    speech,
    lifecycle: { isInForeground: true, subscribe: () => () => {} },
    soundFloor: { take() {}, leave() {} },
    connection: { isDeviceOffline: false },
    reporter: { recordError: async () => {}, logDiagnosticEvent() {} },
  })
  render(<MicrophoneButton speech={voice} onWords={() => {}} />)
  const button = screen.getByRole('button')
  /** This page lays nothing out: on the button lies what was put there last. */
  const under = () => document.querySelector('[style*="2147483647"]') ?? button
  document.elementsFromPoint = () => [under()]
  const tap = () =>
    act(async () => {
      const place = under()
      fireEvent.pointerDown(place, { clientX: 10, clientY: 10 })
      fireEvent.click(place)
    })
  await tap()
  await tap()
  expect(voice.state).toBe('listening')
})
