import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import { Button } from '@/ui/buttons/Button'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'

/** Below the last board: the paper is read, and its beginning is far away. */
export function FrontPageEnd({ onReturn }: { onReturn: () => void }) {
  const { roles } = useTheme()
  return (
    <View style={[styles.end, { borderColor: roles.divider }]}>
      <Logo height={24} color={roles.text} />
      <AppTranslatableText variant="caption" style={styles.text}>
        Llegaste al final de la portada
      </AppTranslatableText>
      <Button label="Volver arriba" kind="outlined" onPress={onReturn} />
    </View>
  )
}

const styles = StyleSheet.create({
  end: {
    alignItems: 'center',
    gap: space.l,
    marginHorizontal: space.xl,
    paddingTop: space.xxl,
    paddingBottom: space.xxxl,
    borderTopWidth: 1,
  },
  text: { fontSize: 14, lineHeight: 20 },
})
