import type { Story } from '../../content/types'
import type { Edition } from '../../edition/Edition'
import { menu, sectionName } from '../../edition/menu'
import type { Archive, Found, Passage } from './Archive'
import { leansOnEarlier, termsOf } from './words'

export interface Exchange {
  question: string
  answer: string
}

export interface Answer {
  /** Cites its sources as "[doc1]", "[doc2]" … */
  text: string
  sources: Story[]
}

const knowsNothing: Answer = {
  text: 'No tengo información sobre eso en las noticias de Kovarelo.',
  sources: [],
}

/** So much of the question must stand in one story. */
const leastCoverage = 0.5
const longestExcerpt = 420

/**
 * Every sentence of an answer stands in one of its sources: nothing is made up. A question that leans on the ones before
 * it ("¿y por qué?") is understood with them.
 */
export function answerQuestion(
  archive: Archive,
  edition: Edition,
  question: string,
  earlier: readonly Exchange[],
): Answer {
  const terms = termsOf(question)
  const said = earlier.map(({ answer }) => answer).join('\n')
  const before = earlier.at(-1)

  const found = archive.find(terms).filter(({ coverage }) => coverage >= leastCoverage)
  if (before && continues(question, terms)) {
    const topic = topicOf(archive, earlier)
    const next = topic && tellMore(archive, topic, terms, said)
    if (next) return next
    // Another story may go on with it only if it is about just that: "¿y el metro?"
    const other = found.filter((each) => isAbout(each, terms))
    if (topic) return other.length > 0 ? tell(archive, other, terms, said) : knowsNothing
  }
  const known = found.filter((each) => speaksOf(archive, each, terms))
  return (
    overviewOf(edition, question, terms) ??
    (known.length > 0 ? tell(archive, known, terms, said) : knowsNothing)
  )
}

const isAbout = ({ subject }: Found, terms: readonly string[]) =>
  terms.length > 0 && terms.every((term) => subject.has(term))

/** Words that meet by chance say nothing yet: they must be what the story is about, or stand in one sentence. */
function speaksOf(archive: Archive, { subject, passages }: Found, terms: readonly string[]): boolean {
  if (terms.filter((term) => subject.has(term)).length >= terms.length / 2) return true
  if (terms.length === 1) return terms[0]!.length >= 6
  const all = archive.weightOf(terms)
  return passages.some(({ sentences }) =>
    sentences.some((sentence) => {
      const here = new Set(termsOf(sentence))
      return archive.weightOf(terms.filter((term) => here.has(term))) >= all * 0.7
    }),
  )
}

/** "¿Y por qué?", "¿cuánto cuesta eso?", "cuéntame más". */
function continues(question: string, terms: readonly string[]): boolean {
  return (
    terms.length === 0 ||
    /^\W*(?:y|pero|entonces|por qu[eé])\b/i.test(question) ||
    /\b(?:es[oea]s?|ell[ao]s?|él|allí|ahí|lo|los|les?)\b/i.test(question) ||
    terms.length === 1
  )
}

/** What the reader has been asking about: the story of the last question that could be answered by itself. */
function topicOf(archive: Archive, earlier: readonly Exchange[]): Found | undefined {
  for (const { question, answer } of earlier.toReversed()) {
    const found = archive.find(termsOf(question)).filter(({ coverage }) => coverage >= leastCoverage)
    const told = found.find(({ passages }) =>
      passages.some(({ sentences }) => sentences.some((sentence) => answer.includes(sentence))),
    )
    if (told) return told
  }
  return undefined
}

function tellMore(
  archive: Archive,
  topic: Found,
  terms: readonly string[],
  said: string,
): Answer | undefined {
  const known = terms.filter((term) => topic.passages.some((passage) => passage.terms.has(term)))
  // Somebody who asks for another thing gets no second helping of this one.
  if (terms.length > 0 && archive.weightOf(known) < archive.weightOf(terms) * 0.5) return undefined
  if (!isAbout(topic, terms) && archive.find(terms).some((each) => isAbout(each, terms))) return undefined
  const text = excerpt(archive, topic.passages.slice(1), known, said)
  return text ? { text: `${text} [doc1]`, sources: [topic.story] } : undefined
}

/** The story that fits best answers; at most two others about the same are named after it. */
function tell(archive: Archive, found: readonly Found[], terms: readonly string[], said: string): Answer {
  const [first, ...others] = found as [Found, ...Found[]]
  const tags = new Set(first.story.tags)
  const near = others
    .filter(
      (each) => terms.some((term) => each.subject.has(term)) && each.story.tags.some((tag) => tags.has(tag)),
    )
    .slice(0, 2)
  const text = excerpt(archive, first.passages.slice(1), terms, said) || first.story.summary
  return {
    text: [`${text} [doc1]`, ...near.map(({ story }, index) => brief(story, index + 2))].join('\n\n'),
    sources: [first, ...near].map(({ story }) => story),
  }
}

const brief = ({ title, summary }: Story, number: number) => `**${title}.** ${summary} [doc${number}]`

/** The sentences that fit best, from one passage, beginning with one that can stand alone. */
function excerpt(archive: Archive, passages: readonly Passage[], terms: readonly string[], said: string) {
  const fresh = passages.filter(({ sentences }) => !sentences.some((sentence) => said.includes(sentence)))
  const rated = fresh.map((passage, place) => ({
    passage,
    value: archive.weightOf(terms.filter((term) => passage.terms.has(term))) - place * 0.3,
  }))
  const best = rated.sort((one, other) => other.value - one.value)[0]?.passage
  if (!best) return ''
  const { sentences } = best
  const values = sentences.map((sentence) => {
    const here = new Set(termsOf(sentence))
    return archive.weightOf(terms.filter((term) => here.has(term)))
  })
  let start = Math.max(values.indexOf(Math.max(...values)), 0)
  while (start > 0 && leansOnEarlier(sentences[start]!)) start--
  let text = sentences[start]!
  for (const sentence of sentences.slice(start + 1)) {
    if (text.length + sentence.length > longestExcerpt) break
    text += ` ${sentence}`
  }
  return text
}

/** "¿Qué pasó hoy?", "noticias de deportes": the newest of the whole paper, or of a section. */
function overviewOf(edition: Edition, question: string, terms: readonly string[]): Answer | undefined {
  const sections = menu.filter(({ alias }) => !alias.includes('/'))
  const section = sections.find(({ alias }) => {
    const name = termsOf(sectionName(alias))
    return name.length > 0 && name.length === terms.length && name.every((term) => terms.includes(term))
  })
  const asksForNews = /qu[eé] (?:pas|ocurr|suced|hay)|noticia|titular|novedad|resum|hoy|[uú]ltim/i.test(
    question,
  )
  if (!asksForNews || (terms.length > 0 && !section)) return undefined
  const newest = (section ? edition.ownOf(section.alias) : edition.latest()).filter(
    ({ body }) => body.length > 0,
  )
  const sources: Story[] = []
  for (const story of newest) {
    const isToldAlready = sources.some(
      ({ id, related }) => story.related?.includes(id) || related?.includes(story.id),
    )
    if (sources.length < 3 && !isToldAlready) sources.push(story)
  }
  if (sources.length === 0) return undefined
  return { text: sources.map((story, index) => brief(story, index + 1)).join('\n\n'), sources }
}
