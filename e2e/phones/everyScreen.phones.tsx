import { waitFor } from '@testing-library/react-native'
import { Platform, StyleSheet } from 'react-native'
import { hasScreen } from '@/app/screens/renderScreen'
import { club } from '@/features/club/feature'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { locationOf } from '@/navigation/location'
import { type RouteName, routes } from '@/navigation/routes'
import { Phone } from './Phone'
import { draw } from './sights'

jest.mock('@/features/video/player/useInSight', () => ({ useInSight: () => true }))

const forgetPassword = async (phone: Phone) => {
  await phone.jump('/login')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.press('Restablecer contraseña')
}

/** How readers get to what an address alone doesn't open. */
const ways: Partial<Record<RouteName, (phone: Phone) => Promise<void>>> = {
  'set-password': (phone) => phone.jump('/set-password', 'ana@example.test'),
  'recovery-password': forgetPassword,
  'recovery-confirmation': async (phone) => {
    await forgetPassword(phone)
    await phone.press('Enviar')
  },
  'audio-player-article': async (phone) => {
    await phone.press('Hoy')
    await phone.press('Reproducir audio')
  },
  'express-media-player': async (phone) => {
    await phone.press('En 3 minutos')
    await phone.press('Empezar a ver las noticias')
    await phone.press('RESUMEN')
    await phone.see('Construido con ayuda de IA')
    await phone.press('Cerrar resumen')
    await phone.press('Escuchar')
  },
  // Whoever opens their list for the first time is shown around.
  playlist: async (phone) => {
    await phone.jump('/playlist')
    for (const _ of ['listen', 'keep', 'anywhere']) await phone.press('Siguiente')
  },
  // The map wants to know where the reader is.
  'nearby-benefits-view': async (phone) => {
    await phone.jump(locationOf('nearby-benefits-view'))
    await phone.press('Configurar más tarde')
  },
  'board-videos-player': async (phone) => {
    const feed = await (await fetch(`${phone.newsroom.origin}/servicios/feeds/videos-verticales`)).json()
    await phone.jump('/board-videos-player', { videos: feed.data.items.map(articleFromJson), startIndex: 1 })
  },
}

/** iOS takes the upright cut of a family unless it is told otherwise, whatever the name of the file says. */
const isSetUpright = ({ props }: ReturnType<Phone['page']>) => {
  const { fontFamily = '', fontStyle } = StyleSheet.flatten(props.style) ?? {}
  return Platform.OS === 'ios' && /Italic$/.test(fontFamily) && fontStyle !== 'italic'
}

/** A row that wraps never does so on phones for the only one in it that grows and shrinks: see `growsFrom`. */
const isHeldInOneLine = ({ props, children }: ReturnType<Phone['page']>) => {
  if (!/^wrap/.test(StyleSheet.flatten(props.style)?.flexWrap)) return false
  const styles = children
    .map((child) => StyleSheet.flatten(typeof child !== 'string' && child.props.style))
    .filter((style) => style?.position !== 'absolute')
  if (styles.length < 2) return false
  const [one, other] = styles.filter((style) => style?.flexGrow || style?.flexShrink)
  return Boolean(one?.flexGrow && one.flexShrink && !other)
}

/** Each opens, keeps its place behind another page, and is left for the home. */
async function visit(phone: Phone, name: RouteName) {
  const { needsExtra } = routes.find((route) => route.name === name)!
  const url = `${phone.newsroom.origin}/especiales`
  const query = typeof needsExtra === 'string' ? { [needsExtra]: 'economia' } : {}
  const open =
    ways[name] ??
    (() => phone.jump(locationOf(name, { idArticle: 3500206, idBenefit: 101, challengeId: 1, url }, query)))
  await open(phone)
  await waitFor(() => expect(phone.pages.at(-1)).toBe(name))
  const place = phone.pages
  await phone.jump('/notification-center?above')
  await phone.isAt(...place, 'notification-center')
  await phone.goBack()
  await phone.isAt(...place)
  await phone.see(/\S/)
  await draw(name)
  expect([name, phone.all('No pudimos mostrar esta página').length]).toEqual([name, 0])
  expect([name, phone.all(/\S/).filter(isSetUpright).length]).toEqual([name, 0])
  expect([name, phone.top.queryAll(isHeldInOneLine).length]).toEqual([name, 0])
  for (let left = place.length - 1; left > 0; left--) {
    // Some pages begin with a question: to sign in, or to accept something.
    if (phone.isCovered) await phone.press(/^(Cerrar|Ahora no|Más tarde)$/)
    await waitFor(() => expect([name, phone.isCovered]).toEqual([name, false]))
    if (phone.pages.length > left) await phone.goBack()
    await phone.isAt(...place.slice(0, left))
  }
}

/** The way from the first start to the home is another journey's, and answers are there only for who has asked. */
const elsewhere: RouteName[] = ['splash', 'tour', 'walkthrough', 'home', 'chatbot-response']
const clubScreens = Object.keys(club.screens) as RouteName[]
/** Others are asked to sign in, in a sheet that lies over the page. */
const forMembers: RouteName[] = [
  'home-profile',
  'complete-register',
  'saved-articles',
  'playlist',
  ...clubScreens,
]
const forAll = routes.map(({ name }) => name).filter((name) => hasScreen(name) && !elsewhere.includes(name))

test('every screen opens over the home, comes back from behind another page, and is left again', async () => {
  const phone = await Phone.open()
  const home = phone.page('home')
  await draw('home')
  for (const name of forAll) if (!forMembers.includes(name)) await visit(phone, name)

  await phone.jump('/login')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await phone.press('Continuar')
  await phone.isAt('home')
  for (const name of forMembers) await visit(phone, name)
  expect(phone.page('home') === home).toBe(true)
})
