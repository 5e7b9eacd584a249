import { rareSign } from './rareSign'

const named: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  shy: '\u00ad',
  iquest: '¿',
  iexcl: '¡',
  laquo: '«',
  raquo: '»',
  ldquo: '“',
  rdquo: '”',
  lsquo: '‘',
  rsquo: '’',
  hellip: '…',
  ndash: '–',
  mdash: '—',
  bull: '•',
  middot: '·',
  deg: '°',
  ordm: 'º',
  ordf: 'ª',
  euro: '€',
  pound: '£',
  cent: '¢',
  copy: '©',
  reg: '®',
  trade: '™',
  times: '×',
  plusmn: '±',
  frac12: '½',
  frac14: '¼',
  frac34: '¾',
  sup2: '²',
  sup3: '³',
  thinsp: '\u2009',
  ensp: '\u2002',
  emsp: '\u2003',
}

/** "ntilde" is "n" with its tilde, and so on for every letter. */
const accented = /^([a-zA-Z])(acute|grave|circ|tilde|uml|cedil)$/
const accents: Record<string, string> = {
  acute: '\u0301',
  grave: '\u0300',
  circ: '\u0302',
  tilde: '\u0303',
  uml: '\u0308',
  cedil: '\u0327',
}

function letterOf(name: string): string | undefined {
  const [, letter, accent = ''] = accented.exec(name) ?? []
  return letter && (letter + accents[accent]).normalize('NFC')
}

/** One pass, so that "&amp;lt;" reads "&lt;" and not "<". Unknown names stay as they are. */
export function decodeEntities(text: string): string {
  if (!text.includes('&')) return text
  return text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|([a-z\d]+));/gi, (whole, decimal, hex, name) => {
    if (name) return (Object.hasOwn(named, name) ? named[name] : (letterOf(name) ?? rareSign(name))) ?? whole
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16)
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : ''
  })
}
