import { act, waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { Environment } from '@/core/config/environment'
import { emptyDisk } from './native/files'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

jest.mock('@/core/config/settings', () => {
  const { settings } = jest.requireActual<typeof import('@/core/config/settings')>('@/core/config/settings')
  return { settings: { ...settings, KEY_ONE_SIGNAL: 'the-app' } }
})

const isAndroid = Platform.OS === 'android'

/** A phone from a store, whose newsroom has published these settings. */
async function fromStore(settings: Record<string, boolean | string>) {
  jest.spyOn(Environment.prototype, 'isProduction', 'get').mockReturnValue(true)
  // Nothing of what the newsroom published before.
  emptyDisk()
  const { newsroom } = await Phone.switchOn()
  await newsroom.heal()
  await newsroom.control('PUT', 'remote-config', {
    app_update_enabled_production: true,
    app_update_production_ios_app_id: '123456789',
    ...settings,
  })
  return newsroom
}

async function storeHas(newsroom: Phone['newsroom'], version: string) {
  nativeSide.storeOffer = { updateAvailable: true, immediateAllowed: true }
  const body = JSON.stringify({ results: [{ version }] })
  await newsroom.fault({ path: '/lookup', status: 200, body })
}

afterEach(() => void jest.restoreAllMocks())

test('an update that may wait is offered once a start, and the welcome follows', async () => {
  await storeHas(await fromStore({}), '99.0')
  const phone = await Phone.open({ at: '/' })
  await phone.see('Actualización disponible')
  await phone.press('Más tarde')
  await phone.see('Continuar como invitado')
})

const mustUpdate = {
  app_update_production_android_min_supported_version: '98',
  app_update_production_ios_min_supported_version: '98',
}

/** The newsroom has thought better of it, and the reader comes back to the app. */
async function letGo(phone: Phone) {
  await phone.newsroom.control('PUT', 'remote-config', { app_update_enabled_production: false })
  await act(() => phone.services.config.forceRefresh())
  await phone.become('background')
  await phone.become('active')
}

test('an update that may not wait keeps the reader until the newsroom lets them go', async () => {
  const newsroom = await fromStore(mustUpdate)
  await storeHas(newsroom, '99.0')
  const phone = await Phone.open({ at: '/' })
  await phone.see('Necesitas actualizar para continuar.')
  await phone.press('Actualizar')
  if (isAndroid) expect(nativeSide.updatesBegun).toEqual([1])
  else expect(nativeSide.opened).toEqual(['https://apps.apple.com/app/id123456789'])
  await phone.see('Necesitas actualizar para continuar.')

  await letGo(phone)
  await phone.see('Continuar como invitado')
})

test('neither a notification nor a link leads past it, and the last of them opens when the way is free', async () => {
  await storeHas(await fromStore(mustUpdate), '99.0')
  nativeSide.startNotification = {
    notificationId: 'n-1',
    title: 'El río vuelve a su cauce',
    launchURL: 'kovarelo://app/economia/el-titular-3500101',
  }
  const phone = await Phone.open({ at: '/' })
  await phone.see('Necesitas actualizar para continuar.')
  await phone.receive('kovarelo://app/economia/el-titular-3500102')
  await waitFor(() => expect(phone.services.navigation.activeSource).toBe('deepLink'))
  await phone.press('Actualizar')
  await phone.see('Necesitas actualizar para continuar.')
  await letGo(phone)
  await phone.isAt('home', 'article-detail')
  expect(phone.router.location).toContain('3500102')
})

test('a store that can’t be asked keeps nobody out', async () => {
  const newsroom = await fromStore({})
  await newsroom.fault({ path: '/lookup', status: 503 })
  const phone = await Phone.open({ at: '/' })
  await phone.see('Continuar como invitado')
})
