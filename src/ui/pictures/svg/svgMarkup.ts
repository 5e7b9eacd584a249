/** What a style sheet may say about a shape and our renderer understands. */
const inlinableSvgProperties = new Set([
  'fill',
  'stroke',
  'stroke-width',
  'stroke-linecap',
  'stroke-linejoin',
  'stroke-miterlimit',
  'opacity',
  'fill-opacity',
  'stroke-opacity',
  'clip-path',
  'clip-rule',
  'fill-rule',
  // Drawing programs leave hidden layers in their files.
  'display',
])

type Declarations = Map<string, string>

/** Takes out the pictures that lie in other files; those inside the drawing itself stay. */
export function stripUnsupportedSvgImages(svg: string): string {
  const image = /<image\b(?:[^>"']|"[^"]*"|'[^']*')*?(?:\/>\s*|>.*?<\/image\s*>)/gis
  return svg.replace(image, (element) => {
    const reference = /\b(?:xlink:)?href\s*=\s*(["'])(.*?)\1/is.exec(element)?.[2] ?? ''
    return /^data:(image|img)\//i.test(reference.trim()) ? element : ''
  })
}

const quotedReference = /url\(\s*(["']|&quot;|&apos;|&#39;)(.*?)\1\s*\)/g

/** `url("#a")` is `url(#a)`: between quotes our renderer finds no colours and shapes, and some end the whole drawing. */
export const withBareReferences = (svg: string) => svg.replace(quotedReference, 'url($2)')

const strangeBlend =
  /\s(?:mode|operator)\s*=\s*(["'])(?!(?:normal|multiply|screen|darken|lighten|over|in|out|atop|xor|arithmetic)\1).*?\1/gs

/** Shadows may ask for ways to blend, such as "overlay", at whose name our renderer ends the whole app. */
export const withoutStrangeBlends = (svg: string) => svg.replace(strangeBlend, '')

/** Without one our renderer draws a picture in its own size, and the frame cuts off what has no room. */
export function withViewBox(svg: string): string {
  return svg.replace(/<svg\b((?:[^>"']|"[^"]*"|'[^']*')*)/i, (tag, attributes) => {
    const width = /\swidth\s*=\s*["']([\d.]+)(?:px)?["']/i.exec(attributes)?.[1]
    const height = /\sheight\s*=\s*["']([\d.]+)(?:px)?["']/i.exec(attributes)?.[1]
    if (!width || !height || /\sviewBox\s*=/i.test(attributes)) return tag
    return `<svg viewBox="0 0 ${width} ${height}"${attributes}`
  })
}

/** Width by height, for a drawing that says so. */
export function shapeOfDrawing(svg: string): number | undefined {
  const box = /<svg\b[^>]*?\sviewBox\s*=\s*["']([^"']*)/i.exec(svg)?.[1] ?? ''
  const [, , width = 0, height = 0] = box
    .trim()
    .split(/[\s,]+/)
    .map(Number)
  return width > 0 && height > 0 ? width / height : undefined
}

/** Writes the style sheet's colours into the shapes themselves, for renderers that know no classes. */
export function inlineSvgCssClasses(svg: string): string {
  const sheets = /<style[^>]*>(.*?)<\/style>/gis
  const classes = new Map<string, Declarations>()
  for (const [, css = ''] of svg.matchAll(sheets)) readClasses(css, classes)
  if (classes.size === 0) return svg

  const shape =
    /<(path|rect|circle|ellipse|line|polyline|polygon|g|text)((?:\s[^>]*?)?\s)class="([^"]*)"([^>]*?)>/gi
  return svg.replace(sheets, '').replace(shape, (tag, name, before, classList, after) => {
    const merged: Declarations = new Map()
    for (const className of classList.split(/\s+/)) {
      for (const [property, value] of classes.get(className) ?? []) merged.set(property, value)
    }
    if (merged.size === 0) return tag
    const styles = /(\s|^)style="([^"]*)"/gi
    const own = styles.exec(before + after)?.[2] ?? ''
    // What a shape says about itself is stronger than its classes.
    for (const property of readDeclarations(own).keys()) merged.delete(property)
    const added = [...merged].map(([property, value]) => `${property}:${escapeQuotes(value)}`).join(';')
    const style = [own, added].filter((part) => part !== '').join('; ')
    const [left, right] = [before, after].map((attributes) => attributes.replace(styles, '$1'))
    return `<${name}${left}class="${classList}" style="${style}"${right}>`
  })
}

/** What drawing programs write before a rule. It is no part of the class's name. */
const asides = /<!\[CDATA\[|\/\*.*?\*\//gs

function readClasses(css: string, classes: Map<string, Declarations>) {
  for (const [, selectors = '', body = ''] of css.replace(asides, '').matchAll(/([^{}]+)\{([^}]*)\}/g)) {
    const declarations = [...readDeclarations(body)].filter(([property]) =>
      inlinableSvgProperties.has(property),
    )
    if (declarations.length === 0) continue
    for (const selector of selectors.split(',')) {
      const name = /^\s*\.([a-zA-Z0-9_-]+)\s*$/.exec(selector)?.[1]
      if (!name) continue
      const known: Declarations = classes.get(name) ?? new Map()
      for (const [property, value] of declarations) known.set(property, value)
      classes.set(name, known)
    }
  }
}

function readDeclarations(css: string): Declarations {
  const declarations: Declarations = new Map()
  for (const declaration of css.split(';')) {
    const colon = declaration.indexOf(':')
    const property = declaration.slice(0, Math.max(colon, 0)).trim().toLowerCase()
    const value = declaration.slice(colon + 1).trim()
    if (property !== '' && value !== '') declarations.set(property, value)
  }
  return declarations
}

function escapeQuotes(value: string): string {
  return value
    .replace(/&(?!#?\w+;)/g, '&amp;')
    .replace(/"/g, '&quot;')
    .replace(/</g, '&lt;')
}
