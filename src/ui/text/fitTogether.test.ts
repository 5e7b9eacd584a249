import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { fitTogether } from './fitTogether'

const face = { status: 'loaded', loaded: Promise.resolve() }
const fonts = Object.assign([face], { status: 'loaded' })
beforeEach(() => {
  vi.stubGlobal('document', { fonts })
  vi.stubGlobal('requestAnimationFrame', setImmediate)
})
afterEach(() => vi.unstubAllGlobals())

/** A text on a page that says when it was written and when it was measured. */
function textOn(done: string[], clientWidth: number, scrollWidth: number) {
  let zoom = '0.5'
  const style = {
    get zoom() {
      return zoom
    },
    set zoom(value) {
      done.push('written')
      zoom = value
    },
  }
  const measured = (width: number) => {
    done.push('measured')
    return zoom === '' ? width : width / Number(zoom)
  }
  return {
    style,
    get clientWidth() {
      return measured(clientWidth)
    },
    get scrollWidth() {
      return measured(scrollWidth)
    },
  } as HTMLElement
}

test('a thousand headings have the page laid out once, and only what is too wide shrinks', async () => {
  const done: string[] = []
  const texts = Array.from({ length: 1000 }, (_, index) => textOn(done, 300, index % 2 ? 300 : 400))
  for (const text of texts) fitTogether(text, queueMicrotask)
  expect(done).toEqual([])
  await Promise.resolve()
  const turns = done.filter((what, index) => what !== done[index - 1])
  expect(turns).toEqual(['written', 'measured', 'written'])
  expect(texts.slice(0, 2).map(({ style }) => style.zoom)).toEqual(['0.7425', ''])
})

test.each(['arrive', 'fail'] as const)(
  'a word is measured again once letters that come late %s',
  async (end) => {
    let arrive = () => {}
    let fail = () => {}
    const loaded = new Promise<void>((resolve, reject) => {
      arrive = resolve
      fail = reject
    })
    Object.assign(face, { status: 'loading', loaded })
    fonts.status = 'loading'
    let width = 300
    let measured = 0
    const style = { zoom: '' }
    const text = {
      style,
      clientWidth: 300,
      get scrollWidth() {
        measured++
        return width
      },
    } as unknown as HTMLElement
    fitTogether(text, queueMicrotask)
    await new Promise((resolve) => setTimeout(resolve, 20))
    // Meanwhile nobody asks for anything.
    expect([style.zoom, measured]).toEqual(['', 1])
    width = 400
    fonts.status = 'loaded'
    if (end === 'arrive') arrive()
    else fail()
    await vi.waitFor(() => expect(style.zoom).toBe('0.7425'))
  },
)
