import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Fade } from '@/ui/layout/Fade'
import { space, useTheme } from '@/ui/theme'
import { colorToCssHex } from '../html/buildEmbedPage'

/** Over the end of a long piece: it goes on. */
export function SeeWhole({ onPress }: { onPress: () => void }) {
  const { roles } = useTheme()
  const ground = colorToCssHex(roles.background)
  return (
    <View style={styles.place}>
      <Fade colors={[`${ground}00`, `${ground}eb`]} style={StyleSheet.absoluteFill} />
      <Button
        label="Ver completo"
        shape="pill"
        color={roles.onAccentSoft}
        background={roles.accentSoft}
        onPress={onPress}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 96,
    padding: space.m,
    alignItems: 'center',
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
})
