// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, it } from 'vitest'
import { SteadyRow } from './SteadyStories'
import { useRowState } from './useRowState.native'
import { useStripPlace } from './useStripPlace.native'

afterEach(cleanup)

function Fold() {
  const [isOpen, setIsOpen] = useRowState('fold', true)
  return (
    <button type="button" onClick={() => setIsOpen((is) => !is)}>
      {isOpen ? 'open' : 'folded'}
    </button>
  )
}

function Strip() {
  const { contentOffset, onScroll } = useStripPlace()
  const scroll = () => onScroll?.({ nativeEvent: { contentOffset: { x: 300 } } } as never)
  return (
    <button type="button" onClick={scroll}>
      {contentOffset?.x}
    </button>
  )
}

it.each([
  [Fold, 'open', 'folded'],
  [Strip, '0', '300'],
])(
  'a phone’s row that was taken down comes back as its reader left it, and no other like it: %o',
  (Piece, before, after) => {
    const list = { landmarks: new Set<never>(), kept: new Map<string, unknown>() }
    const show = (name: string) => (
      <SteadyRow key={name} name={name} {...list}>
        <Piece />
      </SteadyRow>
    )
    const { rerender } = render(show('deportes'))
    fireEvent.click(screen.getByText(before))
    rerender(show('economia'))
    expect(screen.getByRole('button').textContent).toBe(before)
    rerender(show('deportes'))
    expect(screen.getByRole('button').textContent).toBe(after)
  },
)
