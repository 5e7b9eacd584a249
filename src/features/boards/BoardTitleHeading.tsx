import { StyleSheet, Text, View } from 'react-native'
import { font } from '@/ui/text/fonts'
import { longestWord } from '@/ui/text/longestWord'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { space, useIsTablet, useTheme } from '@/ui/theme'
import { usePageColumn } from './usePageColumn'

const size = 18

/** A title in capitals over a lead story, with a short rule below it. */
export function BoardTitleHeading({ title }: { title: string }) {
  const { roles } = useTheme()
  const shown = useTranslated(title.trim())
  const isTablet = useIsTablet()
  const { width } = usePageColumn()
  // Capitals are wider than the letters of headlines.
  const word = longestWord(shown, 1.3 * size * useGrowth())
  const fontSize = size * Math.min(1, width / word)
  if (title.trim() === '') return null
  return (
    <View style={[styles.heading, isTablet && styles.onTablet]}>
      <Text
        role="heading"
        aria-level={2}
        style={[styles.text, { fontSize, lineHeight: fontSize * 2, color: roles.text }]}
      >
        {shown.toUpperCase()}
      </Text>
      <View style={styles.below}>
        <View style={[styles.rule, { backgroundColor: roles.text }]} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // Besides what every page leaves free above its first board.
  heading: { alignSelf: 'center', alignItems: 'center', marginTop: space.xs, marginBottom: 26 },
  onTablet: { marginTop: space.m, marginBottom: 28 },
  text: { ...font('NotoSerif', 800), textAlign: 'center' },
  /** As wide as the title. Without it phones have no width of which the rule could be a share, and don't draw it. */
  below: { alignSelf: 'stretch', alignItems: 'center' },
  rule: { width: '65%', maxWidth: 96, height: 1, opacity: 0.6 },
})
