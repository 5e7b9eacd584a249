// @vitest-environment happy-dom
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, it, vi } from 'vitest'
import { SeeMoreToggle } from './SeeMoreToggle'

it('starts open, and tells of every change', () => {
  const onToggle = vi.fn()
  render(<SeeMoreToggle onToggle={onToggle} />)
  const toggle = screen.getByRole('button', { name: 'Ver menos', expanded: true })
  fireEvent.click(toggle)
  expect(toggle.textContent).toBe('Ver más')
  fireEvent.click(toggle)
  expect(toggle.textContent).toBe('Ver menos')
  expect(onToggle.mock.calls).toEqual([[true], [false]])
})
