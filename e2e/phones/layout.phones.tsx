import { act } from '@testing-library/react-native'
import { allIn, type Box, layOut, type Place, windowOf } from './native/boxes'
import { Phone } from './Phone'

const textOf = ({ words = [] }: Box): string =>
  words.map((part) => (typeof part === 'string' ? part : textOf(part))).join('')

const wordsIn = (box: Box): string => textOf(box) || (box.children.map(wordsIn).find(Boolean) ?? '')

/** Letters are half as wide as high, more or less. */
function measure(box: Box, room: number) {
  const { fontSize = 14, lineHeight = 20 } = box.style as Record<string, number>
  const whole = Math.ceil(textOf(box).length * fontSize * 0.5)
  const width = Math.min(whole, room)
  return { width, height: lineHeight * Math.min(box.lines || 100, Math.ceil(whole / Math.max(1, width))) }
}

/** What is written where phones leave no room for it. */
async function squeezed(page: ReturnType<Phone['page']>): Promise<string[]> {
  const window = windowOf(page)
  // The app goes on by itself meanwhile.
  const places = await act(() => layOut(window, measure))
  const isGone = ({ width, height }: Place) => width < 1 || height < 1
  return allIn(window).flatMap((box, index) =>
    isGone(places[index]!) && wordsIn(box).trim() ? [wordsIn(box)] : [],
  )
}

test('phones leave room for whatever is written', async () => {
  const phone = await Phone.open()
  expect(await squeezed(phone.page('home'))).toEqual([])
  await phone.jump('/login')
  await phone.type('Email', 'ana@example.test')
  await phone.press('Continuar con email')
  await phone.type('Contraseña', 'cafe con pan')
  await phone.press('Continuar')
  await phone.isAt('home')
  for (const [name, words] of [
    ['complete-register', 'Femenino'],
    ['home-profile', 'Boletines'],
    ['home-interactive-map', 'Bogotá'],
  ] as const) {
    await phone.jump(`/${name}`)
    await phone.see(words)
    expect([name, await squeezed(phone.page(name))]).toEqual([name, []])
  }
})
