import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import { Slider } from '@/ui/fields/Slider'
import { nativeSide } from './native/state'
import { Phone } from './Phone'

const here = { pageX: 195, pageY: 300 }
const elsewhere = { pageX: 30, pageY: 60 }
const below = { pageX: 195, pageY: 470 }

/** No time goes by but what the reader takes to look, however busy the machine is. */
let now: number
beforeEach(() => {
  now = Date.now()
  jest.spyOn(Date, 'now').mockImplementation(() => now)
})
afterEach(() => {
  jest.restoreAllMocks()
})
const look = () => {
  now += 1000
}

test('the second of two quick taps presses nothing that has come under the finger; beside it all is well', async () => {
  const phone = await Phone.open()
  look()
  await phone.press(/^Última hora/, here)
  await phone.press('Volver', here)
  await phone.isAt('home', 'article-detail')
  await phone.press('Más opciones', elsewhere)
  await phone.press('Reportar error', elsewhere)
  await phone.miss('Mensaje')
  await phone.press('Reportar error', below)
  await phone.see('Mensaje')
  look()
  await phone.press('Cancelar')
  await phone.miss('Cancelar')
  look()

  // A message that comes by itself leaves all beside it as it was.
  await act(async () => phone.services.snackBars.show('Listo'))
  await phone.press('Volver', below)

  // What a page uncovers is as new to the finger, unless the phone's own way has led there.
  await phone.press('Reproducir audio', below)
  await phone.isAt('home')
  await phone.press('Reproducir audio', elsewhere)
  await phone.isAt('home', 'audio-player-article')
  look()
  await phone.goBack()
  await phone.press('Reproducir audio', elsewhere)
  await phone.isAt('home', 'audio-player-article')
})

test('a finger that stops the front page between two sections has chosen neither', async () => {
  await Phone.open()
  const chosen = () =>
    screen.getAllByRole('tab', { selected: true }).map(({ props }) => props.accessibilityLabel)
  const first = chosen()
  /** `onMomentumScrollEnd` comes after each movement, also after one that another has ended. */
  const rest = (page: number) => {
    const [pages] = screen.container.queryAll(({ props }) => props.pagingEnabled)
    const contentOffset = { x: page * Dimensions.get('window').width, y: 0 }
    return fireEvent(pages!, 'momentumScrollEnd', { nativeEvent: { contentOffset } })
  }
  await rest(0.6)
  expect(chosen()).toEqual(first)
  await rest(1)
  expect(chosen()).not.toEqual(first)
})

test('one tap on a bin deletes one thing, whatever moves up', async () => {
  const entries = ['uno', 'dos', 'tres'].map((query, age) => ({
    id: query,
    query,
    response: 'Respuesta',
    timestamp: Date.now() - age * 1000,
  }))
  nativeSide.kept.set('chatbot_history', JSON.stringify(entries))
  const phone = await Phone.open()
  await phone.jump('/chatbot-history')
  await phone.see('Eliminar consulta: tres')
  look()
  await phone.press('Eliminar consulta: uno', here)
  await phone.miss('Eliminar consulta: uno')
  await phone.press('Eliminar consulta: dos', here)
  await phone.press('Eliminar consulta: tres', below)
  expect(phone.names(/^Eliminar/)).toEqual(['Eliminar consulta: dos', 'Eliminar consulta: tres'])
  look()
  await phone.press('Eliminar consulta: dos', here)
  await phone.miss('Eliminar consulta: dos')
})

test('who scrolls the page from a slider leaves it as it is; who moves along it takes it along', async () => {
  const chosen = jest.fn()
  await render(<Slider label="Posición" value={10} max={100} color="" ground="" onChange={chosen} />)
  const line = screen.getByRole('adjustable')
  await fireEvent(line, 'layout', { nativeEvent: { layout: { width: 100 } } })
  const finger = (pageX: number, pageY: number) => ({ nativeEvent: { pageX, pageY, locationX: 30 } })
  const keeper = line.parent!
  /** As phones ask whoever might want a finger that moves on. */
  const isKept = (pageX: number, pageY: number) =>
    keeper.props.onMoveShouldSetResponderCapture(finger(pageX, pageY))
  const isLent = () => line.props.onResponderTerminationRequest?.() ?? true

  await fireEvent(line, 'responderGrant', finger(50, 300))
  expect([isKept(60, 280), isLent()]).toEqual([false, true])
  await fireEvent(line, 'responderTerminate')
  expect(line.props.accessibilityValue.now).toBe(10)

  await fireEvent(line, 'responderGrant', finger(50, 300))
  expect(isKept(60, 305)).toBe(true)
  await fireEvent(line, 'responderTerminate')
  await fireEvent(keeper, 'responderMove', finger(70, 330))
  expect(line.props.accessibilityValue.now).toBe(50)
  await fireEvent(keeper, 'responderRelease', finger(70, 330))
  expect(chosen.mock.calls).toEqual([[50]])
})

test('a finger on a strip of the front page moves that, not all of it to the next section', async () => {
  const phone = await Phone.open()
  // Android's outer list takes every finger that the inner one doesn't claim: `ReactHorizontalScrollView.kt`.
  for (const strip of ['Carrusel de contenido', /^Lista horizontal de/])
    expect((await phone.readTo(strip)).props.nestedScrollEnabled).toBe(true)
})
