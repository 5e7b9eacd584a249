import type { FlashListRef } from '@shopify/flash-list'
import { Component, type ReactNode, type RefObject, useMemo } from 'react'
import { View, type ViewInstance } from 'react-native'
import { rowGuard } from '@/platform/secondTap/guardTap'
import { type Landmark, type RowNotes, RowOfList } from './RowOfList'
import { useLandmark } from './useLandmark'

type Scroller = Pick<
  FlashListRef<unknown>,
  'getAbsoluteLastScrollOffset' | 'getNativeScrollRef' | 'scrollToOffset'
>

interface SteadyStoriesProps {
  list: RefObject<Scroller | null>
  landmarks: ReadonlySet<Landmark>
  items: readonly unknown[]
  children: ReactNode
}

interface Place extends Omit<Landmark, 'view'> {
  /** Below the beginning of the list, in points. */
  top: number
  bottom: number
}

interface Sight {
  offset: number
  all: readonly Place[]
  /** Those that the reader has before them, or below. */
  places: readonly Place[]
}

/** Of something that has gone by but for this much, nobody reads on. */
const rest = 40

/**
 * For phones. New rows may come above the reader, and others change what they hold: what is being read stays where it
 * stands on the screen. The list by itself keeps a row in its place, but not the story within.
 */
export class SteadyStories extends Component<SteadyStoriesProps> {
  override getSnapshotBeforeUpdate(before: SteadyStoriesProps): Sight | null {
    const offset = this.props.list.current?.getAbsoluteLastScrollOffset() ?? 0
    // At the very top the reader wants what is new.
    if (before.items === this.props.items || offset <= 0) return null
    const all = this.places
    const places = all.filter(({ bottom }) => bottom > offset + rest)
    return { offset, all, places: places.sort((one, other) => order(one) - order(other)) }
  }

  override componentDidUpdate(_: SteadyStoriesProps, __: unknown, before: Sight | null) {
    if (!before) return
    // By then the rows have found their heights, and the list has put itself right.
    requestAnimationFrame(() => {
      const { list } = this.props
      const now = this.places
      for (const { row, thing, top } of before.places) {
        const isThing = (place: Place) => place.thing === thing
        const own = now.find((place) => place.row === row && isThing(place))
        const isNew = (place: Place) =>
          !before.all.some((old) => old.row === place.row && old.thing === thing)
        // A story may have come into another row. Then the list may have kept its former one where that was.
        const same = own ?? (thing && now.find((place) => isThing(place) && isNew(place)))
        if (!same) continue
        const offset = before.offset + same.top - top
        if (!own || Math.abs(same.top - top) >= 1) list.current?.scrollToOffset({ offset, animated: false })
        return
      }
    })
  }

  private get places(): Place[] {
    const scroller = this.props.list.current?.getNativeScrollRef() as ViewInstance | null | undefined
    const places: Place[] = []
    if (!scroller) return places
    for (const { row, thing, view } of this.props.landmarks)
      view.measureLayout(scroller, (_x, top, _width, height) =>
        places.push({ row, thing, top, bottom: top + height }),
      )
    return places
  }

  override render() {
    return this.props.children
  }
}

/** From top to bottom. A row is only looked for when nothing in it is found again. */
const order = ({ thing, top }: Place) => (thing === undefined ? 1e9 : 0) + top

export function SteadyRow({ name, landmarks, kept, children }: RowNotes & { children: ReactNode }) {
  const row = useMemo(() => ({ name, landmarks, kept }), [name, landmarks, kept])
  return (
    <RowOfList value={row}>
      <WholeRow>{children}</WholeRow>
    </RowOfList>
  )
}

function WholeRow({ children }: { children: ReactNode }) {
  return (
    <View {...useLandmark()} {...rowGuard}>
      {children}
    </View>
  )
}
