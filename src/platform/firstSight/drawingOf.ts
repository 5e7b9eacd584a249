/** What the reader sees of an element just now, as HTML that does nothing, and the styles that it needs. */
export interface Drawing {
  html: string
  css: string
}

/** Nothing that runs, loads pages or takes input is part of a drawing. */
const drawn = new Set(
  (
    'div span font main nav header footer section article aside ul ol li p a button h1 h2 h3 h4 strong em ' +
    'img svg g path circle rect line'
  ).split(' '),
)
/** What comes into sight when urgent news above it is out of date by then. */
const roomBelow = 240

const look =
  /^(?:class|style|src|srcset|sizes|alt|dir|viewBox|width|height|d|x|y|cx|cy|r|rx|x1|x2|y1|y2|transform|fill|fill-\w+|clip-rule|opacity|stroke|stroke-\w+|preserveAspectRatio|data-row)$/

export function drawingOf(element: Element): Drawing {
  const classes = new Set<string>()
  const copy = copyOf(element, classes)
  return { html: copy?.outerHTML ?? '', css: rulesFor(classes) }
}

function copyOf(element: Element, classes: Set<string>): Element | undefined {
  if (!drawn.has(element.localName) || !isInSight(element)) return undefined
  const copy = element.cloneNode(false) as Element
  for (const { name } of [...copy.attributes])
    if (!look.test(name))
      copy.removeAttribute(name)
      // The app's own logo glides from page to page, and can't do so twice at once.
  ;(copy as HTMLElement).style?.removeProperty('view-transition-name')
  for (const name of element.classList) classes.add(name)
  for (const child of element.childNodes) {
    const inner = child instanceof Element ? copyOf(child, classes) : child.cloneNode()
    if (inner) copy.append(inner)
  }
  return copy
}

function isInSight(element: Element): boolean {
  // The parts of a vector drawing belong together.
  if (element instanceof SVGElement && element.localName !== 'svg') return true
  const { top, left, bottom, right } = element.getBoundingClientRect()
  const isOnScreen = top < innerHeight + roomBelow && left < innerWidth && bottom >= 0 && right >= 0
  return isOnScreen && getComputedStyle(element).visibility !== 'hidden'
}

/**
 * The rules of the app's own style sheet that these classes need, in their order. For the drawing alone: the app that is made
 * below it has the same classes, and rules that these would overrule.
 */
function rulesFor(classes: ReadonlySet<string>): string {
  const texts: string[] = []
  for (const { ownerNode, cssRules } of document.styleSheets) {
    if (!(ownerNode instanceof HTMLElement) || ownerNode.id !== 'react-native-stylesheet') continue
    for (const rule of cssRules) {
      const names = rule instanceof CSSStyleRule ? rule.selectorText.match(/\.[\w-]+/g) : undefined
      if (names?.some((name) => classes.has(name.slice(1)))) texts.push(`#kept ${rule.cssText}`)
    }
  }
  return texts.join('\n')
}
