import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { Button } from '@/ui/buttons/Button'
import { BorderedCheckTile } from '@/ui/fields/CheckTile'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useAccount } from '../AccountScope'

interface PasswordOptionsProps {
  email: string
  isRemembered: boolean
  onRemember: (isRemembered: boolean) => void
}

/** Beside the field for a password. */
export function PasswordOptions({ email, isRemembered, onRemember }: PasswordOptionsProps) {
  const { config } = useAccount()
  const router = useRouter()
  const snackBars = useSnackBars()

  const openPasswordRecovery = () => {
    if (!config.isLoginEnabled) return router.push('/recovery-password', email)
    const page = config.resetCredentialsUrl
    if (page) router.push('/keycloak-recovery-webview', page)
    else snackBars.show('No se pudo construir el enlace de recuperación', { isError: true })
  }

  return (
    <View style={styles.row}>
      <View style={styles.choice}>
        <BorderedCheckTile
          checked={isRemembered}
          onChanged={onRemember}
          title={
            <AppTranslatableText
              variant="label"
              accessibilityHint={useTranslated('Guarda tu correo en este dispositivo')}
            >
              Recordarme
            </AppTranslatableText>
          }
        />
      </View>
      <Button
        label="Restablecer contraseña"
        kind="link"
        onPress={openPasswordRecovery}
        style={styles.recovery}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', flexWrap: 'wrap' },
  choice: { minWidth: 132 },
  recovery: { flexShrink: 1 },
})
