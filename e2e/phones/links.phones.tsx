import { act, waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { isSamePlace } from '../../src/navigation/arrival/samePlace'
import { linkTable } from '../linkTable'
import { nativeSide } from './native/state'
import { webView } from './native/webView'
import { Phone } from './Phone'

const site = 'https://www.kovarelo.test'
jest.mock('@/platform/newsroom/newsroomOrigin', () => ({
  newsroomOrigin: () => 'https://www.kovarelo.test',
}))

const links = linkTable.map(([written, place]) => ({
  link: written.replace('{site}', site),
  place: place.replace('{page}', encodeURIComponent(site)),
}))
const article = links[0]!

const arrivesAt = (phone: Phone, place: string) =>
  waitFor(() => {
    if (!isSamePlace(phone.router.location, place))
      throw new Error(`The reader is at ${phone.router.location}, not ${place}`)
  })

test.each([
  ['an article', article.link, ['home', 'article-detail']],
  ['the app by its own scheme', 'kovarelo://app/economia/el-titular-3500101', ['home', 'article-detail']],
  ['a page of the site', `${site}/ayuda`, ['tour', 'render-web-view']],
  ['nothing that there is', 'kovarelo://app/dos palabras', ['tour']],
])('the app starts with a link to %s', async (_, link, pages) => {
  nativeSide.startLink = link
  const phone = await Phone.open({ at: '/' })
  await phone.isAt(...pages)
})

test('every link finds its screen, whatever the reader was doing, and the way back leads home', async () => {
  const phone = await Phone.open()
  const situations = {
    'on another screen': async () => phone.router.go('/notification-center'),
    'in the background': async () => {
      phone.router.go('/notification-center')
      await phone.become('background')
    },
    'while another link is being opened': async () => {
      await phone.receive(`${site}/deportes/otra-nota-3500103`)
    },
    'without a network': async () => {
      phone.router.go('/notification-center')
      nativeSide.hasNetwork = false
    },
  }
  for (const [situation, arrange] of Object.entries(situations)) {
    for (const { link, place } of links) {
      await act(arrange)
      // Phones hand over the link first, and then bring the app to the front.
      await phone.receive(link)
      await phone.become('active')
      await arrivesAt(phone, place).catch((error) => {
        throw new Error(`${link}, ${situation}: ${error.message}`)
      })
      for (let step = 0; step < 3 && phone.router.location !== '/home'; step++)
        await act(async () => phone.router.back())
      expect([link, situation, phone.router.current.route.name]).toEqual([link, situation, 'home'])
    }
  }
})

test('a button in a message of Firebase leads to its article, on iPhones too', async () => {
  const phone = await Phone.open()
  // Android asks itself who opens the link, like any other.
  if (Platform.OS === 'android') await phone.receive(article.link)
  else await act(async () => nativeSide.touchMessage(article.link))
  await arrivesAt(phone, article.place)
})

test('a short link leads on to its article, and nothing of the way there stays', async () => {
  const phone = await Phone.open()
  await phone.receive(`${site}/s/agua`)
  const page = await webView(`${site}/s/agua?webview`)
  expect(await page.follow(article.link)).toBe(false)
  await phone.isAt('home', 'article-detail')
})

test('ten links within a second: the last one opens, also over a sheet', async () => {
  const phone = await Phone.open()
  await phone.press('Abrir menú')
  for (let id = 3500101; id <= 3500110; id++) await phone.receive(`${site}/economia/una-nota-${id}`)
  await arrivesAt(phone, '/home/article-detail/3500110')
  await phone.isAt('home', 'article-detail')
  await phone.goBack()
  await phone.isAt('home')
})

test('a link to what only signed-in readers see asks who reads, and then leads there', async () => {
  const phone = await Phone.open()
  await phone.receive('kovarelo://app/saved-articles')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await phone.press('Continuar')
  await phone.isAt('home', 'saved-articles')
  await phone.goBack()
  await phone.isAt('home')
})
