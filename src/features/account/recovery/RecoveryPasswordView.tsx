import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { accountText } from '@/navigation/screenArguments'
import { Button } from '@/ui/buttons/Button'
import { TextField } from '@/ui/fields/TextField'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useAccount } from '../AccountScope'
import { FormPage } from '../ground/FormPage'
import { useIsOnTop } from '../ground/useIsOnTop'

/** Asks for a letter with the way to a new password. */
export const RecoveryPasswordView = observer(function RecoveryPasswordView() {
  const { auth, analytics } = useAccount()
  const { entry } = usePage()
  const router = useRouter()
  const snackBars = useSnackBars()
  const isOnTop = useIsOnTop()
  const [typed, setTyped] = useState(() => accountText(entry))
  useEffect(() => {
    auth.clearError()
    analytics.screenView('Reset_Password', 'RecoveryPasswordView')
  }, [auth, analytics])

  const submit = async () => {
    if (auth.isLoading) return
    const email = typed.trim()
    if (email === '') return snackBars.showTimed('El correo electrónico es requerido')
    const isSent = await auth.recoverPassword(email)
    if (!isOnTop()) return
    if (isSent) router.push('/recovery-confirmation', email)
    else snackBars.show(auth.errorMessage ?? 'Error', { isError: true })
  }

  return (
    <FormPage
      title="Restablecer contraseña"
      words="Escribe tu correo electrónico para restablecer tu contraseña."
    >
      <TextField
        label="Correo electrónico"
        placeholder="nombre@correo.com"
        value={typed}
        onChangeText={setTyped}
        inputMode="email"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        returnKeyType="send"
        submitBehavior="submit"
        onSubmitEditing={() => void submit()}
      />
      <Button label="Enviar" busy={auth.isLoading} onPress={() => void submit()} wide />
    </FormPage>
  )
})
