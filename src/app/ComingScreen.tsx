import { StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { AppText } from '@/ui/text/AppText'
import { space, useTheme } from '@/ui/theme'

/** Stands for a screen that does not exist yet. */
export function ComingScreen() {
  const { entry } = usePage()
  const router = useRouter()
  const { roles } = useTheme()
  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <AppText variant="headline" role="heading">
        {entry.route.name}
      </AppText>
      <AppText variant="summary">Esta pantalla todavía no está lista.</AppText>
      <Button label="Volver" kind="outlined" onPress={router.back} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l, padding: space.xxl },
})
