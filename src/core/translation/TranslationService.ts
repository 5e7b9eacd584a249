import { log } from '@/core/diagnostics/log'
import { decodeEntities } from '@/core/text/entities'
import type { FirstTexts } from './FirstTexts'
import { applyFixedRendering, applyProperNameGlossary, withSampleFigure } from './fixedRenderings'
import { asHtml, htmlPieces, readableAttributes, withAttributes } from './htmlPieces'
import { isKeptFromTranslator } from './keepFromTranslator'
import { isTranslatableText, splitBlanks } from './preparation'
import { type AskTranslator, TranslatorLine } from './TranslatorLine'

/** What a long visit reads comes to about a quarter of it. */
const mostKept = 4_000
const lineBreak = /\r?\n|(?:\\r)?\\n/
/** Without any of these, HTML is read like a plain text. */
const markup = /[<&\r\n]/
/** "Autor: Ana Ríos", "Foto: AFP": a name is the same in every language. A desk of the newsroom is none. */
const signature = /^(autor|foto|ilustración): (?!redacción)(.+)$/i

/** A text in the other language, and whether that is all that can be had of it. */
interface Rendering {
  readonly text: string
  readonly isWhole: boolean
}

/**
 * Turns the paper's Spanish into another language. Whatever goes wrong, its callers get the Spanish text; what was
 * translated once is known from then on, and texts that are already on their way are not asked for twice.
 */
export class TranslationService {
  private readonly known = new Map<string, string>()
  private readonly onTheirWay = new Map<string, Promise<Rendering>>()
  private readonly line: TranslatorLine
  /** Among the first texts is one that the device doesn't keep yet. */
  private hasNews = false

  constructor(
    ask: AskTranslator,
    private readonly first?: FirstTexts,
  ) {
    this.line = new TranslatorLine(ask)
  }

  /** Observable. True while the translator is out of reach: texts that are not yet translated stay in Spanish meanwhile. */
  get remoteFallback(): boolean {
    return this.line.isSuspended
  }

  async translate(target: string, text: string): Promise<string> {
    return (await this.render(target, text)).text
  }

  async translateHtml(target: string, html: string): Promise<string> {
    if (!markup.test(html)) return this.translate(target, html)
    return (await this.once(`html ${target}::${html}`, () => this.renderHtml(target, html))).text
  }

  /** What can be had without asking anybody. */
  lookupCached(target: string, text: string): string | undefined {
    if (text.trim().length < 2) return text
    const fixed = applyFixedRendering(target, text)
    if (fixed !== undefined) return fixed
    const sampled = withSampleFigure(text)
    const key = `${target}::${sampled?.asked ?? text}`
    this.first?.noteShown(key)
    const known = this.known.get(key)
    return known && sampled ? sampled.fill(known) : known
  }

  lookupCachedHtml(target: string, html: string): string | undefined {
    return markup.test(html) ? this.known.get(`html ${target}::${html}`) : this.lookupCached(target, html)
  }

  /** Done when all is there that has been asked for. */
  async settled(): Promise<void> {
    while (this.onTheirWay.size > 0) await Promise.all(this.onTheirWay.values())
  }

  /** Another language begins, with what is known of it from the last visit. */
  clearCaches() {
    this.known.clear()
    this.onTheirWay.clear()
    this.line.forget()
    for (const [key, text] of this.first?.begin() ?? []) this.known.set(key, text)
  }

  /** The next reader of the device begins anew. */
  forgetFirst() {
    this.first?.forget()
  }

  private async render(target: string, text: string): Promise<Rendering> {
    const known = this.lookupCached(target, text) ?? (isKeptFromTranslator(text) ? text : undefined)
    if (known !== undefined) return { text: known, isWhole: true }
    const sampled = withSampleFigure(text)
    const asked = sampled?.asked ?? text
    const rendering = await this.once(`${target}::${asked}`, () => this.renderLines(target, asked))
    if (!sampled) return rendering
    return { text: rendering.isWhole ? sampled.fill(rendering.text) : text, isWhole: rendering.isWhole }
  }

  /** Only what is whole is kept: the rest is tried again when it is next shown. */
  private async once(key: string, work: () => Promise<Rendering>): Promise<Rendering> {
    const known = this.known.get(key)
    if (known !== undefined) return { text: known, isWhole: true }
    const running = this.onTheirWay.get(key)
    if (running) return running
    const rendering = work()
    this.onTheirWay.set(key, rendering)
    const done = await rendering
    // After a change of language somebody else may be asking under this key.
    if (this.onTheirWay.get(key) !== rendering) return done
    this.onTheirWay.delete(key)
    if (done.isWhole) this.keep(key, done.text)
    return done
  }

  private keep(key: string, text: string) {
    if (this.known.size >= mostKept) this.known.delete(this.known.keys().next().value!)
    this.known.set(key, text)
    if (this.first?.has(key)) this.hasNews = true
    if (!this.hasNews || this.onTheirWay.size > 0) return
    this.hasNews = false
    this.first?.keep(this.known)
  }

  private async renderLines(target: string, text: string): Promise<Rendering> {
    const lines = decodeEntities(text).split(lineBreak)
    const rendered = await Promise.all(lines.map((line) => this.renderLine(target, line)))
    const isWhole = rendered.every((line) => line !== undefined)
    if (rendered.every((line) => line === undefined)) return { text, isWhole }
    return { text: rendered.map((line, place) => line ?? lines[place]!).join('\n'), isWhole }
  }

  private async renderLine(target: string, line: string): Promise<string | undefined> {
    if (!isTranslatableText(line)) return line
    const [, label, name] = signature.exec(line) ?? []
    if (label) {
      const { text, isWhole } = await this.render(target, label)
      return isWhole ? `${text}: ${name}` : undefined
    }
    const [before, core, after] = splitBlanks(line)
    const answer = (await this.line.translate(target, core))?.trim()
    if (answer === undefined) return undefined
    return `${before}${applyProperNameGlossary(core, target, answer) || core}${after}`
  }

  /** The tags stay, the texts between them and what they say to readers change. */
  private async renderHtml(target: string, html: string): Promise<Rendering> {
    const pieces = htmlPieces(html)
    const texts = pieces.flatMap(({ written, text }) =>
      text === undefined ? readableAttributes(written) : text,
    )
    const renderings = new Map<string, string>()
    let isWhole = true
    await Promise.all(
      [...new Set(texts)].filter(isTranslatableText).map(async (text) => {
        const rendering = await this.render(target, text)
        renderings.set(text, rendering.text)
        isWhole &&= rendering.isWhole
      }),
    )
    const translated = (text: string) => renderings.get(text) ?? text
    const parts = pieces.map(({ written, text }) => {
      if (text === undefined) return withAttributes(written, translated)
      return translated(text) === text ? written : asHtml(translated(text))
    })
    if (!isWhole) log.debug(`[KV-TRANSLATION][Service] html_partly_translated len=${html.length}`)
    return { text: parts.join(''), isWhole }
  }
}
