import { beforeEach, expect, test, vi } from 'vitest'
import { LinkOpener } from './LinkOpener'

const opened: string[] = []
let installed = true
/** Phones tell only of those apps that ours has named to them. */
const outside = {
  tellsFailure: true,
  canOpen: async (address: string) => installed && address.startsWith('whatsapp:'),
  open: async (address: string) => void opened.push(address),
}
const openInApp = vi.fn(async (url: string) => url.startsWith('/'))
const links = new LinkOpener({ outside, openInApp, whatsAppChatUrl: 'https://chat.example' })

beforeEach(() => {
  opened.length = 0
  installed = true
})

test('what the app can show stays inside, everything else goes out, also after a failure', async () => {
  await links.handleUrl('/economia')
  expect(opened).toEqual([])
  await links.handleUrl('https://other.example/')
  openInApp.mockRejectedValueOnce(new Error('no'))
  await links.handleUrl('https://broken.example/')
  expect(opened).toEqual(['https://other.example/', 'https://broken.example/'])
})

test('what somebody has typed is a page of ours all the same', async () => {
  for (const address of [' /files/el informe.pdf ', 'kovarelo.example/economia'])
    await links.handleUrl(address)
  expect(openInApp.mock.calls.slice(-2)).toEqual([
    ['/files/el%20informe.pdf'],
    ['https://kovarelo.example/economia'],
  ])
})

test.each(['https://www.third.example/a', '//www.third.example/a', 'www.third.example/a'])(
  '%s opens a page of the web',
  async (address) => {
    await links.openUrl(address)
    expect(opened).toEqual(['https://www.third.example/a'])
  },
)

test('texts that are no address open nothing', async () => {
  for (const text of ['', '  ', 'palabra', 'dos palabras']) await links.openUrl(text)
  expect(opened).toEqual([])
})

test('phone numbers, letters and the links of other apps open as people write them', async () => {
  await links.openUrl('instagram://user?username=ana')
  await links.openUrl('tel:+57 601 294 0100')
  await links.openUrl('mailto:cartas@kovarelo.example?subject=Suscripción anual')
  expect(opened).toEqual([
    'instagram://user?username=ana',
    'tel:+57%20601%20294%200100',
    'mailto:cartas@kovarelo.example?subject=Suscripci%C3%B3n%20anual',
  ])
})

test('a chat opens in its app, or on the web with the bare number', async () => {
  await links.openWhatsApp('+57 300', 'Hola & adiós')
  installed = false
  await links.openWhatsApp('+57 300', 'Hola')
  expect(opened).toEqual([
    'whatsapp://send?phone=%2B57%20300&text=Hola%20%26%20adi%C3%B3s',
    'https://chat.example/57300?text=Hola',
  ])
  await expect(links.openWhatsApp('')).rejects.toThrow('Número de teléfono de WhatsApp no proporcionado')
})
