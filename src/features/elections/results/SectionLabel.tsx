import { StyleSheet, View } from 'react-native'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius, space, useTheme } from '@/ui/theme'

interface SectionLabelProps {
  text: string
  /** Of the bulletin, from 1. */
  number?: number
}

/** The tab over each part of the results. */
export function SectionLabel({ text, number = 0 }: SectionLabelProps) {
  const { roles } = useTheme()
  const title = useTranslated(text).toUpperCase()
  return (
    <View style={[styles.tab, { backgroundColor: roles.accentSoft }]}>
      <AppText
        role="heading"
        aria-level={3}
        variant="kicker"
        style={[styles.text, { color: roles.onAccentSoft }]}
      >
        {number < 1 ? title : `${title} #${number}`}
      </AppText>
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
