// @vitest-environment happy-dom
import { act, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { TranslationProvider } from '@/core/translation/TranslationProvider'
import { TranslationService } from '@/core/translation/TranslationService'
import { TranslationScope } from '@/ui/text/translation/TranslationScope'
import { AudioScope, type AudioServices } from '../AudioScope'
import { ProgressSlider } from './ProgressSlider'

const english: Record<string, string> = {
  minuto: 'minute',
  minutos: 'minutes',
  segundo: 'second',
  segundos: 'seconds',
}

test('how far a recording is, is said in the reader’s language, and no translator hears of the figures', async () => {
  const asked: string[] = []
  const service = new TranslationService(async (_, text) => {
    asked.push(...text.split('\n'))
    return text.replace(/.+/g, (line) => english[line] ?? line)
  })
  const preferences = {
    ensureInitialized: async () => {},
    setBool: async () => true,
    setText: async () => true,
  }
  const translation = new TranslationProvider(service, () => true, {
    ...preferences,
    getBool: () => undefined,
    getText: () => undefined,
  })
  const player = { sound: { position: 67, duration: 721 }, seek() {} }
  render(
    <TranslationScope value={translation}>
      <AudioScope services={{ player } as unknown as AudioServices}>
        <ProgressSlider color="" ground="" timeColor="" />
      </AudioScope>
    </TranslationScope>,
  )
  const said = () => screen.getByRole('slider').getAttribute('aria-valuetext')
  expect(said()).toBe('1 minuto 7 segundos de 12 minutos 1 segundo')
  await act(() => translation.setLanguage(true, 'en'))
  await expect.poll(said).toBe('1 minute 7 seconds of 12 minutes 1 second')
  expect(asked.join()).not.toMatch(/\d/)
})
