import { slugify } from '@/core/text/slugify'
import type { MenuItem } from '@/features/menu/model/MenuItem'
import type { MyNewsCategory } from '../data/MyNewsCategory'

/** A topic that is offered together with others: a section, or a part of the section before it. */
export interface OfferedTopic {
  id: string
  name: string
  isPart: boolean
  /** The section that is followed with it: not always the one below which the menu has it. */
  parentId?: string
}

/** Sections that have another name in addresses. */
const renamed = new Map([
  ['mundo', 'internacional'],
  ['zonatec', 'tecnologia'],
  ['zuvaduzu-daraveruzod', 'lecturas'],
])

/** The section of an article, as its address names it. */
export function articleSection(url: string): string | undefined {
  const path = url.replace(/^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i, '').replace(/[?#].*$/s, '')
  const name = path.split('/').find(Boolean)?.toLowerCase()
  return name && (renamed.get(name) ?? name)
}

/** The topic that an article belongs to. */
export function topicOfSection(
  section: string,
  categories: readonly MyNewsCategory[],
): MyNewsCategory | undefined {
  const wanted = slugify(section)
  return categories.find(({ id, name }) => slugify(id) === wanted || slugify(name) === wanted)
}

interface GroupNeeds {
  category: MyNewsCategory
  section: string | undefined
  menu: readonly MenuItem[]
  categories: readonly MyNewsCategory[]
}

/** What else a reader may want who follows this topic: its section with all parts, as the menu has them. */
export function topicGroup(needs: GroupNeeds): OfferedTopic[] {
  const group = groupOfMenu(needs)
  return group.length > 0 ? group : groupByName(needs)
}

function groupOfMenu({ category, section, menu, categories }: GroupNeeds): OfferedTopic[] {
  const names = [category.id, category.name, section]
  const wanted = new Set(names.map((name) => slugify(name ?? '')).filter(Boolean))
  const item = menu.find(({ alias, title }) => wanted.has(slugify(alias)) || wanted.has(slugify(title)))
  if (!item) return []
  // Several sections may have a part of the same name: here this section's is meant.
  const nearestFirst = [
    category,
    ...categories.filter(({ parentId }) => parentId === category.id),
    ...categories,
  ]
  const bySlug = new Map(nearestFirst.reverse().map((each) => [slugify(each.name), each]))
  for (const each of categories) bySlug.set(slugify(each.id), each)
  const offer = ({ alias, title }: MenuItem, above?: OfferedTopic): OfferedTopic => {
    const known = bySlug.get(slugify(alias)) ?? bySlug.get(slugify(title))
    // Without news of its own it still has notifications.
    const { id, name, parentId } = known ?? { id: alias || title, name: title, parentId: above?.id }
    return { id, name, isPart: above !== undefined, parentId }
  }
  const first = offer(item)
  const offered = [first, ...item.subMenu.map((below) => offer(below, first))]
  return offered.filter(
    ({ id }, index) => id !== '' && offered.findIndex((other) => other.id === id) === index,
  )
}

const mostWithoutName = 8
const hasLetters = /[a-z]/

function groupByName({ category, section, categories }: GroupNeeds): OfferedTopic[] {
  const wanted = slugify(category.name || section || '')
  const isRelated = (text: string) => {
    const slug = slugify(text)
    // Most ids are numbers, and "Mundial 2026" has some of them in its name.
    return hasLetters.test(slug) && (slug.includes(wanted) || wanted.includes(slug))
  }
  const related = categories.filter(({ id, name }) => isRelated(id) || isRelated(name))
  const found =
    wanted === '' ? categories.slice(0, mostWithoutName) : related.length > 0 ? related : [category]
  return categories.length === 0
    ? []
    : found.map(({ id, name, parentId }) => ({ id, name, isPart: parentId !== undefined, parentId }))
}
