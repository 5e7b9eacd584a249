import { engine } from '@/platform/engine/engine'
import { moves } from './keepKeyboard'

/** Of the ring around what has the focus. */
const ring = 4

/** Some list or frame ends so near to it that the ring would be cut off. */
function fillsItsFrame(element: Element): boolean {
  const { left, top, right, bottom } = element.getBoundingClientRect()
  for (let at = element.parentElement; at; at = at.parentElement) {
    if (getComputedStyle(at).overflow === 'visible') continue
    const frame = at.getBoundingClientRect()
    if (left - ring < frame.left || right + ring > frame.right) return true
    if (top - ring < frame.top || bottom + ring > frame.bottom) return true
  }
  return false
}

/**
 * Whoever moves by keyboard sees all of what takes the focus, and the ring around it. Browsers leave a strip as it is as
 * soon as they see a little of that. Answers with the way to end it.
 */
export function showFocus(): () => void {
  let lastKey = ''
  const onKeyDown = ({ code }: KeyboardEvent) => {
    lastKey = code
  }
  // What only holds the focus for something that is gone, such as a whole list, is no stop: its reader stays where they are.
  // For a field that is touched its browser makes room, and for the keys of a phone; to one that Tab leads to, Safari goes
  // only as far as its letters.
  const isStop = (element: Element) =>
    element.matches(':focus-visible:not(iframe, [tabindex="-1"]:not([role="tab"], [role="radio"]))') &&
    (lastKey === 'Tab' || !element.matches('input, textarea'))
  const onFocus = ({ target }: FocusEvent) => {
    const show = () => {
      // A list that has begun to move at a key would stand still again in Safari.
      if (!(target instanceof Element) || !isStop(target) || moves(target)) return
      target.scrollIntoView({ block: 'nearest', inline: 'nearest' })
      target.toggleAttribute('data-inner-ring', fillsItsFrame(target))
    }
    // The browser goes there first.
    setTimeout(show)
    // Rows on the way there find their height once they are in sight, and push it away.
    if (!engine.canDrawRowsAhead()) setTimeout(show, 100)
  }
  document.addEventListener('keydown', onKeyDown, true)
  document.addEventListener('focusin', onFocus)
  return () => {
    document.removeEventListener('keydown', onKeyDown, true)
    document.removeEventListener('focusin', onFocus)
  }
}
