import { nativeSide } from './native/state'
import { Phone } from './Phone'

test('without any network the app opens and leads through the welcome to the home', async () => {
  nativeSide.hasNetwork = false
  const phone = await Phone.open({ at: '/' })
  await phone.press('Continuar como invitado')
  for (let page = 1; page < 4; page++) await phone.press('Siguiente')
  await phone.press('Ingresar')
  await phone.see(/^Portada/)
  expect(phone.pages).toEqual(['home'])
})
