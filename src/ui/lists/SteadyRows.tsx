import { Component, type ReactNode, type RefObject } from 'react'
import { engine } from '@/platform/engine/engine'
import { holdAgain, holdPlace } from './holdPlace'
import type { ListPlace } from './KeptPlaces'
import { findLandmark, landmarksInSight } from './landmarks'

interface SteadyRowsProps {
  scroller: RefObject<HTMLElement | null>
  items: readonly unknown[]
  children: ReactNode
}

/**
 * New rows may come above the reader, and others change their order or what they hold: what is being read stays where
 * it stands on the screen. Browsers see to this only as long as nothing is moved.
 */
export class SteadyRows extends Component<SteadyRowsProps> {
  override getSnapshotBeforeUpdate(before: SteadyRowsProps): ListPlace[] {
    const list = this.props.scroller.current
    // At the very top the reader wants what is new.
    if (before.items === this.props.items || !list || list.scrollTop <= 0) return []
    return landmarksInSight(list)
  }

  override componentDidUpdate(_: SteadyRowsProps, __: unknown, places: ListPlace[]) {
    const list = this.props.scroller.current
    if (!list || !places[0] || holdAgain(list)) return
    for (const place of places) {
      const landmark = findLandmark(list, place)
      if (!landmark) continue
      const letGo = holdPlace(list, landmark, () => place.offset)
      // From there on the browser keeps it. Safari can't: there it is held until the reader moves the list.
      if (engine.keepsLine()) letGo()
      return
    }
  }

  override render() {
    return this.props.children
  }
}
