import { type Ref, useCallback, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { StyleSheet, Text, type TextInstance, type TextProps, type TextStyle } from 'react-native'
import { elementOf } from '@/platform/pageElement/elementOf'

/** Both widths are rounded, and a word that is the least bit too wide would be cut. */
const almost = 0.99

/** A text of which no word is ever broken inside: all of it shrinks until the longest one has room. */
export function WholeWords({ ref, style, ...props }: TextProps & { ref?: Ref<TextInstance> }) {
  const text = useRef<TextInstance>(null)
  useImperativeHandle(ref, () => text.current!)
  const fit = useCallback(() => {
    const element = elementOf(text.current)
    if (!element) return
    element.style.zoom = ''
    const { clientWidth, scrollWidth } = element
    if (clientWidth > 0 && scrollWidth > clientWidth)
      element.style.zoom = `${(almost * clientWidth) / scrollWidth}`
  }, [])
  useLayoutEffect(fit)
  return <Text {...props} ref={text} onLayout={fit} style={[style, styles.whole]} />
}

/** Words that find no room stand out, and can be measured. */
const styles = StyleSheet.create({ whole: { minWidth: 0, wordWrap: 'normal' } as TextStyle })
