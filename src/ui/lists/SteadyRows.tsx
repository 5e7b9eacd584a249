import { Component, type ReactNode, type RefObject } from 'react'

interface SteadyRowsProps {
  scroller: RefObject<HTMLElement | null>
  items: readonly unknown[]
  children: ReactNode
}

interface Landmark {
  element: Element
  top: number
}

const topOf = (element: Element) => element.getBoundingClientRect().top

/**
 * New rows may come above the reader, and others change their order: what stands at the top of the screen stays
 * there. Browsers see to this only as long as no row is moved.
 */
export class SteadyRows extends Component<SteadyRowsProps> {
  override getSnapshotBeforeUpdate(before: SteadyRowsProps): Landmark[] {
    const list = this.props.scroller.current
    // At the very top the reader wants what is new.
    if (before.items === this.props.items || !list || list.scrollTop <= 0) return []
    const { left, top, width, bottom } = list.getBoundingClientRect()
    const first = document.elementFromPoint(left + width / 2, top + 1)
    const rows = [...list.querySelectorAll('[data-row]')].filter((row) => {
      const place = row.getBoundingClientRect()
      return place.bottom > top && place.top < bottom
    })
    return [first, ...rows]
      .filter((element) => element !== null && element !== list && list.contains(element))
      .map((element) => ({ element: element!, top: topOf(element!) }))
  }

  override componentDidUpdate(_: SteadyRowsProps, __: unknown, landmarks: Landmark[]) {
    const landmark = landmarks.find(({ element }) => element.isConnected)
    const list = this.props.scroller.current
    if (landmark && list) list.scrollTop += topOf(landmark.element) - landmark.top
  }

  override render() {
    return this.props.children
  }
}
