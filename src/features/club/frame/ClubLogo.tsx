import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { radius, useTheme } from '@/ui/theme'

/** The club's name beside its breeze. */
export function ClubLogo({
  color,
  size = 19,
  isInBar = false,
}: {
  color?: string
  size?: number
  isInBar?: boolean
}) {
  const { roles, colors } = useTheme()
  return (
    <View style={styles.logo}>
      <View
        style={[styles.mark, { backgroundColor: color ? 'rgba(255, 255, 255, 0.18)' : colors.brandGreen }]}
      >
        <Icon name="wind" size={size - 1} color="#FFFFFF" />
      </View>
      <AppText
        variant="title"
        allowFontScaling={!isInBar}
        style={{ fontSize: size, lineHeight: size * 1.25, color: color ?? roles.text }}
      >
        Club Brisala
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center', gap: 9 },
  mark: { padding: 6, borderRadius: radius.pill },
})
