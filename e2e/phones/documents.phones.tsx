import { act, waitFor } from '@testing-library/react-native'
import { File } from 'expo-file-system'
import { locationOf } from '@/navigation/location'
import { pdfView } from './native/pdfView'
import { nativeSide } from './native/state'
import { webView } from './native/webView'
import { Phone } from './Phone'

const placeOf = (phone: Phone, name: string) =>
  locationOf('pdf-viewer-view', { url: `${phone.newsroom.origin}/files/documentos/${name}` })

/** The phone has been given a file to draw. */
const drawn = () => waitFor(() => pdfView())

test('a document is read, shared under its own name, and left', async () => {
  const phone = await Phone.open()
  await phone.jump(placeOf(phone, 'balance-hidrico.pdf?de=enero|junio [2026]'))
  const document = await drawn()
  expect(document.path).toMatch(/kovarelo_pdf_cache\/[\da-f]+\.pdf$/)
  // What is not said is off on iPhones.
  expect(JSON.parse(document.looks)).toMatchObject({ enableDoubleTapZoom: true, scrollEnabled: true })
  await document.open(80)
  await document.turnTo(12, 80)
  await phone.see('Página 12 de 80')
  await act(async () => phone.services.theme.toggle())
  expect(pdfView().looks).toBe(document.looks)
  await phone.press('Compartir documento')
  await waitFor(() => expect(nativeSide.shared).toEqual([{ url: 'file:///cache/balance-hidrico.pdf' }]))
  // The phone has needed the room: other apps can still open the address.
  new File(`file://${document.path}`).delete()
  await phone.press('Compartir documento')
  await waitFor(() => expect(nativeSide.opened).toEqual([expect.stringMatching(/balance-hidrico\.pdf/)]))
  await phone.goBack()
  await phone.isAt('home')
})

test('a bad copy is fetched once more; then the reader chooses', async () => {
  const phone = await Phone.open()
  await phone.jump(placeOf(phone, 'danado.pdf'))
  await (await drawn()).fail('File not in PDF format or corrupted')
  await waitFor(() => expect(phone.all('Cargando documento PDF...')).toHaveLength(1))
  await (await drawn()).fail('File not in PDF format or corrupted')
  await phone.see(/El archivo está dañado/)
  await phone.press('Abrir en otra app')
  await waitFor(() => expect(nativeSide.shared).toHaveLength(1))

  await phone.jump(placeOf(phone, 'no-hay.pdf'))
  await phone.see(/Ya no está donde estaba/)
  await phone.press('Abrir en otra app')
  await waitFor(() => expect(nativeSide.opened).toEqual([expect.stringMatching(/no-hay\.pdf$/)]))
})

test('the printed edition opens on the site where the phone has no reader for it, and back leads home', async () => {
  const phone = await Phone.open()
  await phone.jump('/print-version')
  await webView(/\/zona-usuario\/version-impresa\?webview$/)
  await phone.isAt('home', 'print-version')
  await phone.goBack()
  await phone.isAt('home')
})
