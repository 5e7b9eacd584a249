import { expect, test } from 'vitest'
import type { CleverTapSdk } from '@/platform/analytics/CleverTapSdk'
import { CleverTapService } from './CleverTapService'

test('from a sign-out to the next sign-in nothing is told of anybody, also after a restart', () => {
  const written: string[] = []
  const kept = new Map<string, boolean>()
  let reader: string | undefined
  const note = (name: string) => () => void written.push(name)
  const sdk: CleverTapSdk = {
    start() {},
    recordEvent: note('event'),
    setPushToken() {},
    setProfile: note('profile'),
    onUserLogin: note('login'),
    setMultiValues: note('topics'),
    removeValue() {},
    setLocation: note('place'),
  }
  const start = () =>
    new CleverTapService({
      sdk,
      isEnabled: () => true,
      preferences: {
        getBool: (key) => kept.get(key),
        setBool: async (key, value) => Boolean(kept.set(key, value)),
      },
      profile: () => ({ Tipo_Usuario: reader ?? 'Anonimo', Identity: reader }),
      topics: () => [],
    })
  const use = (service: CleverTapService) => {
    service.updateProfile()
    service.pushProfileFragment({ Modo_Oscuro_Activo: true })
    service.setLocation(4, -74)
    service.recordEvent('search_performed')
    return written.splice(0)
  }
  const service = start()
  expect(use(service)).toEqual(['profile', 'topics', 'profile', 'place', 'event'])
  reader = 'ana'
  expect(use(service)).toEqual(['login', 'topics', 'profile', 'place', 'event'])
  reader = undefined
  expect([use(service), use(start())]).toEqual([[], []])
  reader = 'luis'
  expect(use(start())).toEqual(['login', 'topics', 'profile', 'place', 'event'])
})
