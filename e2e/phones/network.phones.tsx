import { nativeSide } from './native/state'
import { Phone } from './Phone'

test('without a network every page says so, and fills by itself when it returns', async () => {
  const phone = await Phone.open()
  nativeSide.hasNetwork = false
  await phone.jump('/home/article-detail/3500206')
  await phone.see('No pudimos cargar el artículo')
  await phone.see(/^No hay conexión a internet/)
  nativeSide.hasNetwork = true
  await phone.see('THE TRUST PROJECT')

  nativeSide.hasNetwork = false
  await phone.jump('/subsection-news?section=economia')
  await phone.see('No pudimos cargar esta sección')
  nativeSide.hasNetwork = true
  await phone.see(/Autor:/)
})
