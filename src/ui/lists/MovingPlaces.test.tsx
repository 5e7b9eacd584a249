// @vitest-environment happy-dom
import { cleanup, render } from '@testing-library/react'
import { afterEach, beforeAll, expect, it, vi } from 'vitest'
import { MovingPlaces } from './MovingPlaces'

/** As browsers and phones do it: how high something is they tell a moment after it was drawn. */
class Layout {
  constructor(private readonly tell: (entries: { target: Element }[]) => void) {}
  observe(target: Element) {
    setTimeout(() => this.tell([{ target }]))
  }
  unobserve() {}
}
beforeAll(() => {
  vi.stubGlobal('ResizeObserver', Layout)
  vi.spyOn(HTMLElement.prototype, 'offsetHeight', 'get').mockReturnValue(80)
})
afterEach(cleanup)

const list = (names: string) => (
  <MovingPlaces
    items={names.split(' ')}
    keyOf={(name) => name}
    renderItem={(name) => <i>{name}</i>}
    gap={8}
  />
)

it('two who are called the same both stand there, once, however often they change places', () => {
  const { container, rerender } = render(list('Ana Luz Ana'))
  rerender(list('Luz Ana Ana'))
  rerender(list('Ana Ana Luz'))
  expect([...container.querySelectorAll('i')].map((name) => name.textContent)).toEqual(['Ana', 'Ana', 'Luz'])
})

it('who keeps their place stands still when somebody new comes before them', async () => {
  const { container, rerender } = render(list('Ana Luz Eva'))
  const gliding = () =>
    [...container.querySelectorAll('i')]
      .filter((name) => name.parentElement?.style.transition)
      .map((name) => name.textContent)
  await new Promise((resolve) => setTimeout(resolve, 20))
  rerender(list('Sol Luz Eva'))
  expect(gliding()).toEqual([])
  rerender(list('Luz Sol Eva'))
  expect(gliding()).toContain('Luz')
})
