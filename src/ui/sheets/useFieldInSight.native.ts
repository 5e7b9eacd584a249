import { type RefAttributes, useRef } from 'react'
import { type ScrollViewInstance, type ScrollViewProps, TextInput } from 'react-native'
import { space } from '@/ui/theme'

/** When the keyboard takes a part of a list, the field that is written in scrolls into what is left. */
export function useFieldInSight(): ScrollViewProps & RefAttributes<ScrollViewInstance> {
  const scroll = useRef<ScrollViewInstance>(null)
  const offset = useRef(0)
  return {
    ref: scroll,
    onScroll({ nativeEvent }) {
      offset.current = nativeEvent.contentOffset.y
    },
    onLayout({ nativeEvent: { layout } }) {
      const field = TextInput.State.currentlyFocusedInput()
      const content = scroll.current?.getInnerViewRef()
      if (!field || !content) return
      field.measureLayout(content, (_x, y, _width, height) => {
        const hidden = y + height + space.l - layout.height
        if (hidden > offset.current) scroll.current?.scrollTo({ y: hidden })
      })
    },
  }
}
