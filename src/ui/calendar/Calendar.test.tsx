// @vitest-environment happy-dom
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test } from 'vitest'
import { Calendar } from './Calendar'

test('whoever chooses a year with keys goes on among its days', () => {
  const day = new Date(2008, 4, 3)
  render(<Calendar selected={day} today={day} first={new Date(1900, 0, 1)} last={day} onSelect={() => {}} />)
  fireEvent.click(screen.getByRole('button', { name: /^Mayo/ }))
  const year = screen.getByRole('button', { name: '1960' })
  year.focus()
  fireEvent.click(year)
  expect(document.activeElement?.getAttribute('aria-label')).toBe('martes, 3 de mayo de 1960')
})
