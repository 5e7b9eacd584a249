import { menu } from './menu'
import type { Press } from './Press'
import { pictureSizes } from './pictureSizes'

export interface NewsCategory {
  /** A number as text. It never changes: readers' choices are stored by it. */
  id: string
  alias: string
  name: string
  parts: NewsCategory[]
}

const sections = {
  economia: 1,
  politica: 2,
  colombia: 3,
  bogota: 4,
  'unidad-investigativa': 5,
  mundo: 6,
  salud: 7,
  justicia: 8,
  cultura: 9,
  vida: 10,
  deportes: 11,
  zonatec: 12,
  datos: 13,
} as const

/** What a reader can follow: the menu's sections of news, with their parts as "1201", "1202" … below "12". */
export const newsCategories: NewsCategory[] = Object.entries(sections).map(([alias, id]) => {
  const entry = menu.find((each) => each.alias === alias)
  return {
    id: String(id),
    alias,
    name: entry?.name ?? alias,
    parts: (entry?.options ?? []).map((part, index) => ({
      id: String(id * 100 + index + 1),
      alias: part.alias,
      name: part.name,
      parts: [],
    })),
  }
})

const all = newsCategories.flatMap((category) => [category, ...category.parts])

export function categoriesById(ids: string[]): NewsCategory[] {
  return ids.flatMap((id) => all.find((category) => category.id === id) ?? [])
}

/** The catalogue as the app reads it, each category with the picture of its newest story. */
export function categoryCatalogue({ edition, addresses }: Press) {
  const asCatalogue = ({ id, alias, name, parts }: NewsCategory): object => {
    const illustrated = edition.section(alias).find(({ picture }) => picture && !picture.upright)
    const size = illustrated?.picture && pictureSizes.card(illustrated.picture)
    return {
      _id: id,
      name,
      mobileConf: { img: size ? addresses.picture(String(illustrated.id), size) : '' },
      ...(parts.length > 0 && { subsections: parts.map(asCatalogue) }),
    }
  }
  return { data: newsCategories.map(asCatalogue) }
}
