import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Fade } from '@/ui/layout/Fade'
import { space, useTheme } from '@/ui/theme'

/** Over the end of a long piece: it goes on. */
export function SeeWhole({ onPress }: { onPress: () => void }) {
  const { roles } = useTheme()
  return (
    <View style={styles.place}>
      <Fade colors={[`${roles.background}00`, `${roles.background}EB`]} style={StyleSheet.absoluteFill} />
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
