import { StyleSheet, View } from 'react-native'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useGrowth } from '@/ui/text/useGrowth'
import { radius, useScreen, useTheme } from '@/ui/theme'
import { useTwoColumns } from './useTwoColumns'

interface SectionLabelProps {
  text: string
  /** Of the bulletin, from 1. */
  number?: number
  /** Over a whole column, for a long text. */
  isWide?: boolean
}

/** The tab over each part of the results. */
export function SectionLabel({ text, number = 0, isWide = false }: SectionLabelProps) {
  const { roles, isDark } = useTheme()
  const { width } = useScreen()
  const isTight = width < (useTwoColumns() ? 920 : 430)
  const growth = useGrowth()
  const [ground, ink] = isDark ? [roles.accentSoft, roles.onAccentSoft] : ['#D3E5FF', '#3A3A3A']
  const title = useTranslated(text).toUpperCase()
  return (
    <View style={[styles.tab, isWide ? styles.wide : { width: 277 * growth }, { backgroundColor: ground }]}>
      <AppText
        role="heading"
        aria-level={3}
        variant="kicker"
        style={[styles.text, isWide && isTight && styles.tight, { color: ink }]}
      >
        {number < 1 ? title : `${title} #${number}`}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  tab: {
    alignSelf: 'center',
    maxWidth: '100%',
    paddingVertical: 1.5,
    paddingHorizontal: 6,
    borderTopLeftRadius: radius.s,
    borderTopRightRadius: radius.s,
  },
  wide: { alignSelf: 'stretch' },
  text: { ...font('IBMPlexSans', 700), fontSize: 13, textAlign: 'center', letterSpacing: 2 },
  tight: { fontSize: 12, letterSpacing: 0.5 },
})
