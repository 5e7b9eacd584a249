import { plainLetters } from '@/core/text/plainLetters'
import { phraseLanguages, phrases } from './phrases'
import { splitBlanks } from './preparation'
import { renderDay } from './renderDay'

const youAre: Record<string, string> = {
  en: 'YOU ARE',
  de: 'DU BIST',
  fr: 'VOUS ÊTES',
  it: 'SEI',
  pt: 'VOCÊ É',
}

const photo: Record<string, string> = {
  en: 'Photo:',
  de: 'Foto:',
  fr: 'Photo :',
  it: 'Foto:',
  pt: 'Foto:',
  'zh-cn': '图片：',
  'zh-tw': '圖片：',
}

const among: Record<string, string> = { en: 'of', de: 'von', fr: 'sur', it: 'di', pt: 'de' }

/** Names that translators get wrong, as the Spanish text writes them. */
const properNames: Record<string, Readonly<Record<string, string>>> = {
  'zh-cn': { Ecopetrol: '哥伦比亚国家石油公司', NASA: '美国国家航空航天局', Hocol: '霍科尔' },
  'zh-tw': { Ecopetrol: '哥倫比亞國家石油公司', NASA: '美國國家航空暨太空總署', Hocol: '霍科爾' },
}

const blanks = /[\s\u00a0]+/g
const place = /^(?:lugar |noticia )?(\d+) de (\d+)$/i
const credit = /^foto:\s*(.*)$/i
const withReason = /^(Error [^:]+): (.+)$/
const tier = /^ERES\s+(.+)$/
const figures = /\d+/g
const marks = /#/g

/** A phrase however it is written: with or without accents and capitals, on one line or two, "#min" or "# min". */
const keyOf = (phrase: string) =>
  plainLetters(phrase.replace(blanks, ' ').trim()).replace(/#(?=[a-z])/g, '# ')

/** Whole paragraphs are none of them, and needn't be compared. */
const longestPhrase = 250

let rows: Map<string, readonly string[]> | undefined

function readPhrases(): Map<string, readonly string[]> {
  const found = new Map<string, readonly string[]>()
  for (const line of phrases.trim().split('\n')) {
    const [spanish = '', ...renderings] = line.split('|')
    found.set(keyOf(spanish), renderings)
  }
  return found
}

export function lookupUiPhrase(phrase: string, target: string): string | undefined {
  const column = phraseLanguages.indexOf(target)
  if (column < 0 || phrase.length > longestPhrase) return undefined
  rows ??= readPhrases()
  const rendering = rows.get(keyOf(phrase))?.[column] ?? renderFigures(phrase, rows, column)
  if (!rendering) return undefined
  return phrase.length > 1 && phrase === phrase.toUpperCase() && phrase !== phrase.toLowerCase()
    ? rendering.toUpperCase()
    : rendering
}

/** "3 audios" is known whatever the figure: the translator would be asked anew for each. */
function renderFigures(phrase: string, known: typeof rows, column: number): string | undefined {
  const found = phrase.match(figures)
  const rendering = found && known?.get(keyOf(phrase.replace(figures, '#')))?.[column]
  return rendering?.replace(marks, () => found!.shift()!)
}

/** Translators write it in figures, some in those of their own language. */
const sample = '25'
const anyFigure = /\p{Nd}+/u

/** "Hace 12 min" is another text every minute: where no column has it, the translator sees it once, with one figure for all. */
export function withSampleFigure(text: string) {
  const [figure, another] = (text.length <= longestPhrase && text.match(figures)) || []
  if (figure === undefined || another !== undefined) return undefined
  rows ??= readPhrases()
  if (!rows.has(keyOf(text.replace(figure, '#')))) return undefined
  return {
    asked: text.replace(figure, sample),
    fill: (said: string) => (anyFigure.test(said) ? said.replace(anyFigure, figure) : text),
  }
}

/** What is known of well-known texts, without asking anybody. */
export function applyFixedRendering(target: string, text: string): string | undefined {
  const [before, whole, after] = splitBlanks(text)
  if (whole === '') return undefined
  const star = whole.startsWith('*') ? '*' : ''
  const core = star ? whole.slice(1).trim() : whole
  const rendering =
    lookupUiPhrase(core, target) ??
    renderWithReason(core, target) ??
    renderTier(core, target) ??
    renderDay(core, target) ??
    renderPlace(core, target) ??
    renderPhotoCaption(core, target)
  return rendering && `${before}${star}${rendering}${after}`
}

/** What has failed, and why: to be understood just when nobody can be asked. */
function renderWithReason(core: string, target: string): string | undefined {
  const [, problem = '', reason = ''] = withReason.exec(core) ?? []
  const said = lookupUiPhrase(problem, target)
  const why = said && lookupUiPhrase(reason, target)
  return why && `${said}: ${why}`
}

function renderTier(core: string, target: string): string | undefined {
  const name = youAre[target] && tier.exec(core)?.[1]
  return name && `${youAre[target]} ${name}`
}

/** "3 de 12": another one with every page that is turned. */
function renderPlace(core: string, target: string): string | undefined {
  const [, number, count] = place.exec(core) ?? []
  return number && `${number} ${among[target] ?? '/'} ${count}`
}

/** Whose picture it is stays as it is. */
function renderPhotoCaption(core: string, target: string): string | undefined {
  const caption = credit.exec(core)?.[1]
  return caption === undefined || !photo[target] ? undefined : `${photo[target]} ${caption}`.trim()
}

export function applyProperNameGlossary(source: string, target: string, translation: string): string {
  let corrected = translation
  for (const [name, rendering] of Object.entries(properNames[target] ?? {})) {
    if (!source.includes(name) && !corrected.includes(name)) continue
    corrected = corrected.replace(new RegExp(name, 'gi'), rendering)
  }
  return corrected
}
