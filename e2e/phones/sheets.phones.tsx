import { Platform } from 'react-native'
import { Phone } from './Phone'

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

  await phone.goBack(Platform.OS === 'android' ? 'button' : 'arrow')
  await phone.miss('¿Encontraste un error?')
  await phone.isAt('home', 'article-detail')
  await phone.goBack()
  await phone.isAt('home')
})
