/** One entry of the section menu. Two entries are the same when both id and alias are. */
export interface MenuItem {
  title: string
  /** The section's path on the site, such as "economia/empresas". */
  alias: string
  isSection: boolean
  subMenu: readonly MenuItem[]
  /** The reader wants it in the section strip. */
  isSelectedForPersonalization: boolean
  /** Leads out of the section pages. */
  isExternal: boolean
  id: number
  /** Its place in the strip, from 1. */
  orderIndex: number
}

type Given = Pick<MenuItem, 'title' | 'alias' | 'id' | 'orderIndex'> & Partial<MenuItem>

export const createMenuItem = (given: Given): MenuItem => ({
  isSection: true,
  subMenu: [],
  isSelectedForPersonalization: true,
  isExternal: false,
  ...given,
})

export const todayAlias = 'hoy'
export const myNewsAlias = 'misnoticias'
export const expressAlias = 'en-3-minutos'
export const electionsAlias = 'politica/elecciones-colombia-2026'

/** The first two of every menu. */
export const ownEntries: readonly MenuItem[] = [
  createMenuItem({ title: 'Hoy', alias: todayAlias, id: 1, orderIndex: 1 }),
  createMenuItem({ title: 'Mis Noticias', alias: myNewsAlias, id: 2, orderIndex: 2 }),
]

export const expressItem = createMenuItem({
  title: 'En 3 minutos',
  alias: expressAlias,
  id: -3,
  orderIndex: 2,
})

/** Articles about the elections lead here, whatever the menu holds. */
export const electionsPage = createMenuItem({
  title: 'Elecciones 2026',
  alias: electionsAlias,
  id: -2026,
  orderIndex: 0,
})

export const isSameItem = (one: MenuItem, other: MenuItem) => one.id === other.id && one.alias === other.alias

export const isExpress = ({ alias }: MenuItem) => alias.trim() === expressAlias
export const isElections = ({ alias }: MenuItem) => alias.trim() === electionsAlias

/** These always stand first: nobody can move them or switch them off. */
export const isFixedItem = ({ alias }: MenuItem) =>
  [todayAlias, myNewsAlias, expressAlias].includes(alias.trim())

/** Every entry and, after it, those below it. */
export function* allItems(items: readonly MenuItem[]): Generator<MenuItem> {
  for (const item of items) {
    yield item
    yield* allItems(item.subMenu)
  }
}
