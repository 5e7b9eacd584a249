import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import { IconButton } from '@/ui/buttons/IconButton'
import { useHeaderHeight } from '@/ui/layout/headerHeight'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { TouchPlace } from '@/ui/layout/touchPlaces'
import { useTheme } from '@/ui/theme'

interface WebAppBarProps {
  onBack: () => void
  /** One button, as wide as the arrow. */
  action?: ReactNode
}

/** Above a page of the web: the way back, and whose page it is. */
export function WebAppBar({ onBack, action }: WebAppBarProps) {
  const { roles } = useTheme()
  const { top, left, right } = useSafeInsets()
  const height = useHeaderHeight() + top
  return (
    <TouchPlace
      role="banner"
      style={[
        styles.bar,
        {
          paddingTop: top,
          paddingLeft: edge + left,
          paddingRight: edge + right,
          height,
          backgroundColor: roles.background,
          borderBottomColor: roles.divider,
        },
      ]}
    >
      <IconButton icon="back" label="Volver" size={22} onPress={onBack} />
      <View style={styles.logo}>
        <Logo height={26} color={roles.text} />
      </View>
      <View style={styles.counterpart}>{action}</View>
    </TouchPlace>
  )
}

const edge = 5

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  logo: { flex: 1, alignItems: 'center' },
  /** As wide as the arrow, so that the logo stands in the middle. */
  counterpart: { width: 44 },
})
