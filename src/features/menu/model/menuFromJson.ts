import { isJsonObject, trimmedText } from '@/core/text/json'
import { stringOr } from '@/features/news/model/jsonValues'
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
  const { data } = json
  if (!Array.isArray(data)) throw new UnusableMenu('invalid_menu_data')
  if (data.length === 0) throw new UnusableMenu('empty_menu_payload', 0)
  const items = data.flatMap((entry, index) => (isJsonObject(entry) ? [itemFromJson(entry, index + 2)] : []))
  if (items.length === 0) throw new UnusableMenu('empty_menu_sections_after_mapping', data.length)
  return [...ownEntries, ...items]
}

function itemFromJson(entry: Record<string, unknown>, id: number): MenuItem {
  const alias = stringOr(entry.alias)
  const type = stringOr(entry.type).trim()
  const options = Array.isArray(entry.options) ? entry.options : []
  return createMenuItem({
    title: menuTitle(stringOr(entry.name), alias),
    alias,
    isSection: type === '' || type.toLowerCase() === 'section',
    subMenu: options.flatMap((option, place) =>
      isJsonObject(option) && trimmedText(option.alias) !== '' ? [itemFromJson(option, place)] : [],
    ),
    isExternal: entry.external === true,
    id,
    orderIndex: id,
  })
}
