import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { Button } from '@/ui/buttons/Button'
import { BorderedCheckTile } from '@/ui/fields/CheckTile'
import { TextField } from '@/ui/fields/TextField'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useAccount } from '../AccountScope'
import type { useFormProblem } from '../ground/useFormProblem'

type Problem = Pick<ReturnType<typeof useFormProblem<'password'>>, 'show' | 'input'>

/** For an address that has an account: the fields for its password, and the way in. */
export function usePassword(email: string, problem: Problem) {
  const { auth, pages, rememberedEmail } = useAccount()
  const [password, setPassword] = useState('')
  const [wantsMemory, setWantsMemory] = useState<boolean>()
  // Whoever has asked for it once needn't ask again.
  const isRemembered = wantsMemory ?? (email !== '' && email === rememberedEmail.value)
  return {
    signIn: async () => {
      if (password === '') return problem.show('password', 'La contraseña es requerida')
      if (await auth.loginWithPassword(email, password)) {
        rememberedEmail.keep(isRemembered ? email : '')
        await pages.completeLogin('LEGACY_LOGIN')
      } else problem.show('password', auth.errorMessage)
    },
    fields: (onSubmit: () => void): ReactNode => (
      <>
        <TextField
          {...problem.input('password')}
          label="Contraseña"
          autoFocus
          value={password}
          onChangeText={setPassword}
          secureTextEntry
          autoComplete="current-password"
          returnKeyType="go"
          submitBehavior="submit"
          onSubmitEditing={onSubmit}
        />
        <View style={styles.row}>
          <Remember isOn={isRemembered} onChange={setWantsMemory} />
          <Recovery email={email} />
        </View>
      </>
    ),
  }
}

function Remember({ isOn, onChange }: { isOn: boolean; onChange: (isOn: boolean) => void }) {
  return (
    <View style={styles.choice}>
      <BorderedCheckTile
        checked={isOn}
        onChanged={onChange}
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
  )
}

function Recovery({ email }: { email: string }) {
  const { config } = useAccount()
  const router = useRouter()
  const snackBars = useSnackBars()
  const openPasswordRecovery = () => {
    if (!config.isLoginEnabled) return router.push('/recovery-password', email)
    const page = config.resetCredentialsUrl
    if (!page) snackBars.show('No se pudo construir el enlace de recuperación', { isError: true })
    else if (config.hasPagesInApp) router.push('/keycloak-recovery-webview', page)
    else void outsideApps.open(page)
  }
  return (
    <Button
      label="Restablecer contraseña"
      kind="link"
      onPress={openPasswordRecovery}
      style={styles.recovery}
    />
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', flexWrap: 'wrap' },
  choice: { minWidth: 132 },
  recovery: { flexShrink: 1 },
})
