import { execFileSync } from 'node:child_process'
import { join } from 'node:path'
import { Dimensions, StyleSheet } from 'react-native'
import { Phone } from './Phone'

type Native = ReturnType<Phone['page']>

interface Box {
  style: Record<string, unknown>
  /** What is written there. */
  words?: { text: string; size: number; lineHeight: number; lines: number }
  children: Box[]
}

const textOf = ({ children }: Native): string =>
  children.map((child) => (typeof child === 'string' ? child : textOf(child))).join('')

const plain = (style: unknown) =>
  Object.fromEntries(
    Object.entries(StyleSheet.flatten(style as object) ?? {}).filter(([, value]) =>
      /number|string/.test(typeof value),
    ),
  )

const viewsIn = ({ children }: Native) =>
  children.filter((child): child is Native => typeof child !== 'string' && !/RefreshControl/.test(child.type))

/** As `ScrollView.js` lays out whatever scrolls. */
function scrolling({ props, children }: Native): Box {
  const flexDirection = props.horizontal ? 'row' : 'column'
  const content = viewsIn({ children } as Native)
    .flatMap(viewsIn)
    .map(boxOf)
  return {
    style: { flexGrow: 1, flexShrink: 1, flexDirection, overflow: 'scroll', ...plain(props.style) },
    children: [{ style: { flexDirection, ...plain(props.contentContainerStyle) }, children: content }],
  }
}

function boxOf(view: Native): Box {
  if (view.type === 'RCTScrollView') return scrolling(view)
  const style = plain(view.props.style)
  if (view.type !== 'Text') return { style, children: viewsIn(view).map(boxOf) }
  const { fontSize: size = 14, lineHeight = 20 } = style as Record<string, number>
  const lines = view.props.numberOfLines || 100
  return { style, words: { text: textOf(view), size, lineHeight, lines }, children: [] }
}

const wordsIn = ({ words, children }: Box): string => words?.text ?? children.map(wordsIn).find(Boolean) ?? ''
const allIn = (box: Box): Box[] => [box, ...box.children.flatMap(allIn)]

/** What is written where phones leave no room for it. */
function squeezed(page: Native): string[] {
  const { width, height } = Dimensions.get('window')
  const window = { style: { width, height }, children: [boxOf(page)] }
  const layOut = join(__dirname, 'native/layOut.mjs')
  const sizes: [number, number][] = JSON.parse(
    execFileSync('node', [layOut], { input: JSON.stringify(window), encoding: 'utf8', maxBuffer: 1e8 }),
  )
  const isGone = (place: number) => sizes[place]!.some((size) => size < 1)
  return allIn(window).flatMap((box, place) => (isGone(place) && wordsIn(box).trim() ? [wordsIn(box)] : []))
}

test('phones leave room for whatever is written', async () => {
  const phone = await Phone.open()
  expect(squeezed(phone.page('home'))).toEqual([])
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
    expect([name, squeezed(phone.page(name))]).toEqual([name, []])
  }
})
