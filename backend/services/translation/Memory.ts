import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Story } from '../../content/types'
import { storyTexts } from './storyTexts'

const folder = join(__dirname, 'memory')
const tag = /<[^>]*>/
const barBehindMark = / \|(?: |$)/
const longestPhrase = 400

/**
 * What was once translated by hand into one language. Its files hold stories, each under its number with its texts line by
 * line, for as far as the translator has come; `words.txt` holds all else, a Spanish text and its translation in a line.
 * There `{}` stands for any words, and in Spanish `{0}` for a number: "Redacción {}|{} newsroom", "{0} de {0}|{} of {}".
 */
export class Memory {
  private readonly known = new Map<string, string>()
  private readonly patterns: { spanish: RegExp; translation: string }[] = []

  constructor(language: string, stories: readonly Story[]) {
    const byId = new Map(stories.map((story) => [String(story.id), story]))
    const path = join(folder, language)
    for (const name of existsSync(path) ? readdirSync(path).sort() : []) {
      const text = readFileSync(join(path, name), 'utf8').trim()
      if (name === 'words.txt') for (const line of text.split('\n')) this.learnWords(line)
      else
        for (const part of text.split('\n\n')) {
          const [id = '', ...lines] = part.split('\n')
          const story = byId.get(id)
          if (!story) throw new Error(`${language}/${name}: there is no story ${id}`)
          this.learnStory(story, lines)
        }
    }
  }

  get isEmpty(): boolean {
    return this.known.size === 0
  }

  /** As every translator it gives back what it doesn't know. */
  translate(text: string): string {
    const wanted = keyOf(text)
    // "En vivo | Avanza la remoción": a mark and a headline. The mark is also asked for alone, with its bar.
    const parts = text.split(barBehindMark)
    if (parts.length > 1)
      return parts
        .map((part) => this.translate(part))
        .join(' | ')
        .trimEnd()
    return this.known.get(wanted) ?? this.byPattern(wanted) ?? this.inTwo(wanted) ?? text
  }

  private byPattern(text: string): string | undefined {
    if (text.length > longestPhrase) return undefined
    for (const { spanish, translation } of this.patterns) {
      const words = spanish.exec(text)?.slice(1)
      if (words) return translation.replaceAll('{}', () => this.translate(words.shift() ?? ''))
    }
    return undefined
  }

  /** A caption and whose picture it is, say: two texts, one after the other. */
  private inTwo(text: string): string | undefined {
    if (text.length > longestPhrase) return undefined
    for (let cut = text.indexOf(' '); cut >= 0; cut = text.indexOf(' ', cut + 1)) {
      const [first, second] = [this.known.get(text.slice(0, cut)), this.known.get(text.slice(cut + 1))]
      if (first !== undefined && second !== undefined) return `${first} ${second}`
    }
    return undefined
  }

  private learnWords(line: string) {
    const [spanish = '', translation] = line.split('|')
    if (translation === undefined) throw new Error(`no translation of "${line}"`)
    if (!/\{0?\}/.test(spanish)) this.known.set(keyOf(spanish), translation)
    else this.patterns.push({ spanish: patternOf(spanish), translation })
  }

  private learnStory(story: Story, lines: readonly string[]) {
    const texts = storyTexts(story)
    if (lines.length > texts.length) throw new Error(`story ${story.id} has fewer texts than its translation`)
    for (const [place, line] of lines.entries()) this.learn(texts[place]!, line, story.id)
  }

  /** Whoever asks sends the words between two tags, never a whole paragraph with its tags. */
  private learn(spanish: string, translation: string, id: number) {
    const runs = spanish.split(tag)
    const translated = translation.split(tag)
    if (runs.length !== translated.length) throw new Error(`story ${id}: other tags in "${translation}"`)
    for (const [place, run] of runs.entries()) this.known.set(keyOf(run), translated[place]!.trim())
  }
}

const keyOf = (text: string) => text.replace(/\s+/g, ' ').trim()

function patternOf(spanish: string): RegExp {
  const written = spanish.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
  return new RegExp(`^${written.replaceAll('\\{\\}', '(.+?)').replaceAll('\\{0\\}', '(\\d+)')}$`)
}
