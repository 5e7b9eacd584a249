import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { fitTogether } from './fitTogether'

const fonts = { status: 'loaded', ready: Promise.resolve() }
beforeEach(() => vi.stubGlobal('document', { fonts }))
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

test('a word that is wider in letters that come late shrinks once they are there', async () => {
  let arrive = () => {}
  fonts.status = 'loading'
  fonts.ready = new Promise((resolve) => {
    arrive = resolve
  })
  let width = 300
  const style = { zoom: '' }
  const text = {
    style,
    clientWidth: 300,
    get scrollWidth() {
      return width
    },
  } as unknown as HTMLElement
  fitTogether(text, queueMicrotask)
  await Promise.resolve()
  expect(style.zoom).toBe('')
  width = 400
  fonts.status = 'loaded'
  arrive()
  await vi.waitFor(() => expect(style.zoom).toBe('0.7425'))
})
