import { action, observable } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import { useWindowDimensions, View, type ViewInstance, type ViewProps } from 'react-native'
import { useIsPageOnTop } from '@/ui/sheets/LayerRoom'
import type { Box } from './geometry'

/** What the page on top has at its edges. Only who floats above the pages asks where it is. */
const views = new Set<ViewInstance>()
/** One more each time that a place comes, goes or grows. */
const changes = observable.box(0)
const tellChange = action(() => changes.set(changes.get() + 1))

const boxOf = (view: ViewInstance) =>
  new Promise<Box>((resolve) =>
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  )

/** Milliseconds after which it is looked again: pages glide in, and browsers tell of no view that only moves. */
const pause = 600

/**
 * A view that is there to be touched or read, at an edge of its page: what floats above all pages rests beside it.
 * Hidden from readers, it only fades.
 */
export function TouchPlace({ onLayout, ...props }: ViewProps) {
  const view = useRef<ViewInstance>(null)
  const isThere = useIsPageOnTop() && !props['aria-hidden']
  useEffect(() => {
    if (!isThere) return
    const place = view.current!
    views.add(place)
    tellChange()
    return () => {
      views.delete(place)
      tellChange()
    }
  }, [isThere])
  return (
    <View
      ref={view}
      // Android doesn't draw views that only hold others, and knows no place of theirs.
      collapsable={false}
      onLayout={(event) => {
        onLayout?.(event)
        tellChange()
      }}
      {...props}
    />
  )
}

/** Where they are in the window. For observers, which say with `foot` when the page's own foot has moved. */
export function useTouchPlaces(foot: number): readonly Box[] {
  const [boxes, setBoxes] = useState<readonly Box[]>([])
  const { width, height } = useWindowDimensions()
  const change = changes.get()
  // biome-ignore lint/correctness/useExhaustiveDependencies: they say when the places may be others
  useEffect(() => {
    let isLate = false
    const look = async () => {
      const found = (await Promise.all([...views].map(boxOf))).filter((box) => box.width * box.height > 0)
      if (!isLate) setBoxes((known) => (JSON.stringify(known) === JSON.stringify(found) ? known : found))
    }
    void look()
    const timer = setInterval(look, pause)
    return () => {
      isLate = true
      clearInterval(timer)
    }
  }, [change, foot, width, height])
  return boxes
}
