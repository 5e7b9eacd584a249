// @vitest-environment happy-dom
import { expect, test } from 'vitest'
import { showNames } from './showNames'

test('a press takes the name away, also in a layer that keeps clicks to itself', () => {
  document.body.innerHTML = '<dialog><button aria-label="Silenciar"><svg></svg></button></dialog>'
  document.querySelector('dialog')!.addEventListener('click', (event) => event.stopPropagation())
  const button = document.querySelector('button')!
  const end = showNames()
  button.dispatchEvent(new PointerEvent('pointerover', { pointerType: 'mouse', bubbles: true }))
  expect(button.title).toBe('Silenciar')
  button.click()
  expect(button.title).toBe('')
  end()
})
