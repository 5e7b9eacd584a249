// @vitest-environment happy-dom
import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { afterEach, beforeAll, expect, it, vi } from 'vitest'
import { Button } from '@/ui/buttons/Button'
import { ModalLayer } from './ModalLayer'

// This page goes nowhere when it is told to go back, and would be gone when that is noticed.
beforeAll(() => void vi.useFakeTimers())
afterEach(cleanup)

function open() {
  const onClose = vi.fn()
  const layer = (isOpen: boolean) => (
    <ModalLayer isOpen={isOpen} onClose={onClose} label="Tus temas" placement="bottom">
      <Button label="Aplicar" onPress={() => {}} />
    </ModalLayer>
  )
  const { rerender, unmount } = render(layer(true))
  const dialog = screen.getByRole('dialog', { name: 'Tus temas' }) as HTMLDialogElement
  return { onClose, dialog, unmount, close: () => rerender(layer(false)) }
}

it('asks to be closed by Escape and by a tap beside it, not by one inside', () => {
  const { onClose, dialog } = open()
  fireEvent.click(screen.getByText('Aplicar'))
  expect(onClose).not.toHaveBeenCalled()
  fireEvent.click(dialog)
  const pressed = new Event('cancel', { cancelable: true })
  fireEvent(dialog, pressed)
  expect(onClose).toHaveBeenCalledTimes(2)
  expect(pressed.defaultPrevented).toBe(true)
})

it('stays when a layer inside it closes', () => {
  const [onCloseOuter, onCloseInner] = [vi.fn(), vi.fn()]
  render(
    <ModalLayer isOpen onClose={onCloseOuter} label="Imagen" placement="free">
      <ModalLayer isOpen onClose={onCloseInner} label="Descripción" placement="center">
        <Button label="Cerrar" onPress={() => {}} />
      </ModalLayer>
    </ModalLayer>,
  )
  const inner = screen.getByRole('dialog', { name: 'Descripción' })
  fireEvent(inner, new Event('cancel', { cancelable: true }))
  fireEvent(inner, new Event('close'))
  expect(onCloseInner).toHaveBeenCalledTimes(2)
  expect(onCloseOuter).not.toHaveBeenCalled()
})

it.each(['close', 'unmount'] as const)('lets the browser give the focus back on %s', (way) => {
  const layer = open()
  const close = vi.spyOn(layer.dialog, 'close')
  layer[way]()
  expect(close).toHaveBeenCalled()
  expect(layer.onClose).not.toHaveBeenCalled()
})
