import { type Ref, useState } from 'react'
import { StyleSheet, Text, type TextInstance, type TextProps, useWindowDimensions } from 'react-native'
import { shareOfTornWord } from './shareOfTornWord'

/** Below it nobody could read anything. */
const smallest = 0.3
/** Besides blanks, what Android puts in place of the letters that have no room. */
const noWords = /\s+|…\s*$/g

/** A text of which no word is ever broken inside: all of it shrinks until the longest one has room. */
export function WholeWords({ style, ...props }: TextProps & { ref?: Ref<TextInstance> }) {
  const { width, fontScale } = useWindowDimensions()
  const { fontSize = 14, lineHeight } = StyleSheet.flatten(style) ?? {}
  // Another room begins anew.
  const room = [width, fontScale, fontSize].join()
  const [fitted, setFitted] = useState({ room, words: '', share: 1 })
  const share = fitted.room === room ? fitted.share : 1
  return (
    <Text
      {...props}
      // The system tells how it has broken the lines, and what they say: a translation comes without a word to this text.
      onTextLayout={({ nativeEvent }) => {
        const lines = nativeEvent.lines.map(({ text }) => text)
        const words = lines.join('').replace(noWords, '')
        if (share < 1 && !isSameText(words, fitted.words)) return setFitted({ room, words, share: 1 })
        const fitting = share * shareOfTornWord(lines)
        if (fitting < share && fitting > smallest) setFitted({ room, words, share: fitting })
      }}
      style={[
        style,
        share < 1 && { fontSize: fontSize * share, lineHeight: lineHeight && lineHeight * share },
      ]}
    />
  )
}

/** Where lines are numbered, smaller letters show more of it. */
const isSameText = (one: string, other: string) => one.startsWith(other) || other.startsWith(one)
