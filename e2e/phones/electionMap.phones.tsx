import { Platform } from 'react-native'
import { ElectionsSettings } from '@/features/elections/ElectionsSettings'
import { nativeSide } from './native/state'
import { webView } from './native/webView'
import { Phone } from './Phone'

jest.mock('@/features/video/player/useInSight', () => ({ useInSight: () => true }))
const mockListener = { isThere: false }
jest.mock('@/platform/screenReader/isListening', () => ({ isListening: () => mockListener.isThere }))
beforeEach(() => {
  mockListener.isThere = false
})

async function openMap() {
  const { newsroom } = await Phone.switchOn()
  await newsroom.control('POST', 'elections', { step: 8, seconds: 3600 })
  const phone = await Phone.open()
  await phone.jump('/home-interactive-map')
  await phone.see('Mapa nacional')
  return phone
}

test('a department shows its card, then all of its results, and the way back leads to the map', async () => {
  const phone = await openMap()
  await phone.press('Antioquia')
  await phone.see('Resultados en Antioquia')
  await phone.press('Ver todos')
  await phone.see('BOLETÍN ANTIOQUIA')
  await phone.see('Fuerza del Campo')
  if (Platform.OS === 'android') await phone.goBack()
  else await phone.press('Volver al mapa')
  await phone.see('BOLETÍN NACIONAL')
  await phone.press('Cerrar')
  await phone.miss('Resultados en Antioquia')
  await phone.press('Compartir mapa')
  expect(JSON.stringify(nativeSide.shared.at(-1))).toContain('/?path=mapa-interactivo')
  await phone.press('Opciones del mapa')
  await phone.press('Celio Guarnizo Amado')
  await phone.see(/no lidera ningún departamento/)
  await phone.goBack()
  await phone.isAt('home')
})

test('the reader is asked for their position in our words, then by the phone, and found on the islands', async () => {
  nativeSide.position = { latitude: 12.5836, longitude: -81.7112 }
  const phone = await openMap()
  await phone.press('Mi ubicacion')
  await phone.press('Configurar más tarde')
  await phone.miss('Configurar más tarde')
  expect(nativeSide.positionPermission).toBe('askable')
  await phone.press('Mi ubicacion')
  await phone.press('Activar ubicación')
  await phone.see('Resultados en San Andrés')
  expect(nativeSide.positionPermission).toBe('granted')
})

test('a phone that finds nobody says so to who wants to be found, and asks nothing by itself', async () => {
  nativeSide.positionPermission = 'granted'
  nativeSide.findsPositions = false
  const phone = await openMap()
  await phone.press('Mi ubicacion')
  // To iPhones nobody has allowed it then.
  if (Platform.OS === 'ios') await phone.press('Activar ubicación')
  await phone.see(/^La ubicación de tu dispositivo está apagada/)
  expect(nativeSide.positionDialogs).toBe(0)
})

test('the live film goes along small, and the next film plays as ever', async () => {
  jest.spyOn(ElectionsSettings.prototype, 'liveFilm', 'get').mockReturnValue('kv_3500211B')
  const phone = await openMap()
  await phone.press('Reproducir')
  const open = async (film: RegExp) => {
    const page = await webView(film)
    await page.load()
    await page.say({ event: 'onReady', info: null })
    await page.say({ event: 'onStateChange', info: 1 })
  }
  await open(/\/embed\/kv_3500211B/)
  // Android takes the app's whole window along.
  expect(nativeSide.shapeToTakeAlong > 0).toBe(Platform.OS === 'android')
  await phone.press('Video en vivo activo')
  await phone.miss('Cerrar el video')
  expect(nativeSide.shapeToTakeAlong).toBe(0)
  nativeSide.webOrders.length = 0
  await phone.jump('/home/article-detail/3500105')
  await phone.press(/^Reproducir video/)
  await open(/\/embed\/kv_3500105/)
  expect(nativeSide.webOrders.some(({ given }) => `${given[0]}`.includes('playVideo'))).toBe(true)
})

test('readers who listen get a list in place of the map', async () => {
  mockListener.isThere = true
  const phone = await openMap()
  await phone.see(/^Vaupés: empate entre .+ y /)
  await phone.press(/^Chocó: /)
  await phone.see('BOLETÍN CHOCÓ')
  await phone.press('Volver al mapa')
  // Its card would lie under the list.
  await phone.press('Antioquia')
  await phone.see('BOLETÍN ANTIOQUIA')
})
