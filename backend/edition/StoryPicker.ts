import type { Story } from '../content/types'

/** Fills the boards of one page: fresh stories first, and a story twice on the page only when the paper has no more. */
export class StoryPicker {
  private readonly placed = new Set<Story>()

  take(count: number, from: Story[]): Story[] {
    const again = from.filter((story) => this.placed.has(story))
    return this.place(varied([...this.fresh(from), ...again], count))
  }

  takeFresh(count: number, from: Story[]): Story[] {
    return this.place(varied(this.fresh(from), count))
  }

  /** A mixed front: no more than two stories of one section. */
  takeMixed(count: number, from: Story[]): Story[] {
    const perSection = new Map<string, number>()
    const mixed = this.fresh(from).filter((story) => {
      const section = story.section.split('/')[0] ?? ''
      const already = perSection.get(section) ?? 0
      perSection.set(section, already + 1)
      return already < 2
    })
    return this.place(varied(mixed, count))
  }

  private fresh(from: Story[]): Story[] {
    return from.filter((story) => !this.placed.has(story))
  }

  private place(stories: Story[]): Story[] {
    for (const story of stories) this.placed.add(story)
    return stories
  }
}

/** The first stories, but none whose picture shows the same as one before it while there are others. */
function varied(stories: Story[], count: number): Story[] {
  const scenes = new Set<string>()
  const isNew = ({ picture }: Story) => {
    if (!picture) return true
    const isFirst = !scenes.has(picture.scene)
    scenes.add(picture.scene)
    return isFirst
  }
  const first = stories.filter(isNew)
  const others = stories.filter((story) => !first.includes(story))
  return [...first, ...others].slice(0, count)
}
