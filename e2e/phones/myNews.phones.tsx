import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

async function signIn(phone: Phone) {
  await phone.type('Email', 'bruno@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'arepa de huevo')
  await phone.press('Continuar')
}

test('a reader chooses topics, follows one more from an article, and has them in a tunnel too', async () => {
  const phone = await Phone.open()
  await phone.press('Mis Noticias')
  await phone.press('Elegir temas')
  await phone.press('Economía')
  await signIn(phone)
  await phone.press('Economía')
  await phone.press('Actualizar')
  await phone.see('Recomendado')

  await phone.jump('/home/article-detail/3500403')
  await phone.press('Agregar')
  await phone.press('Aplicar')
  await phone.see(/^Activa las notificaciones y no te pierdas/)
  await phone.press('Guardar')
  await phone.see('Agregado')
  const chosen = () => JSON.parse(nativeSide.kept.get('my_news_preferences_ids') ?? '[]') as string[]
  await waitFor(() => expect(chosen()).toEqual(expect.arrayContaining(['1', '6'])))

  await screen.unmount()
  nativeSide.hasNetwork = false
  const later = await Phone.open()
  await later.press('Mis Noticias')
  await later.see('No pudimos cargar tus noticias')
  expect(chosen()).toContain('1')
})

test('who offers no way for notifications yet is led to the settings, and understood on return', async () => {
  nativeSide.notificationPermission = 'off'
  nativeSide.kept.set('notifications_prompt_snooze_until', new Date(Date.now() + 86_400_000).toISOString())
  const phone = await Phone.open({ at: '/home/article-detail/3500403' })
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

test('a reader who listens puts the sections in order, and finds them so after a restart', async () => {
  const phone = await Phone.open()
  await phone.press('Personalizar secciones')
  const handle = await phone.see('Cambiar de lugar: Colombia')
  await fireEvent(handle, 'accessibilityAction', { nativeEvent: { actionName: 'up' } })
  await phone.see(/^Colombia, lugar 2 de /)
  await phone.press('Política')
  await phone.press('APLICAR')
  await phone.isAt('home')
  const sections = (on: Phone) => on.names(/^(Economía|Política|Colombia)$/)
  await waitFor(() => expect(sections(phone)).toEqual(['Economía', 'Colombia']))
  await screen.unmount()
  const later = await Phone.open()
  await waitFor(() => expect(sections(later)).toEqual(['Economía', 'Colombia']))
})
