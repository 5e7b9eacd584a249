import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Platform, StyleSheet } from 'react-native'
import * as pictures from '@/platform/screenshots/pictureAsSeen'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

const takeScreenshot = () => act(async () => nativeSide.takeScreenshot())
const question = '¿Quieres compartir esta noticia?'

test('whoever takes a picture of an article is offered to share all of it', async () => {
  // Before Android 14 the app isn't told.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(Platform.OS === 'ios' ? '26.0' : 36)
  const phone = await Phone.open()
  await phone.press(/^Última hora/)
  await phone.isAt('home', 'article-detail')
  // The whole text is there.
  await phone.readTo('Comentarios')
  await takeScreenshot()
  await phone.see(question)
  await phone.press('Copiar enlace')
  expect(nativeSide.clipboard).toMatch(/^https?:/)
  await phone.see('Enlace copiado')

  // The same wish twice within three seconds is one.
  await takeScreenshot()
  expect(phone.all(question)).toEqual([])

  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 4_000)
  await takeScreenshot()
  const pictureAsSeen = jest.spyOn(pictures, 'pictureAsSeen')
  await phone.press('Compartir imagen')
  // Laid out where nobody sees or hears it. Android copies the screen: its pictures can't be drawn once more.
  const name = Platform.OS === 'android' ? '/seen-' : '/snapshot-'
  const taken = () =>
    screen.container.queryAll(({ props }) => JSON.stringify(props.source ?? '').includes(name))
  await waitFor(() => expect(taken().length).toBeGreaterThan(0))
  // Where the whole of it stands, in the reader's language. The address is that in all of them.
  const { translation, environment } = phone.services
  const readEnglish = (isWanted: boolean) =>
    act(async () => (await translation.load()).setLanguage(isWanted, 'en'))
  await readEnglish(true)
  const source = `Read the full story at ${environment.siteDomain}`
  expect(screen.getByText(source, { includeHiddenElements: true })).toBeTruthy()
  await readEnglish(false)
  await fireEvent(taken()[0]!, 'load')
  await waitFor(() => expect(nativeSide.shared).toHaveLength(1))
  const [{ url, message }] = nativeSide.shared as [{ url: string; message: string }]
  expect(url).toMatch(/kovarelo_article_share_\d+\.png$/)
  expect(message).toBe(nativeSide.clipboard)
  // What lies behind a view isn't in its picture: the pale words of a dark article would stand on white.
  const { props } = pictureAsSeen.mock.calls[0]![0] as never as { props: { style: object } }
  expect(StyleSheet.flatten(props.style)).toHaveProperty('backgroundColor')
  jest.restoreAllMocks()
})
