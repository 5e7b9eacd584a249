import { StyleSheet, View } from 'react-native'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { radius, space, useTheme } from '@/ui/theme'

/** The tab over each part of the results. */
export function SectionLabel({ text }: { text: string }) {
  const { roles } = useTheme()
  return (
    <View style={[styles.tab, { backgroundColor: roles.accentSoft }]}>
      <AppTranslatableText
        role="heading"
        aria-level={3}
        variant="kicker"
        style={[styles.text, { color: roles.onAccentSoft }]}
      >
        {text}
      </AppTranslatableText>
    </View>
  )
}

const styles = StyleSheet.create({
  tab: {
    alignSelf: 'stretch',
    paddingVertical: 6,
    paddingHorizontal: space.m,
    borderRadius: radius.s,
  },
  text: { ...font('IBMPlexSans', 700), textAlign: 'center', letterSpacing: 1 },
})
