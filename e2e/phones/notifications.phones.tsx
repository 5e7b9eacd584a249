import { act, waitFor } from '@testing-library/react-native'
import { Linking, Platform } from 'react-native'
import { runningServices } from '@/app/services/runningServices'
import { writeBeside } from './native/files'
import {
  allowNotifications,
  catchNotification,
  caughtIn,
  pushService,
  receiveNotification,
  touchNotification,
} from './native/push'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

jest.mock('@/core/config/settings', () => {
  const { settings } = jest.requireActual<typeof import('@/core/config/settings')>('@/core/config/settings')
  return { settings: { ...settings, KEY_ONE_SIGNAL: 'the-app' } }
})

const notificationOf = (id: number) => ({
  notificationId: `n-${id}`,
  title: `El río vuelve a su cauce, parte ${id}`,
  body: 'Los vecinos regresan a sus casas',
  launchURL: `kovarelo://app/economia/el-titular-350010${id}`,
})

/** What the phone has kept for the list of notifications, the newest first. */
const kept = () => {
  const items: { id: string; isRead: boolean }[] = JSON.parse(
    nativeSide.kept.get('notification_center_items_v1') ?? '[]',
  )
  return items.map(({ id, isRead }) => `${id.replace('onesignal_', '')}${isRead ? ' read' : ''}`)
}

async function signIn(phone: Phone) {
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await phone.press('Continuar')
}

test('a notification starts the app, and another comes while the reader is in it', async () => {
  nativeSide.startNotification = notificationOf(1)
  const phone = await Phone.open({ at: '/' })
  // Neither the splash nor the welcome gets in its way.
  await phone.isAt('home', 'article-detail')
  await phone.goBack()
  await phone.isAt('home')
  await waitFor(() => expect(nativeSide.counted).not.toEqual([]))

  await act(async () => receiveNotification(notificationOf(2)))
  expect(nativeSide.notified).toEqual(['n-2'])
  await phone.see('Notificaciones, 1 notificaciones pendientes')
  if (Platform.OS === 'ios') await waitFor(() => expect(nativeSide.badge).toBe(1))
  // The phone may tell of one touch twice.
  await act(async () => touchNotification(notificationOf(2)))
  await act(async () => touchNotification(notificationOf(2)))
  await phone.isAt('home', 'article-detail')
  expect(phone.router.location).toContain('3500102')
  await phone.goBack()

  await phone.press('Notificaciones')
  await phone.press(/parte 1$/)
  await phone.isAt('home', 'article-detail')
  expect(phone.router.location).toContain('3500101')
})

test('what came while the app was closed waits for the reader, who opens one of them once', async () => {
  for (const id of [1, 2, 3]) catchNotification(notificationOf(id), Date.UTC(2026, 0, id))
  const phone = await Phone.open({ at: '/' })
  await waitFor(() => expect(kept()).toEqual(['n-3', 'n-2', 'n-1']))
  await phone.become('background')
  catchNotification(notificationOf(4), Date.UTC(2026, 0, 4))
  await phone.become('active')
  await waitFor(() => expect(kept()).toEqual(['n-4', 'n-3', 'n-2', 'n-1']))

  await phone.end()
  nativeSide.startNotification = notificationOf(2)
  const later = await Phone.open({ at: '/' })
  await later.isAt('home', 'article-detail')
  await waitFor(() => expect(kept()).toEqual(['n-4', 'n-3', 'n-2 read', 'n-1']))
  await act(async () => touchNotification(notificationOf(3)))
  await waitFor(() => expect(later.router.location).toContain('3500103'))
  await waitFor(() => expect(kept()).toEqual(['n-4', 'n-3 read', 'n-2 read', 'n-1']))
  await later.goBack()
  await later.isAt('home')
})

test('whatever the reader is doing, it leads to its article with the home below it', async () => {
  const touch = (notification: object) => act(async () => touchNotification(notification))
  const phone = await Phone.open()
  await phone.press('Iniciar Sesión')
  await phone.press('Ingresar')
  await phone.isAt('home', 'anonymous-user', 'login')
  await touch(notificationOf(1))
  await waitFor(() => expect(phone.router.location).toContain('3500101'))
  await phone.isAt('home', 'article-detail')

  // Under a sheet, and two of them at once: the last one counts.
  await phone.press('Ajustar tamaño de letra')
  await phone.see('Tamaño de letra')
  await act(async () => {
    touchNotification(notificationOf(2))
    touchNotification(notificationOf(3))
  })
  await waitFor(() => expect(phone.router.location).toContain('3500103'))
  await phone.miss('Tamaño de letra')
  await phone.goBack()
  await waitFor(() => expect(phone.pages[0]).toBe('home'))

  await touch({ notificationId: 'gone', title: 'Retirada', additionalData: { idNoticia: 9999999 } })
  await phone.see('El artículo no está disponible en este momento.')
  await phone.press('Ir a la portada')
  await phone.isAt('home')
})

test('nothing more comes for a reader who has left, nor of what they had chosen', async () => {
  const phone = await Phone.open()
  await phone.press('Iniciar Sesión')
  await phone.press('Ingresar')
  await signIn(phone)
  await phone.see('Cerrar sesión')
  await waitFor(() => expect(nativeSide.pushReader).not.toBe(''))
  await phone.press('Notificaciones y alertas')
  await phone.press('Última hora')
  await phone.press('Aplicar')
  await waitFor(() => expect(nativeSide.pushTags.get('ultima-hora')).toBe('true'))
  await waitFor(() => expect(nativeSide.pushTags.get('usuario_registrado')).toBe('true'))
  const wanted = () => nativeSide.campaignProfile.notifications_preference
  await waitFor(() => expect(wanted()).toContain('ultima-hora'))
  await act(async () => receiveNotification(notificationOf(1)))
  await waitFor(() => expect(kept()).toEqual(['n-1']))

  await phone.press('Cerrar sesión')
  await phone.see('Ingresar')
  // Neither now nor when the app looks after its subscription again.
  await phone.become('background')
  await phone.become('active')
  const then = Date.now() + 1500
  await waitFor(() => expect(Date.now()).toBeGreaterThan(then))
  // The page shows nobody from the first moment on; the rest follows.
  const known = () => [nativeSide.pushReader, nativeSide.pushTags.get('ultima-hora'), kept()]
  await waitFor(() => expect(known()).toEqual(['', undefined, []]))
  // That a guest reads from now on is said of the guest, not of the one who left.
  expect(nativeSide.formerPushTags.get('usuario_registrado')).toBe('true')
  await waitFor(() => expect(nativeSide.pushTags.get('usuario_registrado')).toBe('false'))
  // What campaigns know of that one is theirs, on their other devices too.
  expect(wanted()).toContain('ultima-hora')
  expect(nativeSide.campaignProfile).toMatchObject({ Nombre: 'Ana' })
  expect(nativeSide.campaignProfile.Tipo_Usuario).not.toBe('Anonimo')
})

test('all topics at once reach the push service, which takes few changes at a time, and so does a no to all', async () => {
  const topics = Array.from({ length: 120 }, (_, each) => `barrio-${each}`)
  const selections = topics.map((key) => ({ title: key, key }))
  const { newsroom } = await Phone.switchOn()
  await newsroom.control('PUT', 'remote-config', {
    notification_center_pre_sections_groups: JSON.stringify([{ title: 'Barrios', selections }]),
  })
  const phone = await Phone.open()
  await phone.press('Iniciar Sesión')
  await phone.press('Ingresar')
  await signIn(phone)
  const known = () => topics.filter((topic) => nativeSide.pushTags.get(topic) === 'true').length
  for (const expected of [topics.length, 0]) {
    await phone.press('Notificaciones y alertas')
    await phone.press('Habilitar todas')
    await phone.press('Aplicar')
    await waitFor(() => expect(known()).toBe(expected))
  }
})

test('whoever wants to hear of a section is led to the settings for it, and understood on return', async () => {
  nativeSide.notificationPermission = 'off'
  nativeSide.kept.set('notifications_prompt_snooze_until', new Date(Date.now() + 86_400_000).toISOString())
  const phone = await Phone.open({ at: '/home/article-detail/3500403' })
  await phone.readTo('Agregar')
  await phone.press('Agregar')
  await signIn(phone)
  await phone.press('Aplicar')
  await phone.see(/^Activa las notificaciones y no te pierdas/)
  const isOn = async () => (await phone.see('Notificaciones')).props.accessibilityState?.checked
  await waitFor(async () => expect(await isOn()).toBe(false))
  await phone.press('Notificaciones')
  await phone.press('Ir a ajustes')
  await phone.see('Activa las notificaciones desde los ajustes del sistema.')
  await phone.become('background')
  nativeSide.notificationPermission = 'granted'
  await phone.become('active')
  await waitFor(async () => expect(await isOn()).toBe(true))
  await phone.miss('Activa las notificaciones desde los ajustes del sistema.')
  await phone.press('Guardar')
  await phone.see('Agregado')
  await waitFor(() => expect(nativeSide.pushTags.get('internacional')).toBe('true'))
})

test('a notification that leads nowhere or can’t be read is reported, and so is a push service that doesn’t start', async () => {
  writeBeside(caughtIn(), '1-torn.json', '{"notificationId": "to')
  const phone = await Phone.open()
  const reports = () => runningServices().notebook.reports.map(({ reason }) => reason)
  await waitFor(() => expect(reports()).toContain('onesignal_native_capture_invalid_item'))
  await act(async () => touchNotification({ notificationId: 'bare', title: 'Buenos días' }))
  if (Platform.OS === 'android')
    await waitFor(() => expect(reports()).toContain('onesignal_android_native_click_missing_launch_url'))

  await phone.end()
  jest.spyOn(pushService, 'initialize').mockImplementationOnce(() => {
    throw new Error('No Google Play services')
  })
  const later = await Phone.open()
  await waitFor(() => expect(reports()).toContain('onesignal_flutter_init_failed'))
  await later.press(/^Notificaciones/)
  await later.isAt('home', 'notification-center')
})

test('an old Android has no question of its own: a yes leads to its settings', async () => {
  if (Platform.OS !== 'android') return
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(31)
  nativeSide.notificationPermission = 'askable'
  const phone = await Phone.open()
  await phone.press('Notificaciones')
  await phone.press('Activar notificaciones')
  await waitFor(() => expect(Linking.openSettings).toHaveBeenCalled())
})

test('a no is taken for an answer, and whoever changes their mind in the settings is understood', async () => {
  nativeSide.notificationPermission = 'off'
  const phone = await Phone.open()
  await phone.press('Notificaciones')
  await phone.press('Configurar más tarde')
  const quietUntil = () => Date.parse(nativeSide.kept.get('notifications_prompt_snooze_until') ?? '')
  await waitFor(() => expect((quietUntil() - Date.now()) / 86_400_000).toBeCloseTo(30, 1))
  await phone.isAt('home', 'notification-center')
  expect(nativeSide.messagesPaused).toBe(true)
  await phone.see('Abrir preferencias del sistema')
  await phone.goBack()
  await phone.press('Notificaciones')
  await phone.isAt('home', 'notification-center')

  await phone.become('background')
  nativeSide.notificationPermission = 'granted'
  await phone.become('active')
  await phone.see('¡Por ahora no hay notificaciones!')
  await act(async () => allowNotifications('off'))
  await phone.see('Abrir preferencias del sistema')

  // A month later the front page itself asks once more.
  await phone.end()
  nativeSide.kept.set('notifications_prompt_snooze_until', new Date(Date.now() - 1000).toISOString())
  const later = await Phone.open()
  await later.see('Activar notificaciones')
  // The question is dark by day too.
  const clock = () => later.page('home').props.statusBarStyle
  if (Platform.OS === 'ios') expect(clock()).toBe('light')
  await later.press('Activar notificaciones')
  await waitFor(() => expect(Linking.openSettings).toHaveBeenCalled())
  await later.miss('Activar notificaciones')
  if (Platform.OS === 'ios') await waitFor(() => expect(clock()).toBe('dark'))
})
