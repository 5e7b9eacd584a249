import { expressItem, isElections, isExpress, isFixedItem, type MenuItem } from './MenuItem'
import { normaliseTitle } from './titles'

/** These have places of their own in the app, or none at all. */
const leftOut = new Set(['ultimas noticias', 'especiales', 'kv play', 'boletines', 'version impresa'])

const belongsInStrip = (item: MenuItem) =>
  item.isSection &&
  !item.isExternal &&
  !leftOut.has(normaliseTitle(item.title)) &&
  (item.alias !== '' || item.subMenu.length === 0)

export const renumbered = (items: readonly MenuItem[]): MenuItem[] =>
  items.map((item, index) => ({ ...item, orderIndex: index + 1 }))

/** The strip as the newsroom orders it: every section once, switched on. */
export function stripOf(menu: readonly MenuItem[]): MenuItem[] {
  const sections = menu.filter(belongsInStrip)
  const names = sections.map(nameInStrip)
  return renumbered(sections.filter((_, index) => names.indexOf(names[index]!) === index)).map((item) => ({
    ...item,
    isSelectedForPersonalization: true,
  }))
}

/**
 * What the strip shows, in order. An order that the reader made holds; else the elections stand right behind our
 * own first entries.
 */
export function visibleItemsOf(
  items: readonly MenuItem[],
  { isOrderCustomized, hasExpress }: { isOrderCustomized: boolean; hasExpress: boolean },
): MenuItem[] {
  let visible = items
    .filter((item) => item.isSelectedForPersonalization)
    .sort((one, other) => one.orderIndex - other.orderIndex)
  if (hasExpress && visible.length > 0) {
    visible = visible.filter((item) => !isExpress(item))
    visible.splice(1, 0, expressItem)
  }
  if (!isOrderCustomized) moveElections(visible, hasExpress ? 3 : 2)
  return renumbered(visible)
}

function moveElections(items: MenuItem[], place: number) {
  const index = items.findIndex(isElections)
  if (index < 0 || place >= items.length) return
  const [elections] = items.splice(index, 1)
  items.splice(place, 0, elections!)
}

/** What the reader can order and switch off. */
export const personalisableEntries = (items: readonly MenuItem[]) =>
  items.filter((item) => !isFixedItem(item) && item.isSection && !item.isExternal)

/** Some pages of the site have nothing but their title in the menu. */
export const nameInStrip = ({ alias, title }: MenuItem) => (alias.trim() || title).toLowerCase()

const sameOrder = (one: readonly MenuItem[], other: readonly MenuItem[]) =>
  one.length === other.length && one.every((item, index) => nameInStrip(item) === nameInStrip(other[index]!))

/** The reader's strip is the newsroom's: nothing needs to be remembered. */
export function isDefaultPersonalization(items: readonly MenuItem[], source: readonly MenuItem[]): boolean {
  const entries = personalisableEntries(items)
  return (
    sameOrder(entries, personalisableEntries(source)) &&
    entries.every((item) => item.isSelectedForPersonalization)
  )
}

/** The sections that the reader kept stand in another order than the newsroom's. */
export function isCustomizedMenu(items: readonly MenuItem[], source: readonly MenuItem[]): boolean {
  const kept = personalisableEntries(items).filter((item) => item.isSelectedForPersonalization)
  const names = new Set(kept.map(nameInStrip))
  return !sameOrder(
    kept,
    personalisableEntries(source).filter((item) => names.has(nameInStrip(item))),
  )
}
