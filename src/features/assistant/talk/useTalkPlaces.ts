import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { seconds } from '@/core/time/durations'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import type { Message } from './Conversation'

/** Brings a question to the top of the page: the one that was chosen in the history, or the last one. */
export function useTalkPlaces(messages: readonly Message[], target: string | undefined) {
  const scroller = useRef<ScrollViewInstance>(null)
  const places = useRef(new Map<string, number>())
  const [height, setHeight] = useState(0)
  const [highlighted, setHighlighted] = useState(target)
  const last = messages.at(-1)?.id
  const wanted = useRef<string | undefined>(undefined)
  const isFirst = useRef(true)

  const scroll = (isAnimated: boolean) => {
    const y = places.current.get(wanted.current ?? '')
    if (y !== undefined) scroller.current?.scrollTo({ y, animated: isAnimated && !prefersCalm() })
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new question moves the page
  useEffect(() => {
    wanted.current = isFirst.current && messages.some(({ id }) => id === target) ? target : last
    scroll(!isFirst.current)
    isFirst.current = false
  }, [last])
  // biome-ignore lint/correctness/useExhaustiveDependencies: only now can the last question stand at the top
  useLayoutEffect(() => scroll(false), [height > 0])
  useEffect(() => {
    const timer = setTimeout(() => setHighlighted(undefined), 3 * seconds)
    return () => clearTimeout(timer)
  }, [])

  return {
    scroller,
    height,
    setHeight,
    highlighted,
    place(id: string, y: number) {
      places.current.set(id, y)
      if (id === wanted.current) scroll(false)
    },
    /** The reader looks elsewhere: what is drawn later moves them no more. */
    letGo() {
      wanted.current = undefined
    },
  }
}
