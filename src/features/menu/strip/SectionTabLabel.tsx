import { StyleSheet, type TextStyle, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTheme } from '@/ui/theme'
import { isElections, type MenuItem } from '../model/MenuItem'

interface SectionTabLabelProps {
  item: MenuItem
  /** As it is shown, when that differs from the entry's own title. */
  title?: string
  style?: TextStyle
  logoHeight?: number
  lines?: number
}

/** The name of a section; the elections carry their sign. */
export function SectionTabLabel({
  item,
  title = item.title,
  style,
  logoHeight = 14,
  lines = 1,
}: SectionTabLabelProps) {
  const { roles } = useTheme()
  return (
    <View style={styles.label}>
      {/* The drawing leaves room above and below: without it, it is as high as the letters. */}
      {isElections(item) && (
        <View style={[styles.sign, { height: logoHeight }]}>
          <Icon name="vote" size={logoHeight * 1.5} color={roles.accent} />
        </View>
      )}
      <AppTranslatableText variant="label" numberOfLines={lines} keepsWords style={style}>
        {title}
      </AppTranslatableText>
    </View>
  )
}

const styles = StyleSheet.create({
  sign: { justifyContent: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 2, flexShrink: 1 },
})
