import { screen, waitFor } from '@testing-library/react-native'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

test('hints show a new reader around the home, once, and not again on their next phone', async () => {
  const phone = await Phone.open({ newReader: true })
  await phone.see('1/4')
  await phone.press('Siguiente')
  await phone.see('Personaliza la barra de noticias')
  await phone.press('Regresar')
  await phone.see('1/4')
  for (const step of ['2/4', '3/4', '4/4']) {
    await phone.press('Siguiente')
    await phone.see(step)
  }
  await phone.press('Entendido')
  await phone.see(/^Portada/)

  await screen.unmount()
  // Backups bring files along, and not what the app has kept here.
  nativeSide.kept.clear()
  await Phone.open({ newReader: true })
  // As long as the first one took to come.
  const then = Date.now() + 3000
  await waitFor(() => expect(Date.now()).toBeGreaterThan(then))
  expect(phone.all('1/4')).toHaveLength(0)
})

test("the phone's own way back ends the hints and leaves the reader where they are", async () => {
  const phone = await Phone.open({ newReader: true })
  await phone.see('1/4')
  await phone.press('Cerrar')
  await phone.miss('1/4')
  await phone.isAt('home')
})
