// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, it } from 'vitest'
import { SteadyRow } from './SteadyStories'
import { useRowState } from './useRowState.native'

afterEach(cleanup)

function Fold() {
  const [isOpen, setIsOpen] = useRowState('fold', true)
  return (
    <button type="button" onClick={() => setIsOpen((is) => !is)}>
      {isOpen ? 'open' : 'folded'}
    </button>
  )
}

it('a phone’s row that was taken down comes back as its reader left it, and no other like it', () => {
  const list = { landmarks: new Set<never>(), kept: new Map<string, unknown>() }
  const show = (name: string) => (
    <SteadyRow key={name} name={name} {...list}>
      <Fold />
    </SteadyRow>
  )
  const { rerender } = render(show('deportes'))
  fireEvent.click(screen.getByText('open'))
  rerender(show('economia'))
  expect(screen.getByRole('button').textContent).toBe('open')
  rerender(show('deportes'))
  expect(screen.getByRole('button').textContent).toBe('folded')
})
