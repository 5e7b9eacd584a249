/** The top of a page as the app draws it in one window. */
export interface Drawing {
  html: string
  css: string
  width: number
  isDark: boolean
}

/** A drawing that fits all windows between two widths, taken apart into tags and texts. */
interface Version {
  from: number
  to: number
  isDark: boolean
  css: string
  pieces: string[]
}

/** Nothing that runs, loads a page or takes input is ever part of a drawing. */
const alive =
  /<(?:script|style|link|meta|base|iframe|object|embed|form|input|foreignobject|use|image|animate|set)\b|\son\w+\s*=|srcdoc|href/i

/** Means something else in a style sheet than in an attribute. */
const unfit = /[<>{}&\\]/

/**
 * One drawing for phones of several widths and for both themes: where theirs differ, its style sheet asks for the window,
 * so that a page shows it without running anything. In a window that nothing was drawn for it can't be seen.
 */
export function oneDrawing(drawings: readonly Drawing[]): string {
  const versions = versionsOf(drawings.filter(({ html, css }) => !alive.test(html) && !css.includes('<')))
  const [first] = versions
  if (!first) return ''
  const sheet = new Sheet(versions)
  const html = first.pieces.map((piece, at) => {
    const pieces = versions.map((version) => version.pieces[at]!)
    if (pieces.every((other) => other === piece)) return piece
    return piece.startsWith('<') ? oneTag(pieces, `at${at}`, sheet) : oneText(pieces, `at${at}`, sheet)
  })
  return `<div id="kept" inert aria-hidden="true"><style>${sheet.text()}</style>${html.join('')}</div>`
}

/** What was drawn alike for two widths looks so in between as well. */
function versionsOf(drawings: readonly Drawing[]): Version[] {
  const versions: Version[] = []
  const shape = shapeOf(drawings.at(-1)?.html ?? '')
  const inOrder = drawings.toSorted((one, other) => +one.isDark - +other.isDark || one.width - other.width)
  let last: Drawing | undefined
  for (const drawing of inOrder) {
    const { html, css, width, isDark } = drawing
    // One that is made of other parts is left to those who ask for it.
    if (shapeOf(html) !== shape) continue
    const before = versions.at(-1)
    if (before && last?.isDark === isDark && last.html === html) before.to = width
    else versions.push({ from: width, to: width, isDark, css, pieces: html.split(/(?<=>)|(?=<)/) })
    last = drawing
  }
  return versions
}

/** What a style sheet can say in place of an attribute. For which room a picture is chosen is no matter of looks. */
const looks = / (style|stroke|fill|sizes)="([^"]*)"/g
const shapeOf = (html: string) => html.replace(looks, '').replace(/>[^<]+/g, '>.')

function oneTag(tags: string[], name: string, sheet: Sheet): string {
  const styles = tags.map(styleOf)
  const properties = new Set(styles.flatMap((style) => [...style.keys()]))
  const same: string[] = []
  for (const property of properties) {
    const values = styles.map((style) => style.get(property))
    if (values.every((value) => value === values[0])) same.push(`${property}:${values[0]}`)
    else sheet.say(name, property, values)
  }
  const sizes = tags[0]!.match(/ sizes="[^"]*"/)?.[0] ?? ''
  const bare = tags[0]!.replace(looks, '')
  const named = bare.includes(' class="')
    ? bare.replace(' class="', ` class="${name} `)
    : bare.replace(/^<\w+/, `$& class="${name}"`)
  return named.replace(/(?=\/?>$)/, `${sizes} style="${same.join(';')}"`)
}

function styleOf(tag: string): Map<string, string> {
  const style = new Map<string, string>()
  for (const [, attribute = '', value = ''] of tag.matchAll(looks)) {
    if (attribute === 'sizes') continue
    if (attribute !== 'style') style.set(attribute, value)
    else
      for (const rule of value.split(/;(?=[\w-]+:)/)) {
        const [property = '', ...rest] = rule.split(':')
        if (property) style.set(property, rest.join(':'))
      }
  }
  return style
}

function oneText(texts: string[], name: string, sheet: Sheet): string {
  return [...new Set(texts)]
    .map((text, which) => {
      const own = `${name}-${which}`
      sheet.say(
        own,
        'display',
        texts.map((other) => (other === text ? 'inline' : 'none')),
      )
      return `<span class="${own}">${text}</span>`
    })
    .join('')
}

class Sheet {
  /** What holds in a window, by the element's name. */
  private readonly windows = new Map<string, Map<string, string>>()

  constructor(private readonly versions: readonly Version[]) {}

  /** What a property is in each version. Said once for a theme or a width if nothing else matters. */
  say(name: string, property: string, values: (string | undefined)[]) {
    for (const nameOf of [themeOf, widthOf, windowOf]) {
      const said = new Map(this.versions.map((version, at) => [nameOf(version), values[at]]))
      if (!this.versions.every((version, at) => said.get(nameOf(version)) === values[at])) continue
      for (const [window, value] of said) {
        if (value === undefined || unfit.test(value)) continue
        const rules = this.windows.get(window) ?? new Map<string, string>()
        this.windows.set(window, rules.set(name, `${rules.get(name) ?? ''}${property}:${value};`))
      }
      return
    }
  }

  text(): string {
    const windows = [...this.windows].map(([window, rules]) => {
      const said = [...rules].map(([name, rule]) => `#kept .${name}{${rule}}`)
      return `@media ${window}{${said.join('')}}`
    })
    const shown = `#kept{display:none}@media ${this.versions.map(windowOf).join(',')}{#kept{display:flex}}`
    return [shown, this.versions[0]?.css, ...windows].join('\n')
  }
}

const themeOf = ({ isDark }: Version) => `(prefers-color-scheme:${isDark ? 'dark' : 'light'})`
// Some phones are a fraction of a point wider than they say.
const widthOf = ({ from, to }: Version) => `(min-width:${from}px) and (max-width:${to}.98px)`
const windowOf = (version: Version) => `${themeOf(version)} and ${widthOf(version)}`
