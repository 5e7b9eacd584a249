import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { growsFrom } from '@/ui/layout/growsFrom'
import { font } from '@/ui/text/fonts'
import { longestWord } from '@/ui/text/longestWord'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useTheme } from '@/ui/theme'
import { Headline } from './cards/parts/Headline'
import { usePageColumn } from './usePageColumn'

const size = 22

/**
 * A board's title under its rule, with what belongs beside it, or below where letters are large. A board without a name
 * has the rule alone.
 */
export function BoardHeading({ title, children }: { title: string; children?: ReactNode }) {
  const { roles } = useTheme()
  const { width } = usePageColumn()
  const word = longestWord(title, size * useGrowth())
  const fontSize = size * Math.min(1, width / word)
  return (
    <View
      style={[
        styles.heading,
        title === '' ? [styles.bare, { borderColor: roles.divider }] : { borderColor: roles.text },
      ]}
    >
      {title !== '' && (
        <View accessible role="heading" aria-level={2} style={growsFrom(word)}>
          <Headline text={title} style={[styles.text, { fontSize, lineHeight: fontSize * 1.2 }]} />
        </View>
      )}
      {children && <View style={styles.controls}>{children}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    alignItems: 'center',
    borderTopWidth: 2,
    paddingTop: space.m,
    // The same for all boards, whether they begin with a picture or with the words of a list.
    marginBottom: space.l,
  },
  controls: { flexDirection: 'row', alignItems: 'center' },
  bare: { paddingTop: 0 },
  text: font('PublicoHeadline', 800),
})
