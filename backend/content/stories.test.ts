import { readdirSync } from 'node:fs'
import { beforeAll, describe, expect, test } from 'vitest'
import { menuEntry } from '../edition/menu'
import { authors } from './authors'
import { type PictureSpec, type Story, sceneNames } from './types'

/** The travel pages have two parts that the menu doesn't list. */
const partOfTravel = /^vida\/viajar-(nacionales|internacionales)$/

const folder = new URL('./stories/', import.meta.url)

/** Every story that lies in the folder, whether the paper's index names its file or not. */
async function readStories(): Promise<Story[]> {
  const names = readdirSync(folder).filter((name) => name.endsWith('.ts') && !name.endsWith('.test.ts'))
  const modules: Record<string, Story[]>[] = await Promise.all(
    names.map((name) => import(new URL(name, folder).href)),
  )
  return modules.flatMap((each) => Object.values(each).flat())
}

const picturesOf = (story: Story): PictureSpec[] => [
  ...(story.picture ? [story.picture] : []),
  ...story.body.flatMap((block) => (block.kind === 'picture' ? [block.picture] : [])),
]

const textsOf = (story: Story): string[] =>
  story.body.flatMap((block) => (block.kind === 'paragraph' || block.kind === 'note' ? [block.html] : []))

/** What appears more than once, each time with the stories that share it. */
function shared(stories: Story[], keysOf: (story: Story) => (string | number)[]): string[] {
  const owners = new Map<string | number, number[]>()
  for (const story of stories) {
    for (const key of keysOf(story)) owners.set(key, [...(owners.get(key) ?? []), story.id])
  }
  return [...owners].filter(([, ids]) => ids.length > 1).map(([key, ids]) => `${key}: ${ids.join(', ')}`)
}

describe('the stories of the newsroom', () => {
  let stories: Story[] = []
  beforeAll(async () => {
    stories = await readStories()
  })

  test('have an id and a headline of their own', () => {
    expect(stories.length).toBeGreaterThan(0)
    expect(stories.filter(({ id }) => !/^\d{7}$/.test(String(id)))).toEqual([])
    expect(shared(stories, ({ id }) => [id])).toEqual([])
    expect(shared(stories, ({ title }) => [title])).toEqual([])
  })

  test('are signed by people who work here', () => {
    const known = new Set(authors.map(({ slug }) => slug))
    expect(known.size).toBe(authors.length)
    expect(stories.flatMap((story) => story.authors.filter((slug) => !known.has(slug)))).toEqual([])
  })

  test('stand in sections that the menu has', () => {
    const placed = stories.flatMap(({ id, section, alsoIn = [] }) =>
      [section, ...alsoIn].map((alias) => ({ id, alias })),
    )
    expect(placed.filter(({ alias }) => !menuEntry(alias) && !partOfTravel.test(alias))).toEqual([])
  })

  test('show known scenes, and never the same picture twice', () => {
    const scenes = new Set<string>(sceneNames)
    expect(stories.flatMap(picturesOf).filter(({ scene }) => !scenes.has(scene))).toEqual([])
    const look = ({ scene, mood = 'day', variant = 0 }: PictureSpec) => `${scene} ${mood} ${variant}`
    expect(shared(stories, (story) => picturesOf(story).map(look))).toEqual([])
  })

  test('lead on to stories that exist', () => {
    const ids = new Set(stories.map(({ id }) => id))
    const lost = stories.flatMap((story) => {
      const linked = textsOf(story).flatMap((html) =>
        [...html.matchAll(/href="\/[^"]*-(\d{7})"/g)].map((match) => Number(match[1])),
      )
      return [...(story.related ?? []), ...linked]
        .filter((id) => !ids.has(id) || id === story.id)
        .map((id) => `${story.id} → ${id}`)
    })
    expect(lost).toEqual([])
  })

  test('close every tag that they open', () => {
    const broken = stories.flatMap((story) =>
      textsOf(story).filter((html) => {
        const open: string[] = []
        for (const [, slash, name = ''] of html.matchAll(/<(\/?)(\w+)[^>]*>/g)) {
          if (name === 'br') continue
          if (!slash) open.push(name)
          else if (open.pop() !== name) return true
        }
        return open.length > 0
      }),
    )
    expect(broken).toEqual([])
  })
})
