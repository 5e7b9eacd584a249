const controls = 'a, button, input, select, textarea, iframe, [tabindex]'

const scrolls = (element: Element) => /auto|scroll/.test(getComputedStyle(element).overflow)

/**
 * Firefox stops at all that scrolls, with no name to tell, before it comes to what can be pressed in there. Here it does
 * as others do: only what holds nothing but words is a stop, for the arrow keys. Answers with the way to end it.
 */
export function passScrollers(): () => void {
  let passed: Element[] = []
  const letGo = () => {
    for (const each of passed) each.removeAttribute('tabindex')
    passed = []
  }
  /** On the way back they would come after what they hold. */
  const onKeyDown = ({ key, shiftKey, target }: KeyboardEvent) => {
    letGo()
    if (key !== 'Tab' || !shiftKey || !(target instanceof Element)) return
    for (let at = target.parentElement; at; at = at.parentElement)
      if (!at.hasAttribute('tabindex') && scrolls(at)) passed.push(at)
    for (const each of passed) each.setAttribute('tabindex', '-1')
  }
  const onFocus = ({ target }: FocusEvent) => {
    letGo()
    if (!(target instanceof Element) || target.matches('dialog, [tabindex]')) return
    for (const control of target.querySelectorAll<HTMLElement>(controls)) {
      if (control.tabIndex >= 0) control.focus()
      if (document.activeElement !== target) return
    }
  }
  document.addEventListener('keydown', onKeyDown)
  document.addEventListener('focusin', onFocus)
  return () => {
    letGo()
    document.removeEventListener('keydown', onKeyDown)
    document.removeEventListener('focusin', onFocus)
  }
}
