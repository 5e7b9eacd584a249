// @vitest-environment happy-dom
import { cleanup, render } from '@testing-library/react'
import { afterEach, expect, it } from 'vitest'
import { MovingPlaces } from './MovingPlaces'

afterEach(cleanup)

it('two who are called the same both stand there, once, however often they change places', () => {
  const list = (names: string[]) => (
    <MovingPlaces items={names} keyOf={(name) => name} renderItem={(name) => <i>{name}</i>} gap={0} />
  )
  const { container, rerender } = render(list(['Ana', 'Luz', 'Ana']))
  rerender(list(['Luz', 'Ana', 'Ana']))
  rerender(list(['Ana', 'Ana', 'Luz']))
  expect([...container.querySelectorAll('i')].map((name) => name.textContent)).toEqual(['Ana', 'Ana', 'Luz'])
})
