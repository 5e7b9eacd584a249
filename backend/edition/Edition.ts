import type { Author, Cartoon, Story } from '../content/types'
import { menuEntry } from './menu'

export interface Content {
  stories: Story[]
  authors: Author[]
  cartoons: Cartoon[]
}

const hour = 3_600_000
const leastInSection = 24
/** Who reads about cycling wants no tennis below it. */
const leastInSport = 4
const journalism = new Set<Story['kind']>(['article', 'gente', 'video'])

/** Today's paper: everything written, dated from now. */
export class Edition {
  private readonly byId: Map<number, Story>
  private readonly authorsBySlug: Map<string, Author>
  private readonly newestFirst: Story[]
  private readonly presses: number

  constructor(
    readonly content: Content,
    now: Date,
  ) {
    this.byId = new Map(content.stories.map((story) => [story.id, story]))
    this.authorsBySlug = new Map(content.authors.map((author) => [author.slug, author]))
    this.newestFirst = [...content.stories].sort((one, other) => one.hoursAgo - other.hoursAgo)
    // Dated from the full hour, so that a list and the article opened from it give the same time.
    this.presses = Math.floor(now.getTime() / hour) * hour
  }

  /** Seconds since 1970, as the feeds write dates. */
  published({ hoursAgo }: { hoursAgo: number }): number {
    return Math.round((this.presses - hoursAgo * hour) / 1000)
  }

  story(id: number): Story | undefined {
    return this.byId.get(id)
  }

  cartoon(id: number): Cartoon | undefined {
    return this.content.cartoons.find((cartoon) => cartoon.id === id)
  }

  author(slug: string): Author | undefined {
    return this.authorsBySlug.get(slug)
  }

  authorsOf(story: Story): Author[] {
    return story.authors.flatMap((slug) => this.author(slug) ?? [])
  }

  /** News of every section, newest first. */
  latest(): Story[] {
    return this.newestFirst.filter(
      (story) => journalism.has(story.kind) && !story.isShort && !story.isUnlisted,
    )
  }

  opinion(): Story[] {
    return this.newestFirst.filter((story) => !journalism.has(story.kind))
  }

  /** Long and short films, upright and wide. */
  videos(): Story[] {
    return this.newestFirst.filter((story) => story.videoSeconds !== undefined)
  }

  /** What is told in minutes, on a wide screen. */
  longFilms(): Story[] {
    return this.videos().filter((story) => !story.isShort)
  }

  /** What was written for a section and the ones below it. */
  ownOf(section: string): Story[] {
    const source = section === 'opinion' || section.startsWith('opinion/') ? this.opinion() : this.latest()
    return source.filter((story) =>
      [story.section, ...(story.alsoIn ?? [])].some((each) => isWithin(each, section)),
    )
  }

  /** A section's list: its own stories, then the ones of its parent and its kin when it has too few. */
  section(section: string): Story[] {
    if (section === 'ultimas-noticias') return this.latest()
    const stories = new Set(this.ownOf(section))
    const parent = section.includes('/') ? section.slice(0, section.lastIndexOf('/')) : undefined
    const least = parent === 'deportes' ? leastInSport : leastInSection
    const lenders = [
      ...(parent ? [parent] : []),
      ...(menuEntry(section)?.kin ?? []),
      ...((parent && menuEntry(parent)?.kin) || []),
    ]
    for (const lender of lenders) {
      for (const story of this.ownOf(lender)) {
        if (stories.size >= least) return [...stories]
        stories.add(story)
      }
    }
    return [...stories]
  }

  /** Stories to read next: the ones that the writer named, then the section's newest. */
  relatedTo(story: Story, count: number): Story[] {
    const named = (story.related ?? []).flatMap((id) => this.story(id) ?? [])
    const [wholeSection = ''] = story.section.split('/')
    const next = new Set([...named, ...this.section(story.section), ...this.section(wholeSection)])
    next.delete(story)
    return [...next].slice(0, count)
  }
}

function isWithin(section: string, outer: string): boolean {
  return section === outer || section.startsWith(`${outer}/`)
}
