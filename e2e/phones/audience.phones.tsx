import { waitFor } from '@testing-library/react-native'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

test('campaigns hear of an opened article once, and know a guest by no name', async () => {
  const phone = await Phone.open()
  await waitFor(() => expect(nativeSide.campaignEvents).toContain('home_opened'))
  await phone.press(/^Última hora/)
  await waitFor(() => expect(nativeSide.campaignEvents).toContain('article_viewed'))
  await phone.goBack()
  await phone.isAt('home')
  const opened = nativeSide.campaignEvents.filter((event) => event !== 'screen_view')
  expect(opened).toEqual(['app_launched', 'home_opened', 'article_viewed'])
  expect(nativeSide.campaignProfile).toEqual({
    Tipo_Usuario: 'Anonimo',
    Tipo_Segmento: 'no_existe',
    Tipo_Usuario_Club: 'no_existe',
    Permiso_Notificaciones: expect.any(Boolean),
    Permiso_Ubicacion: false,
  })
})
