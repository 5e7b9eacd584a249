import { act, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { nativeSide } from './native/state'
import { webView } from './native/webView'
import { Phone } from './Phone'

const { scrollTo } = jest.requireMock<{
  default: { prototype: { scrollTo: ReturnType<typeof jest.fn<(place: object) => void>> } }
}>('react-native/Libraries/Components/ScrollView/ScrollView').default.prototype

const call = (handler: string, ...args: unknown[]) => ({ handler, id: 'c1', args })
const follow = (url: string) => call('CommentsInlineDirectNavigation', { url, source: 'anchor' })

test('the debate below an article: its links, the sign-in, and the keyboard', async () => {
  const phone = await Phone.open()
  const site = phone.newsroom.origin
  await phone.jump('/home/article-detail/3500206')
  await phone.readTo('Comentarios')
  const view = await webView('Comentarios')
  expect(view.source().html).toContain('id="logora_comments"')
  // The service sees the newspaper's own page around it.
  expect(view.source().baseUrl).toMatch(/-3500206$/)
  await view.say(call('CommentsInlineHeightChange', 900))

  // Nobody has touched anything: the service's own script wants to lead the reader away.
  await view.say(follow('https://wa.me/?text=hola'))
  await view.say(follow(`${site}/economia`))
  expect(await view.follow('https://www.example.org/', 'click')).toBe(false)
  expect(nativeSide.opened).toEqual([])
  await phone.isAt('home', 'article-detail')

  await view.touch()
  await view.say(follow('https://wa.me/?text=hola'))
  await waitFor(() => expect(nativeSide.opened).toEqual(['https://wa.me/?text=hola']))
  await view.say(follow('intent://robar#Intent;end'))
  expect(nativeSide.opened).toHaveLength(1)
  await view.touch()
  await view.say(follow(`${site}/economia`))
  await phone.isAt('home', 'article-detail', 'render-web-view')
  await phone.goBack()
  await phone.isAt('home', 'article-detail')

  await view.touch()
  await view.say(follow(`${site}/login?logora_redirect=1`))
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await phone.press('Continuar')
  await phone.isAt('home', 'article-detail')
  // Another reader has another debate, with a pass that opens nothing else.
  await waitFor(() => expect(view.scripts()).toMatch(/"remote_auth":"[\w-]{20}/))

  // The phone needs the room of the page: what was being written comes back with it.
  await view.say(call('CommentsInlineKeepWriting', { 'Tu comentario': 'Falta decir' }))
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000)
  await view.end()
  clock.mockRestore()
  nativeSide.webOrders.length = 0
  await view.say(call('CommentsInlineKeptWriting'))
  await waitFor(() => expect(JSON.stringify(nativeSide.webOrders)).toContain('Falta decir'))

  // The list moves until the field stands above the keyboard.
  await view.say(call('CommentsInlineWriting', { top: 700, bottom: 800 }))
  scrollTo.mockClear()
  await act(async () => {
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 344 } })
  })
  await waitFor(() => expect(scrollTo).toHaveBeenCalled())
  expect(scrollTo.mock.lastCall?.[0]).toMatchObject({ animated: true })
})
