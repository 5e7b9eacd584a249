const edges = ['top', 'right', 'bottom', 'left'] as const

interface Edges {
  top: number
  right: number
  bottom: number
  left: number
}

/** Browsers tell what a phone covers of the page only to its styles: this element wears them. */
let probe: HTMLElement | undefined
let known: Edges = { top: 0, right: 0, bottom: 0, left: 0 }

function measure() {
  if (!probe) {
    probe = document.createElement('div')
    const paddings = edges.map((edge) => `padding-${edge}:env(safe-area-inset-${edge},0px)`)
    probe.style.cssText = `position:fixed;visibility:hidden;pointer-events:none;${paddings.join(';')}`
    document.documentElement.append(probe)
  }
  const style = getComputedStyle(probe)
  const [top = 0, right = 0, bottom = 0, left = 0] = edges.map(
    (edge) => Number.parseFloat(style.getPropertyValue(`padding-${edge}`)) || 0,
  )
  if (top !== known.top || right !== known.right || bottom !== known.bottom || left !== known.left)
    known = { top, right, bottom, left }
  return known
}

export const browserInsets = {
  /** The same object for the same distances. */
  current: (): Edges => (probe ? known : measure()),
  subscribe(onChange: () => void) {
    const look = () => {
      const before = known
      if (measure() !== before) onChange()
    }
    addEventListener('resize', look)
    return () => removeEventListener('resize', look)
  },
}
