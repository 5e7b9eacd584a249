// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, expect, it, vi } from 'vitest'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { SectionCarousel } from './SectionCarousel'

afterEach(cleanup)

const items = ['Uno', 'Dos'].map((title, index) => articleFromJson({ id: index + 1, title }))
const isDisabled = (name: string) =>
  screen.getByRole('button', { name }).getAttribute('aria-disabled') === 'true'

it('turns its pages between the first and the last, also after the section became shorter', () => {
  const onItemTap = vi.fn()
  const carousel = (count: number) => (
    <SectionCarousel section={{ title: 'Cultura', items: items.slice(0, count) }} onItemTap={onItemTap} />
  )
  const { rerender } = render(carousel(2))
  expect(screen.getByRole('region', { name: 'Carrusel de Cultura' })).toBeTruthy()
  expect([isDisabled('Anterior'), isDisabled('Siguiente')]).toEqual([true, false])
  fireEvent.click(screen.getByRole('button', { name: 'Siguiente' }))
  expect([isDisabled('Anterior'), isDisabled('Siguiente')]).toEqual([false, true])
  fireEvent.click(screen.getByRole('link', { name: 'Dos' }))
  expect(onItemTap).toHaveBeenCalledExactlyOnceWith(items[1])

  rerender(carousel(1))
  expect(screen.getByRole('link', { name: 'Uno' })).toBeTruthy()
  expect([isDisabled('Anterior'), isDisabled('Siguiente')]).toEqual([true, true])
  rerender(carousel(0))
  expect(screen.getByRole('heading', { name: 'Cultura' })).toBeTruthy()
  expect(screen.queryByRole('link')).toBeNull()
})
