// @vitest-environment happy-dom
import { cleanup, render, screen } from '@testing-library/react'
import { afterEach, expect, test } from 'vitest'
import { ArticleImageView } from './ArticleImageView'

afterEach(cleanup)

test.each([
  ['https://diario.example/uploads/a.jpg', 1],
  ['https://diario.example/images/default.jpg', 0],
  ['', 0],
])('whether "%s" can be enlarged: %i', (url, buttons) => {
  render(<ArticleImageView image={{ url, caption: 'El río' }} />)
  expect(screen.queryAllByRole('button', { name: 'Ampliar imagen: El río' })).toHaveLength(buttons)
  expect(screen.getByText('El río')).toBeTruthy()
})
