import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { space, useTheme } from '@/ui/theme'

/** Below the app's own header, as above an article: the way back. */
export function PageToolbar({ onBack }: { onBack: () => void }) {
  const { roles } = useTheme()
  return (
    <View
      role="toolbar"
      style={[styles.bar, { borderColor: roles.divider, backgroundColor: roles.background }]}
    >
      <IconButton icon="back" label="Volver" hint="Regresar a la pantalla anterior" onPress={onBack} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingHorizontal: space.xs, borderBottomWidth: 1 },
})
