import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AppText } from '@/ui/text/AppText'
import { radius, useTheme } from '@/ui/theme'

interface ClubLogoProps {
  /** Of all of it: a logo doesn't grow with the letters around it. */
  width?: number
  color?: string
  ground?: string
}

/** The club's name in two lines beside its breeze. */
export function ClubLogo({ width = 86, color, ground }: ClubLogoProps) {
  const { roles, colors } = useTheme()
  const size = width * 0.185
  return (
    <View style={[styles.logo, { width, gap: width * 0.07 }]}>
      <View style={[styles.mark, { padding: width * 0.06, backgroundColor: ground ?? colors.brandGreen }]}>
        <Icon name="wind" size={width * 0.2} color="#FFFFFF" />
      </View>
      <AppText
        variant="title"
        allowFontScaling={false}
        style={{ fontSize: size, lineHeight: size * 1.05, color: color ?? roles.text }}
      >
        {'Club\nBrisala'}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  logo: { flexDirection: 'row', alignItems: 'center' },
  mark: { borderRadius: radius.pill },
})
