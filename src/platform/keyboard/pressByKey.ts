const pressedByBlank = '[role="switch"], [role="checkbox"], [role="radio"], [role="tab"], [role="menuitem"]'

type Step = (index: number, count: number) => number

const next: Step = (index, count) => (index + 1) % count
const previous: Step = (index, count) => (index - 1 + count) % count
const steps: Readonly<Record<string, Step>> = {
  ArrowRight: next,
  ArrowLeft: previous,
  Home: () => 0,
  End: (_, count) => count - 1,
}
const stepsDown: Readonly<Record<string, Step>> = { ArrowDown: next, ArrowUp: previous }

/** Tabs and radio buttons that belong together, in their order. */
function groupOf(control: Element): { around: Element; members: HTMLElement[] } | undefined {
  const role = control.getAttribute('role')
  const around = control.closest(role === 'tab' ? '[role="tablist"]' : '[role="radiogroup"]')
  if (!around || (role !== 'tab' && role !== 'radio')) return undefined
  const members = around.querySelectorAll<HTMLElement>(`[role="${role}"]:not([aria-disabled="true"])`)
  return { around, members: [...members] }
}

/** Below a row of tabs the arrows that lead up and down move the page. */
function stepOf(key: string, [first, second]: HTMLElement[]): Step | undefined {
  const isColumn =
    second !== undefined &&
    (second.matches('[role="radio"]') ||
      second.getBoundingClientRect().top >= first!.getBoundingClientRect().bottom)
  return steps[key] ?? (isColumn ? stepsDown[key] : undefined)
}

const isChosen = (control: Element) =>
  control.getAttribute('aria-selected') === 'true' || control.getAttribute('aria-checked') === 'true'

/** Browsers open a link at the Enter key only when it is one of their own; ours lead to a place in the app. */
const isOwnLink = (control: Element) =>
  control.getAttribute('role') === 'link' && !(control instanceof HTMLAnchorElement)

/**
 * One rule for everything that is pressed: Enter opens, the blank presses what is no link. Tabs and radio buttons are one
 * stop on the way through the page: arrows move from one to the next, and nothing is chosen before the reader says so.
 * Answers with the way to end it.
 */
export function pressByKey(): () => void {
  let isTabbing = false
  const onKeyDown = (event: KeyboardEvent) => {
    const { key, target, repeat, altKey, ctrlKey, metaKey } = event
    isTabbing = key === 'Tab'
    // In Safari, Option and Tab lead to links as well.
    if (!(target instanceof HTMLElement) || (altKey && !isTabbing) || ctrlKey || metaKey) return
    const group = groupOf(target)
    // The browser looks for the next stop only after this.
    if (isTabbing) for (const member of group?.members ?? []) member.tabIndex = member === target ? 0 : -1
    const step = group && stepOf(key, group.members)
    const isPress = key === 'Enter' ? isOwnLink(target) : key === ' ' && target.matches(pressedByBlank)
    // Whoever presses the chosen tab once more reads on: there the blank moves the page.
    if (!step && !(isPress && !(target.matches('[role="tab"]') && isChosen(target)))) return
    event.preventDefault()
    if (step) group.members[step(group.members.indexOf(target), group.members.length)]?.focus()
    else if (!repeat) target.click()
  }
  const onKeyUp = () => {
    isTabbing = false
  }
  /** Whoever comes to a group from outside begins at what is chosen. */
  const onFocus = ({ target, relatedTarget }: FocusEvent) => {
    const group = isTabbing && target instanceof HTMLElement && groupOf(target)
    if (!group || isChosen(target) || group.around.contains(relatedTarget as Node | null)) return
    group.members.find(isChosen)?.focus()
  }
  // On the way down: some controls let no key pass.
  document.addEventListener('keydown', onKeyDown, true)
  document.addEventListener('keyup', onKeyUp, true)
  document.addEventListener('focusin', onFocus)
  return () => {
    document.removeEventListener('keydown', onKeyDown, true)
    document.removeEventListener('keyup', onKeyUp, true)
    document.removeEventListener('focusin', onFocus)
  }
}
