import { expect, it, vi } from 'vitest'
import { TranslationProvider } from './TranslationProvider'
import { TranslationService } from './TranslationService'

function open(stored: { enabled?: boolean; target?: string }, isAvailable = true) {
  const preferences = {
    ensureInitialized: async () => {},
    getBool: () => stored.enabled,
    getText: () => stored.target,
    setBool: vi.fn(async () => true),
    setText: vi.fn(async () => true),
  }
  const service = new TranslationService(async (target, text) => `[${target}] ${text}`)
  const clearCaches = vi.spyOn(service, 'clearCaches')
  return {
    preferences,
    clearCaches,
    provider: new TranslationProvider(service, () => isAvailable, preferences),
  }
}

it.each([
  [{ enabled: true, target: 'FR' }, true, 'fr'],
  [{ enabled: true, target: 'es' }, false, 'es'],
  [{ enabled: true, target: 'klingon' }, true, 'en'],
  [{}, false, 'en'],
])('reads %j', async (stored, isEnabled, target) => {
  const { provider } = open(stored)
  await Promise.resolve().then()
  expect(provider.isEnabled).toBe(isEnabled)
  expect(provider.target).toBe(target)
})

it('is off where the build says so, whatever was stored', async () => {
  const { provider } = open({ enabled: true, target: 'fr' }, false)
  await Promise.resolve().then()
  expect(provider.isEnabled).toBe(false)
  expect(await provider.translateText('Hola')).toBe('Hola')
})

it('keeps a choice made before the stored one was read, and saves every choice', async () => {
  const { provider, preferences, clearCaches } = open({ enabled: true, target: 'fr' })
  await provider.setLanguage(true, 'de')
  await provider.setLanguage(true, 'de')
  expect(provider.target).toBe('de')
  expect(clearCaches).toHaveBeenCalledOnce()
  expect(preferences.setText).toHaveBeenCalledTimes(2)
})

it('speaks Spanish again once the reader who had chosen another language has left', async () => {
  const stored: Parameters<typeof open>[0] = {}
  const { provider } = open(stored)
  await provider.setLanguage(true, 'de')
  expect(provider.isEnabled).toBe(true)
  await provider.recallReader()
  expect(provider.isEnabled).toBe(false)
})
