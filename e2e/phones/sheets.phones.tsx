import { waitFor } from '@testing-library/react-native'
import { AccessibilityInfo, Platform } from 'react-native'
import { Phone } from './Phone'

jest.mock('@/platform/screenReader/isListening', () => ({ isListening: () => true }))

test('a report that is being written survives a notification, and its sheet closes before the page', async () => {
  const phone = await Phone.open()
  await phone.press(/^Última hora/)
  await phone.press('Más opciones')
  await phone.press('Reportar error')
  await phone.type('Mensaje', 'Falta un acento')

  await phone.jump('/home/article-detail/3500206')
  await phone.miss('¿Encontraste un error?')
  await phone.isAt('home', 'article-detail', 'article-detail')
  await phone.goBack()
  const message = await phone.see('Mensaje')
  expect(message.props.value).toBe('Falta un acento')

  if (Platform.OS === 'android') await phone.goBack('button')
  else await phone.press('Cerrar formulario de reporte')
  await phone.miss('¿Encontraste un error?')
  await phone.isAt('home', 'article-detail')
  await phone.goBack()
  await phone.isAt('home')
})

// Android leads them back by itself.
if (Platform.OS === 'ios')
  test('readers who listen find themselves at the button that opened what they have closed', async () => {
    const phone = await Phone.open()
    await phone.press(/^Última hora/)
    const { sendAccessibilityEvent } = jest.mocked(AccessibilityInfo)
    const isBackAt = async (name: string | RegExp) => {
      const control = await phone.see(name)
      await waitFor(() => {
        const [place] = (sendAccessibilityEvent.mock.lastCall ?? []) as { control?: unknown }[]
        expect(place?.control === control).toBe(true)
      })
    }
    for (const name of ['Ajustar tamaño de letra', /^Ampliar imagen/]) {
      await phone.press(name)
      await phone.press(/^Cerrar/)
      await isBackAt(name)
    }
    // A menu that leads on to a sheet.
    await phone.press('Más opciones')
    await phone.press('Reportar error')
    await phone.press('Cancelar')
    await isBackAt('Más opciones')
  })
