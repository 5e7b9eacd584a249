import { act, waitFor } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { nativeSide } from './native/state'
import { webView } from './native/webView'
import { Phone } from './Phone'

const { scrollTo } = jest.requireMock<{
  default: { prototype: { scrollTo: ReturnType<typeof jest.fn<(place: object) => void>> } }
}>('react-native/Libraries/Components/ScrollView/ScrollView').default.prototype

const mockListener = { isThere: false }
jest.mock('@/platform/screenReader/isListening', () => ({ isListening: () => mockListener.isThere }))
afterEach(() => {
  mockListener.isThere = false
})

const call = (handler: string, ...args: unknown[]) => ({ handler, id: 'c1', args })

test('a post stands in the article in its full height, and its links lead out of it', async () => {
  const phone = await Phone.open()
  await phone.jump('/home/article-detail/3599996')
  await phone.readTo(/^Publicación en X/)
  const post = await webView(/twitter\/embed\/900000000000001001$/)
  expect(post.view().props).toMatchObject({ scrollEnabled: true, nestedScrollEnabled: false })
  await post.load()
  const report = { h: 412, raw: 412, meaningful: 404, vh: 844, quality: 'good', source: 'load' }
  await post.say(call('HeightChange', report))
  const heights = () => {
    const found: unknown[] = []
    for (let view = post.view().parent; view; view = view.parent)
      found.push(StyleSheet.flatten(view.props.style)?.height)
    return found
  }
  await waitFor(() => expect(heights()).toContain(412))
  // Now the finger moves the article, until the page says that it needs it.
  expect(post.view().props).toMatchObject({ scrollEnabled: false, nestedScrollEnabled: false })
  await post.say(call('socialEmbedEnableGestureCapture'))
  await waitFor(() => expect(post.view().props.nestedScrollEnabled).toBe(true))

  expect(await post.tap('https://elsewhere.example/')).toBe(false)
  await waitFor(() => expect(nativeSide.opened).toContain('https://elsewhere.example/'))
  await phone.isAt('home', 'article-detail')
})

test('a mark in a pasted text moves the article to its place, and never by itself', async () => {
  const phone = await Phone.open()
  await act(async () => {
    const path = '/servicios/feeds/articulo/3599996'
    const { data: story } = await (await fetch(phone.newsroom.origin + path)).json()
    // Lists on phones make only the rows that are near.
    const table = story.content.find(({ type }: { type: string }) => type === 'html')
    story.content = [...story.content.slice(0, 3), table]
    await phone.newsroom.fault({ path, body: JSON.stringify({ data: story }) })
  })
  await phone.jump('/home/article-detail/3599996')
  await phone.readTo('Contenido interactivo')
  const text = await webView('Contenido interactivo')
  await text.load()
  scrollTo.mockClear()
  await text.say(call('showEmbedPlace', 900, 20))
  expect(scrollTo).not.toHaveBeenCalled()
  await text.touch()
  await text.say(call('showEmbedPlace', 900, 20))
  await waitFor(() => expect(scrollTo).toHaveBeenCalled())
})

test('who listens is led nowhere by a post that is still on its way', async () => {
  mockListener.isThere = true
  const phone = await Phone.open()
  await phone.jump('/home/article-detail/3599996')
  await phone.readTo(/^Publicación en X/)
  const post = await webView(/twitter\/embed\/900000000000001001$/)
  expect(await post.follow('https://elsewhere.example/moved')).toBe(true)
  await post.load()
  expect(await post.follow('https://elsewhere.example/chosen')).toBe(false)
  await waitFor(() => expect(nativeSide.opened).toContain('https://elsewhere.example/chosen'))
  expect(nativeSide.opened).not.toContain('https://elsewhere.example/moved')
})
