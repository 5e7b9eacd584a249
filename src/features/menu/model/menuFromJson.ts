import { isJsonObject, type JsonMap, listOf, textOf, trimmedText } from '@/core/text/json'
import { mapsOf, wordsOf } from '@/features/news/model/jsonValues'
import { createMenuItem, type MenuItem, ownEntries } from './MenuItem'
import { menuTitle } from './titles'

/** Why a menu that arrived can't be used. */
export class UnusableMenu extends Error {
  constructor(
    readonly reason: string,
    readonly itemCount?: number,
  ) {
    super(reason)
  }
}

/** The newsroom's menu behind our own first entries. Throws for one without a single section. */
export function menuFromJson(json: unknown): MenuItem[] {
  if (!isJsonObject(json)) throw new UnusableMenu('invalid_menu_payload')
  const data = listOf(json.data)
  if (!data) throw new UnusableMenu('invalid_menu_data')
  if (data.length === 0) throw new UnusableMenu('empty_menu_payload', 0)
  const items = data
    .flatMap((entry, index) => (isJsonObject(entry) ? [itemFromJson(entry, index + 2)] : []))
    .filter(({ title }) => title !== '')
  if (items.length === 0) throw new UnusableMenu('empty_menu_sections_after_mapping', data.length)
  return [...ownEntries, ...items]
}

function itemFromJson(entry: JsonMap, id: number): MenuItem {
  const alias = textOf(entry.alias)
  const type = trimmedText(entry.type)
  return createMenuItem({
    title: menuTitle(wordsOf(entry.name), alias),
    alias,
    isSection: type === '' || type.toLowerCase() === 'section',
    subMenu: mapsOf(entry.options)
      .map(itemFromJson)
      .filter((item) => item.title !== '' && item.alias.trim() !== ''),
    isExternal: entry.external === true,
    id,
    orderIndex: id,
  })
}
