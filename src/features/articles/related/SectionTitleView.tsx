import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslation } from '@/ui/text/translation/TranslationScope'
import { space, useIsTablet, useTheme } from '@/ui/theme'

interface SectionTitleViewProps {
  title: string
  color?: string
  /** Centred over a short bar, instead of at the left under a rule. */
  underlined?: boolean
  /** Leads to the whole section. Stands beside a title that is not underlined. */
  onSeeMore?: () => void
  style?: StyleProp<ViewStyle>
}

/** The name of a section over its content. In capitals, unless articles are translated. */
export const SectionTitleView = observer(function SectionTitleView({
  title,
  color,
  underlined = false,
  onSeeMore,
  style,
}: SectionTitleViewProps) {
  const { roles } = useTheme()
  const isTablet = useIsTablet()
  const isTranslated = useTranslation()?.isEnabled ?? false
  const ink = color ?? roles.text
  const fontSize = isTablet ? 26 : 24
  const words = (
    <AppTranslatableText
      variant="title"
      role="heading"
      aria-level={2}
      forceCapitals={!isTranslated}
      style={[
        { color: ink },
        underlined ? [styles.centred, { fontSize, lineHeight: fontSize * 1.1 }] : styles.words,
      ]}
    >
      {title}
    </AppTranslatableText>
  )
  if (underlined) {
    return (
      <View style={[styles.underlined, style]}>
        {words}
        <View style={{ width: isTablet ? 110 : 86, height: 2, backgroundColor: ink }} />
      </View>
    )
  }
  return (
    <View style={[styles.row, { borderColor: roles.text }, style]}>
      {words}
      {onSeeMore && <Button kind="text" shape="pill" label="Ver más" hint={title} onPress={onSeeMore} />}
    </View>
  )
})

const styles = StyleSheet.create({
  underlined: { alignItems: 'center', gap: space.s },
  // Room for the accents of capitals, which rise above so low a line.
  centred: { textAlign: 'center', paddingTop: space.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 44, borderTopWidth: 2 },
  words: { flex: 1 },
})
