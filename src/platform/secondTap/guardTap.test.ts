// @vitest-environment happy-dom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { forgetTap, guardRows, guardTap } from './guardTap'

/** What stands under the finger, the topmost first. This page lays nothing out. */
let under: Element[]
beforeEach(() => {
  vi.useFakeTimers()
  document.elementsFromPoint = () => under
})
afterEach(() => {
  forgetTap()
  document.body.innerHTML = ''
  vi.useRealTimers()
})

function add(markup: string, to: Element = document.body) {
  to.insertAdjacentHTML('beforeend', markup)
  return to.lastElementChild!
}
const touch = (control: Element) => {
  under = [control]
  control.dispatchEvent(new PointerEvent('pointerdown', { clientX: 100, clientY: 200, bubbles: true }))
}
const shield = () => document.querySelector<HTMLElement>('[style*="2147483647"]')

it('covers the place of the tap for a moment when something else stands there', async () => {
  touch(add('<a href="/one">One</a>'))
  under = [add('<dialog open><button tabindex="0">Yes</button></dialog>').firstElementChild!]
  guardTap()
  await Promise.resolve()
  expect(shield()?.parentElement?.localName).toBe('dialog')
  expect(shield()?.style).toMatchObject({ left: '72px', top: '172px', width: '56px', height: '56px' })
  vi.advanceTimersByTime(350)
  expect(shield()).toBeNull()
})

it('leaves a control alone that still is what it was, unless one tap is all it takes', async () => {
  const tab = add('<div tabindex="0" aria-label="Menu"><i></i><b></b></div>')
  touch(tab.firstElementChild!)
  // Its picture has changed.
  under = [tab.lastElementChild!]
  guardTap()
  await Promise.resolve()
  expect(shield()).toBeNull()
  guardTap(true)
  await Promise.resolve()
  expect(shield()).not.toBeNull()
  vi.advanceTimersByTime(350)
  // The same button, with another meaning.
  tab.ariaLabel = 'Close menu'
  guardTap()
  await Promise.resolve()
  expect(shield()).not.toBeNull()
})

it.each([
  ['a key', () => dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter' }))],
  ['the way back', forgetTap],
])('covers nothing after %s, and no longer what it has covered', async (_, lead) => {
  touch(add('<a href="/one">One</a>'))
  under = [add('<a href="/two">Two</a>')]
  guardTap()
  await Promise.resolve()
  expect(shield()).not.toBeNull()
  lead()
  expect(shield()).toBeNull()
  under = [add('<a href="/three">Three</a>')]
  guardTap()
  guardRows()
  await Promise.resolve()
  expect(shield()).toBeNull()
})

it('covers all rows below one that has gone, in the list, which can still be scrolled there', async () => {
  const list = add('<div style="overflow-y: auto"><p tabindex="0">1</p><p tabindex="0">2</p></div>')
  list.getBoundingClientRect = () => new DOMRect(10, 50, 300, 600)
  touch(list.firstElementChild!)
  under = [list.lastElementChild!]
  guardRows()
  await Promise.resolve()
  expect(shield()?.parentElement).toBe(list)
  expect(shield()?.style).toMatchObject({ left: '10px', top: '172px', width: '300px', height: '478px' })
})
