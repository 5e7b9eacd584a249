import { makeAutoObservable } from 'mobx'
import { moveItem } from '@/ui/lists/carryRow'
import type { MenuHomeProvider } from '../MenuHomeProvider'
import { expressItem, isExpress, isFixedItem, isSameItem, type MenuItem } from '../model/MenuItem'
import { isCustomizedMenu, renumbered, stripOf, visibleItemsOf } from '../model/strip'
import { applySnapshot, buildSnapshot } from '../model/stripSnapshot'

type Menu = Pick<MenuHomeProvider, 'items' | 'sourceMenu' | 'hasExpressVideo' | 'applyPersonalization'>

/** The section strip while the reader changes it. Nothing of it holds before it is applied. */
export class SectionBarDraft {
  /** Nothing until the reader changes something. */
  private changed: readonly MenuItem[] | undefined = undefined
  private isApplying = false

  constructor(private readonly menu: Menu) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  private get items(): readonly MenuItem[] {
    return this.changed ?? this.menu.items
  }

  /** They stand first, whatever the reader does. */
  get fixed(): MenuItem[] {
    const fixed = this.items.filter(isFixedItem)
    if (this.menu.hasExpressVideo && !fixed.some(isExpress)) fixed.splice(1, 0, expressItem)
    return fixed
  }

  get movable(): MenuItem[] {
    return this.items.filter((item) => !isFixedItem(item))
  }

  /** The strip as it would be. */
  get preview(): MenuItem[] {
    const { items, menu } = this
    const isOrderCustomized = isCustomizedMenu(items, stripOf(menu.sourceMenu))
    return visibleItemsOf(items, { isOrderCustomized, hasExpress: menu.hasExpressVideo })
  }

  toggle(item: MenuItem) {
    this.change(
      this.movable.map((each) =>
        isSameItem(each, item)
          ? { ...each, isSelectedForPersonalization: !each.isSelectedForPersonalization }
          : each,
      ),
    )
  }

  /** By their places among those that can be moved. */
  move(from: number, to: number) {
    this.change(moveItem(this.movable, from, to))
  }

  /** Everything as the newsroom has it. */
  restore() {
    this.changed = stripOf(this.menu.sourceMenu)
  }

  /** The newsroom has added or dropped sections meanwhile: what the reader did with the others stands. */
  followMenu() {
    if (this.changed) this.changed = applySnapshot(stripOf(this.menu.sourceMenu), buildSnapshot(this.changed))
  }

  /** False when it is under way already. */
  async apply(): Promise<boolean> {
    if (this.isApplying) return false
    this.isApplying = true
    await this.menu.applyPersonalization(this.items).finally(() => {
      this.isApplying = false
    })
    return true
  }

  private change(movable: readonly MenuItem[]) {
    this.changed = renumbered([...this.items.filter(isFixedItem), ...movable])
  }
}
