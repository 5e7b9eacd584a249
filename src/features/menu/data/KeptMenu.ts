import { isJsonObject, parseJsonLeniently } from '@/core/text/json'
import type { KeptText } from '@/platform/keptText/KeptText'
import { createMenuItem, type MenuItem } from '../model/MenuItem'

/** The last menu that the newsroom sent, to be there at once at the next start. */
export class KeptMenu {
  constructor(private readonly text: KeptText) {}

  /** Nothing when there is none that can be used. */
  read(): MenuItem[] | undefined {
    const items = itemsFrom(parseJsonLeniently(this.text.read() ?? ''))
    return items.length > 0 ? items : undefined
  }

  write(menu: readonly MenuItem[]) {
    this.text.write(JSON.stringify(menu))
  }
}

/** Another version of the app may have written it. */
function itemsFrom(value: unknown): MenuItem[] {
  if (!Array.isArray(value)) return []
  return value.filter(isMenuItem).map((item) => createMenuItem({ ...item, subMenu: itemsFrom(item.subMenu) }))
}

function isMenuItem(value: unknown): value is MenuItem {
  if (!isJsonObject(value)) return false
  const { title, alias, id, orderIndex } = value
  return [title, alias].every((text) => typeof text === 'string') && [id, orderIndex].every(Number.isFinite)
}
