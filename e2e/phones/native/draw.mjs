import { layOut } from './layOut.mjs'

// Runs in Chromium, on `paper.html`.

/** What phones and browsers call by the same name. */
const looks =
  /^(?:background|border|boxShadow|color|fontFamily|fontSize|letter|line|opacity|overflow|padding|text|transform|zIndex)/

const inPixels = (value) => (typeof value === 'number' ? `${value}px` : value)

function inCss(name, value) {
  if (/^(?:opacity|zIndex)$/.test(name)) return value
  if (!Array.isArray(value)) return inPixels(value)
  const steps = value.flatMap(Object.entries)
  return steps.map(([step, by]) => `${step}(${/^translate/.test(step) ? inPixels(by) : by})`).join(' ')
}

function dress(element, style) {
  for (const [name, value] of Object.entries(style))
    if (looks.test(name))
      element.style[name.replace('Horizontal', 'Inline').replace('Vertical', 'Block')] = inCss(name, value)
  return element
}

function write({ words = [] }, kind) {
  const element = document.createElement(kind)
  for (const part of words)
    element.append(typeof part === 'string' ? part : dress(write(part, 'span'), part.style))
  return element
}

const fonts = new Map()
/** The app's own letters. What has none of that name keeps the browser's. */
async function loadFont(family) {
  const font = new FontFace(family, `url(../../../assets/fonts/${family}.ttf)`)
  document.fonts.add(font)
  await font.load().catch(() => {})
}

/** Shows a box and all in it, and answers with their places. */
globalThis.draw = async (page) => {
  for (const [, family] of JSON.stringify(page).matchAll(/"fontFamily":"([^"]+)"/g))
    if (!fonts.has(family)) fonts.set(family, loadFont(family))
  await Promise.all(fonts.values())

  const elements = new Map()
  const show = (box) => {
    const element = dress(document.createElement('div'), box.style)
    elements.set(box, element)
    element.className = box.type
    element.hidden = box.style.display === 'none'
    element.innerHTML = box.icon ?? ''
    if (box.words) element.append(write(box, 'p'))
    element.append(...box.children.map(show))
    return element
  }
  document.body.className = 'measured'
  document.body.replaceChildren(show(page))
  const places = await layOut(page, (box, room) => {
    const words = elements.get(box).firstChild
    words.style.setProperty('--room', `${room}px`)
    words.style.webkitLineClamp = box.lines || 1000
    return { width: words.offsetWidth + 1, height: words.offsetHeight }
  })
  document.body.className = ''
  for (const [index, element] of [...elements.values()].entries()) {
    const { left, top, width, height } = places[index]
    // Browsers count from the inside of a border.
    const { clientLeft, clientTop } = element.parentElement
    const place = { left: left - clientLeft, top: top - clientTop, width, height }
    for (const [name, value] of Object.entries(place)) element.style[name] = `${value}px`
  }
  // These lie over everything, wherever they are in the app.
  document.body.append(...document.querySelectorAll('.Modal, .RNSFullWindowOverlay'))
  for (const [{ scrolled }, element] of elements) if (scrolled) element.scrollTo(scrolled.x, scrolled.y)
  return places
}
