import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Entrance } from '@/ui/layout/Entrance'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'

interface SpinnerProps {
  size?: number
  color?: string
  /** Shows at once. Otherwise it comes so late that a quick answer needs none. */
  immediate?: boolean
  style?: StyleProp<ViewStyle>
}

/** For waits whose result has no shape yet. Where the shape is known, use a skeleton. */
export function Spinner({ size = 28, color, immediate = false, style }: SpinnerProps) {
  const { roles } = useTheme()
  return (
    <Entrance duration={immediate ? 100 : 700} style={[styles.place, style]}>
      <ActivityIndicator
        size={size}
        color={color ?? roles.accent}
        accessibilityLabel={useTranslated('Cargando')}
      />
    </Entrance>
  )
}

const styles = StyleSheet.create({ place: { alignItems: 'center', justifyContent: 'center' } })
