/** Puts a place before and after the page, as a browser's own bars are, and goes to the one where the way begins. */
export function beginAt(end: string) {
  for (const each of ['start', 'end']) {
    if (document.getElementById(`page-${each}`)) continue
    const place = document.createElement('button')
    place.id = `page-${each}`
    place.style.cssText = 'position:fixed;opacity:0'
    if (each === 'start') document.body.prepend(place)
    else document.body.append(place)
  }
  for (const stop of document.querySelectorAll('[data-passed]')) stop.removeAttribute('data-passed')
  document.getElementById(`page-${end}`)!.focus()
}

export interface Stop {
  name: string
  faults: string[]
  /** Where the ring around it is to be seen. */
  around: { x: number; y: number; width: number; height: number }
}

/** What a keyboard has come to; nothing once it has left the page. Runs in the page. */
export function lookAtStop(): Stop | 'frame' | undefined {
  const stop = document.activeElement
  if (!stop || stop === document.body || stop.matches('#page-start, #page-end')) return undefined
  // Pages of others see to their own stops.
  if (stop.matches('iframe')) return 'frame'
  // From a dialog there is no way but to the browser, and from there back to its beginning.
  if (stop.hasAttribute('data-passed') && stop.closest('dialog')) return undefined
  const faults: string[] = []

  const role = stop.getAttribute('role') ?? stop.localName
  const saysItsText = /^(?:a|button|checkbox|link|menuitem|radio|summary|switch|tab)$/.test(role)
  const labels = [...((stop as HTMLInputElement).labels ?? [])].map((label) => label.textContent)
  const name = [stop.ariaLabel, ...labels, saysItsText && stop.textContent].find(Boolean) || ''
  if (!name.trim()) faults.push('has no name')
  if (stop.hasAttribute('data-passed')) faults.push('comes a second time')
  stop.setAttribute('data-passed', '')

  const whole = stop.getBoundingClientRect()
  const seen = { left: 0, top: 0, right: innerWidth, bottom: innerHeight }
  for (let at: Element | null = stop; at; at = at.parentElement) {
    if (at !== stop && getComputedStyle(at).overflow === 'visible') continue
    const { left, top, right, bottom } = at.getBoundingClientRect()
    seen.left = Math.max(seen.left, left)
    seen.top = Math.max(seen.top, top)
    seen.right = Math.min(seen.right, right)
    seen.bottom = Math.min(seen.bottom, bottom)
  }
  const [width, height] = [seen.right - seen.left, seen.bottom - seen.top]
  const isInSight = (part: number, length: number, room: number) => part >= 0.9 * Math.min(length, room / 2)
  if (!isInSight(width, whole.width, innerWidth) || !isInSight(height, whole.height, innerHeight))
    faults.push('is out of sight')
  else {
    const thirds = [1 / 6, 1 / 2, 5 / 6]
    const points = thirds.flatMap((x) =>
      thirds.map((y) => document.elementFromPoint(seen.left + x * width, seen.top + y * height)),
    )
    const free = points.filter((there) => there && (stop.contains(there) || there.contains(stop)))
    if (free.length < 5)
      faults.push(`lies under ${points.find((there) => !free.includes(there))?.outerHTML.slice(0, 80)}`)
  }

  const ring = 5
  const [x, y] = [Math.max(0, seen.left - ring), Math.max(0, seen.top - ring)]
  const around = {
    x,
    y,
    width: Math.max(1, Math.min(innerWidth, seen.right + ring) - x),
    height: Math.max(1, Math.min(innerHeight, seen.bottom + ring) - y),
  }
  return { name: `${role} "${name.trim().slice(0, 60)}"`, faults, around }
}
