import { useLayoutEffect } from 'react'

/** So many milliseconds after something has come, gone or moved, a tap there was meant for what stood there before. */
const reactionTime = 350
/** So far from the first tap the second one may come down. */
const reach = 28

interface Control {
  element?: Element | null
  name?: string | null
}

/** The last thing that the reader did, if it was a touch or a click, and what it fell on. */
let tap: (Control & { x: number; y: number }) | undefined
let shield: HTMLElement | undefined
let uncover = () => {}

if (typeof document !== 'undefined') {
  addEventListener('pointerdown', (event) => noteTap(event, event.target as Element), true)
  addEventListener('keydown', forgetTap, true)
}

/** Also for pages in frames, which keep their touches to themselves. */
export function noteTap({ clientX: x, clientY: y }: Pick<PointerEvent, 'clientX' | 'clientY'>, on: Element) {
  tap = { x, y, ...controlAt(on) }
}

/** Who leads on by keys or by the browser's own way back has no second tap on its way. */
export function forgetTap() {
  tap = undefined
  uncover()
}

/**
 * What stands under the reader's finger may have just changed: the second of two quick taps doesn't count there. Everything
 * beside it can be tapped at once, and keys and screen readers don't notice. A control that `isSpent` by one tap takes
 * no second one, even if it still stands there.
 */
export function guardTap(isSpent = false) {
  // Once the change can be seen.
  queueMicrotask(() => {
    if (!tap) return
    const { x, y } = tap
    const found = elementAt(x, y)
    const control = controlAt(found)
    const isSame = control.element === tap.element && control.name === tap.name
    if (!found || (isSame && !isSpent)) return
    tap = { x, y, ...control }
    cover(scrollerAround(found), new DOMRect(x - reach, y - reach, 2 * reach, 2 * reach))
  })
}

/** Rows have gone: those below have moved up, also under a finger that is on its way to another one. */
export function guardRows() {
  queueMicrotask(() => {
    const found = tap && elementAt(tap.x, tap.y)
    if (!found) return
    const list = scrollerAround(found, 'overflowY')
    const { left, width, bottom } = list.getBoundingClientRect()
    cover(list, new DOMRect(left, tap!.y - reach, width, bottom - tap!.y + reach))
  })
}

/** For a view that comes to lie over others. */
export function useTapGuard() {
  useLayoutEffect(() => guardTap(), [])
  return {}
}

/** For phones, where views hear of touches before what lies in them. */
export const appGuard = {}
export const rowGuard = {}

const elementAt = (x: number, y: number) =>
  document.elementsFromPoint(x, y).find((element) => element !== shield)

function controlAt(place: Element | undefined): Control {
  const element = place?.closest('a, [tabindex]')
  return { element, name: element?.ariaLabel }
}

/** What is covered by one of its own can still be scrolled there. */
function scrollerAround(place: Element, direction: 'overflow' | 'overflowY' = 'overflow'): HTMLElement {
  const layer = place.closest('dialog')
  if (layer) return layer
  for (let around: Element | null = place; around; around = around.parentElement)
    if (/auto|scroll/.test(getComputedStyle(around)[direction])) return around as HTMLElement
  return document.body
}

function cover(room: HTMLElement, place: DOMRect) {
  uncover()
  shield ??= makeShield()
  const { style } = shield
  // What a layer holds may still be on its way into it.
  const position = room.matches('dialog, body') ? 'fixed' : 'absolute'
  Object.assign(style, { position, width: `${place.width}px`, height: `${place.height}px` })
  room.append(shield)
  const stay = () => {
    Object.assign(style, { left: 0, top: 0 })
    const origin = shield!.getBoundingClientRect()
    style.left = `${place.left - origin.left}px`
    style.top = `${place.top - origin.top}px`
  }
  stay()
  // A strip moves on by itself to what was chosen in it; the finger doesn't.
  room.onscroll = stay
  const timer = setTimeout(() => uncover(), reactionTime)
  uncover = () => {
    clearTimeout(timer)
    shield!.remove()
    room.onscroll = null
  }
}

function makeShield() {
  const made = document.createElement('div')
  made.style.cssText = 'z-index:2147483647;transition:none'
  // The focus stays where it is.
  made.onmousedown = (event) => event.preventDefault()
  return made
}
