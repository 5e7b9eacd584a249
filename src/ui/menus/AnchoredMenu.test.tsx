// @vitest-environment happy-dom
import { render, screen } from '@testing-library/react'
import { Dimensions, Text, type ViewInstance } from 'react-native'
import { expect, test, vi } from 'vitest'
import { AnchoredMenu } from './AnchoredMenu'

test('a menu fades where it has hung', () => {
  const size = { width: 390, height: 844, scale: 1, fontScale: 1 }
  vi.spyOn(Dimensions, 'get').mockReturnValue(size)
  const measureInWindow = (tell: (left: number, top: number) => void) => tell(45, 200)
  const anchor = { current: { measureInWindow } as unknown as ViewInstance }
  const menu = (isOpen: boolean) => (
    <AnchoredMenu isOpen={isOpen} onClose={() => {}} label="Fechas" anchor={anchor}>
      <Text>Lunes</Text>
    </AnchoredMenu>
  )
  const place = () => {
    const { left, top } = screen.getByText('Lunes').parentElement!.parentElement!.style
    return [left, top]
  }
  const { rerender } = render(menu(true))
  expect(place()).toEqual(['45px', '244px'])
  rerender(menu(false))
  expect(place()).toEqual(['45px', '244px'])
})
