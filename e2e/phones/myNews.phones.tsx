import { fireEvent, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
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
  await phone.press('Actualizar')
  await phone.see('Recomendado')

  await phone.jump('/home/article-detail/3500403')
  await phone.readTo('Agregar')
  await phone.press('Agregar')
  await phone.press('Aplicar')
  await phone.see(/^Activa las notificaciones y no te pierdas/)
  await phone.press('Guardar')
  await phone.see('Agregado')
  const chosen = () => JSON.parse(nativeSide.kept.get('my_news_preferences_ids') ?? '[]') as string[]
  await waitFor(() => expect(chosen()).toEqual(expect.arrayContaining(['1', '6'])))

  await phone.end()
  nativeSide.hasNetwork = false
  const later = await Phone.open()
  await later.press('Mis Noticias')
  await later.see('No pudimos cargar tus noticias')
  expect(chosen()).toContain('1')
})

test('without dragging a reader puts the sections in order, and finds them so after a restart', async () => {
  const phone = await Phone.open()
  await phone.press('Personalizar secciones')
  const handle = await phone.see('Cambiar de lugar: Colombia')
  await fireEvent(handle, 'accessibilityAction', { nativeEvent: { actionName: 'up' } })
  const { announceForAccessibility: say } = jest.mocked(AccessibilityInfo)
  await waitFor(() => expect(say).toHaveBeenLastCalledWith(expect.stringMatching(/^Colombia, lugar 2 de /)))
  // Who doesn't drag only touches the handle.
  for (const [entry, place] of [
    ['Bajar', 3],
    ['Subir', 2],
  ] as const) {
    const touched = await phone.see('Cambiar de lugar: Colombia')
    const touch = { nativeEvent: { pageY: 400 }, preventDefault() {} }
    for (const part of ['responderGrant', 'responderMove', 'responderRelease'])
      await fireEvent(touched, part, touch)
    await phone.press(entry)
    await waitFor(() =>
      expect(say).toHaveBeenLastCalledWith(expect.stringMatching(`^Colombia, lugar ${place} de `)),
    )
  }
  // The strip above shows at once what is hidden in the list.
  await fireEvent.press(phone.all('Política').at(-1)!)
  await phone.press('APLICAR')
  await phone.isAt('home')
  const sections = (on: Phone) => on.names(/^(Economía|Política|Colombia)$/)
  await waitFor(() => expect(sections(phone)).toEqual(['Economía', 'Colombia']))
  await phone.end()
  const later = await Phone.open()
  await waitFor(() => expect(sections(later)).toEqual(['Economía', 'Colombia']))
})
