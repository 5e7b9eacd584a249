import { type Ref, useState } from 'react'
import { StyleSheet, Text, type TextInstance, type TextProps, useWindowDimensions } from 'react-native'
import { shareOfTornWord } from './shareOfTornWord'

/** Below it nobody could read anything. */
const smallest = 0.3

/** A text of which no word is ever broken inside: all of it shrinks until the longest one has room. */
export function WholeWords({ style, children, ...props }: TextProps & { ref?: Ref<TextInstance> }) {
  const { width, fontScale } = useWindowDimensions()
  const { fontSize = 14, lineHeight } = StyleSheet.flatten(style) ?? {}
  // Another text, or another room for it, begins anew.
  const occasion = [children, width, fontScale, fontSize].join()
  const [fitted, setFitted] = useState({ occasion, share: 1 })
  const share = fitted.occasion === occasion ? fitted.share : 1
  return (
    <Text
      {...props}
      // The system tells how it has broken the lines.
      onTextLayout={({ nativeEvent: { lines } }) => {
        const fitting = share * shareOfTornWord(lines.map(({ text }) => text))
        if (fitting < share && fitting > smallest) setFitted({ occasion, share: fitting })
      }}
      style={[
        style,
        share < 1 && { fontSize: fontSize * share, lineHeight: lineHeight && lineHeight * share },
      ]}
    >
      {children}
    </Text>
  )
}
