import { act, fireEvent, waitFor } from '@testing-library/react-native'
import { lockScreen, NativeAudio } from './native/audio'
import { Phone } from './Phone'

test('a list to hear on the way: kept, put in order, played, and a deletion taken back', async () => {
  const phone = await Phone.open()
  await phone.press('Reproducir audio')
  await phone.isAt('home', 'audio-player-article')
  await waitFor(() => expect(NativeAudio.current.playing).toBe(true))
  await phone.press('Agregar a Lista de reproducción')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await phone.press('Continuar')
  await phone.see(/^Agregado a/)
  await phone.press('Audio siguiente')
  await phone.press('Agregar a Lista de reproducción')
  await phone.see(/^Agregado a/)

  await phone.jump('/playlist')
  await phone.isAt('home', 'audio-player-article', 'playlist_onboarding')
  for (const _ of ['listen', 'keep', 'anywhere']) await phone.press('Siguiente')
  await phone.see('2 audios')
  const handles = () => phone.names(/^Cambiar de lugar/)
  const [first, second] = handles()
  await fireEvent(await phone.see(first!), 'accessibilityAction', { nativeEvent: { actionName: 'down' } })
  await waitFor(() => expect(handles()).toEqual([second, first]))

  await phone.press(/^Eliminar de la lista/)
  await phone.see('1 audio')
  await phone.press('Deshacer')
  await waitFor(() => expect(handles()).toEqual([second, first]))

  await phone.press('Reproducir la lista')
  await waitFor(() => expect(NativeAudio.current.playing).toBe(true))
  await phone.see('Pausar la lista')
  // In a pocket, with the screen locked, a headset asks for the next one.
  await phone.become('background')
  const { source } = NativeAudio.current
  await waitFor(() => expect(lockScreen.buttons).toEqual(['previous', 'next']))
  await act(async () => lockScreen.press('next'))
  await waitFor(() => expect(NativeAudio.current.source).not.toBe(source))
  await waitFor(() => expect(NativeAudio.current.playing).toBe(true))
  await phone.become('active')
  // Whoever leaves the list finds it paused.
  await phone.goBack('arrow')
  await waitFor(() => expect(NativeAudio.current.playing).toBe(false))
})
