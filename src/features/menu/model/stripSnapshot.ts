import { isJsonObject, lenientInteger, parseJsonLeniently } from '@/core/text/json'
import { isFixedItem, type MenuItem } from './MenuItem'
import { nameInStrip, personalisableEntries, renumbered } from './strip'

/** The reader's own order and choice of sections, as the device keeps it. */
export interface StripSnapshot {
  schema_version: number
  items: readonly { alias: string; position: number; selected: boolean }[]
}

const currentVersion = 1

export function buildSnapshot(items: readonly MenuItem[]): StripSnapshot {
  return {
    schema_version: currentVersion,
    items: personalisableEntries(items).map((item, index) => ({
      alias: item.alias.trim() || item.title,
      position: index + 1,
      selected: item.isSelectedForPersonalization,
    })),
  }
}

/** Nothing for a text that is no snapshot. */
export function snapshotFromText(text: string): StripSnapshot | undefined {
  const json = parseJsonLeniently(text)
  if (!isJsonObject(json)) return undefined
  const items = Array.isArray(json.items) ? json.items.filter(isJsonObject) : []
  return {
    schema_version: lenientInteger(json.schema_version, currentVersion),
    items: items.map(({ alias, position, selected }) => ({
      alias: typeof alias === 'string' ? alias : '',
      position: lenientInteger(position, 0),
      selected: selected === true,
    })),
  }
}

/** The strip in the reader's order. Sections that are new since then stand, switched on, behind the chosen ones. */
export function applySnapshot(strip: readonly MenuItem[], snapshot: StripSnapshot | undefined): MenuItem[] {
  if (snapshot?.schema_version !== currentVersion || snapshot.items.length === 0) return [...strip]
  const movable = new Map(strip.filter((item) => !isFixedItem(item)).map((item) => [nameInStrip(item), item]))
  const chosen = new Map<number, MenuItem>()
  const declined = new Map<number, MenuItem>()
  for (const { alias, position, selected } of snapshot.items) {
    const key = alias.trim().toLowerCase()
    const item = movable.get(key)
    if (!item) continue
    movable.delete(key)
    putAtFreePlace(selected ? chosen : declined, position, {
      ...item,
      isSelectedForPersonalization: selected,
    })
  }
  return renumbered([
    ...strip.filter(isFixedItem),
    ...inOrder(chosen),
    ...movable.values(),
    ...inOrder(declined),
  ])
}

function putAtFreePlace(places: Map<number, MenuItem>, position: number, item: MenuItem) {
  let place = position
  while (places.has(place)) place++
  places.set(place, item)
}

const inOrder = (places: ReadonlyMap<number, MenuItem>) =>
  [...places].sort(([one], [other]) => one - other).map(([, item]) => item)
