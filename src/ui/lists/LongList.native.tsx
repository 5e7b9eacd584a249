import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { memo, type ReactElement, useCallback, useImperativeHandle, useRef, useState } from 'react'
import { RefreshControl, View } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { useEndRoom } from '@/ui/layout/FootRoom'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'
import { ListMover } from './ListMover'
import type { LongListProps } from './LongListProps'
import { listMovement } from './listMovement'
import type { Landmark } from './RowOfList'
import { SteadyRow, SteadyStories } from './SteadyStories'
import { useGoneRows } from './useGoneRows'

export type { LongListHandle } from './LongListProps'

/** The list keeps its first row in sight when others come above it. At the very top its reader wants to see what is new. */
const atTop = { autoscrollToTopThreshold: 0 }

/** Drawn anew only for new rows, not whenever the page around it is. */
export const LongList = memo(AllRows) as typeof AllRows

/** A list of any length and any mixture of rows; only those near the screen exist. */
function AllRows<Item>({
  items,
  keyOf,
  renderItem,
  header,
  footer,
  onEndReached,
  onRefresh,
  onScroll,
  label,
  ref,
}: LongListProps<Item>): ReactElement {
  const { roles } = useTheme()
  const endRoom = useEndRoom()
  const list = useRef<FlashListRef<Item>>(null)
  const [landmarks] = useState(() => new Set<Landmark>())
  const [kept] = useState(() => new Map<string, unknown>())
  const [isRefreshing, setIsRefreshing] = useState(false)
  useGoneRows(items.length)

  useImperativeHandle(ref, () => ({
    scrollTo: (offset, animated = !prefersCalm()) => list.current?.scrollToOffset({ offset, animated }),
    place: () => {
      const index = list.current?.getFirstVisibleIndex() ?? 0
      const item = items[index]
      return index > 0 && item !== undefined ? { row: keyOf(item, index), offset: 0 } : undefined
    },
    returnTo: ({ row }) => {
      const index = items.findIndex((item, position) => keyOf(item, position) === row)
      if (index >= 0) void list.current?.scrollToIndex({ index, animated: false })
    },
    reveal: (row) => {
      const index = items.findIndex((item, position) => keyOf(item, position) === row)
      const place = list.current?.getLayout(index)
      if (!list.current || !place) return
      const top = place.y + list.current.getFirstItemOffset() - list.current.getAbsoluteLastScrollOffset()
      const seen = Math.min(top + place.height, list.current.getWindowSize().height) - Math.max(top, 0)
      // Of a film, a strip is not enough to be looked at.
      if (seen < 0.35 * place.height)
        void list.current.scrollToIndex({ index, animated: !prefersCalm(), viewPosition: 0.5 })
    },
  }))

  const moveBy = useCallback((distance: number) => {
    const offset = (list.current?.getAbsoluteLastScrollOffset() ?? 0) + distance
    list.current?.scrollToOffset({ offset, animated: !prefersCalm() })
  }, [])

  const refresh = async () => {
    setIsRefreshing(true)
    try {
      await onRefresh?.()
    } finally {
      setIsRefreshing(false)
    }
  }

  return (
    <ListMover value={moveBy}>
      <SteadyStories list={list} landmarks={landmarks} items={items}>
        <FlashList
          ref={list}
          data={items as Item[]}
          keyExtractor={keyOf}
          maintainVisibleContentPosition={atTop}
          renderItem={({ item, index }) => {
            const name = keyOf(item, index)
            // With a key of its own: the list gives it the place of another row, and would leave it that one's state.
            return (
              <SteadyRow key={name} name={name} landmarks={landmarks} kept={kept}>
                {renderItem(item, index)}
              </SteadyRow>
            )
          }}
          ListHeaderComponent={header ? <View>{header}</View> : undefined}
          contentContainerStyle={endRoom > 0 ? { paddingBottom: endRoom } : undefined}
          ListFooterComponent={footer ? <View>{footer}</View> : undefined}
          onEndReached={onEndReached}
          onEndReachedThreshold={1.5}
          onScroll={(event) => {
            listMovement.tell()
            onScroll?.(event.nativeEvent.contentOffset.y)
          }}
          accessibilityLabel={useTranslated(label)}
          refreshControl={
            onRefresh && (
              <RefreshControl
                refreshing={isRefreshing}
                onRefresh={refresh}
                tintColor={roles.accent}
                colors={[roles.accent]}
              />
            )
          }
        />
      </SteadyStories>
    </ListMover>
  )
}
