import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { StyleSheet, Text, type TextInstance, type TextProps, type TextStyle } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'
import { fitTogether } from './fitTogether'

/** A text of which no word is ever broken inside: all of it shrinks until the longest one has room. */
export function WholeWords({ ref, style, ...props }: TextProps & { ref?: Ref<TextInstance> }) {
  const text = useRef<TextInstance>(null)
  useImperativeHandle(ref, () => text.current!)
  // Before anybody sees it.
  useLayoutEffect(() => fitTogether(elementOf(text.current), queueMicrotask))
  // Each text hears by itself that its room has changed, one after the other.
  const fit = () => fitTogether(elementOf(text.current), requestAnimationFrame)
  return <Text {...props} ref={text} onLayout={fit} style={[style, styles.whole]} />
}

/** Words that find no room stand out, and can be measured. */
const styles = StyleSheet.create({ whole: { minWidth: 0, wordWrap: 'normal' } as TextStyle })
