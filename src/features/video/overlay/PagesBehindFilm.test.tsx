// @vitest-environment happy-dom
import { act, render } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { useScreen } from '@/ui/theme'
import { GlobalVideoOverlay } from './GlobalVideoOverlay'
import { PagesBehindFilm } from './PagesBehindFilm'

const upright = { width: 390, height: 844 }
const sideways = { width: 844, height: 390 }
let screen = upright
vi.mock('react-native', async (load) => ({ ...(await load<object>()), useWindowDimensions: () => screen }))
vi.mock('./useStillPages', () => import('./useStillPages.native'))

const widths: number[] = []
function Page() {
  widths.push(useScreen().width)
  return null
}

test('the pages behind a film stay as they are until the phone is upright again', () => {
  vi.useFakeTimers()
  const overlay = new GlobalVideoOverlay({ screen: { showFilm() {} } })
  const pages = () => (
    <PagesBehindFilm overlay={overlay}>
      <Page />
    </PagesBehindFilm>
  )
  const { rerender } = render(pages())
  const turn = (to: typeof upright) => {
    screen = to
    rerender(pages())
  }
  const pass = (time: number) => act(() => void vi.advanceTimersByTime(time))
  act(() => overlay.setFullScreen(true))
  turn(sideways)
  pass(60_000)
  // The film gives the screen back, and only then the phone turns.
  act(() => overlay.setFullScreen(false))
  pass(400)
  turn(upright)
  pass(1000)
  expect(new Set(widths)).toEqual(new Set([390]))
  turn(sideways)
  expect(widths.at(-1)).toBe(844)
  vi.useRealTimers()
})
