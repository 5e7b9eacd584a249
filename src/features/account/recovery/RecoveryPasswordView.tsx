import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { emailProblem } from '@/core/text/isValidEmail'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { accountText } from '@/navigation/screenArguments'
import { Button } from '@/ui/buttons/Button'
import { TextField } from '@/ui/fields/TextField'
import { useAccount } from '../AccountScope'
import { FormPage } from '../ground/FormPage'
import { useFormProblem } from '../ground/useFormProblem'
import { useWhenBack } from '../ground/useWhenBack'

/** Asks for a letter with the way to a new password. */
export const RecoveryPasswordView = observer(function RecoveryPasswordView() {
  const { auth, analytics } = useAccount()
  const { entry } = usePage()
  const router = useRouter()
  const problem = useFormProblem<'email'>()
  const whenBack = useWhenBack()
  const [typed, setTyped] = useState(() => accountText(entry))
  useEffect(() => {
    auth.clearError()
    analytics.screenView('Reset_Password', 'RecoveryPasswordView')
  }, [auth, analytics])

  const submit = async () => {
    if (auth.isLoading) return
    problem.clear()
    const email = typed.trim()
    const wrongEmail = emailProblem(email)
    if (wrongEmail) return problem.show('email', wrongEmail)
    if (await auth.recoverPassword(email)) whenBack(() => router.push('/recovery-confirmation', email))
    else problem.show('email', auth.errorMessage)
  }

  return (
    <FormPage
      title="Restablecer contraseña"
      words="Escribe tu correo electrónico para restablecer tu contraseña."
    >
      <TextField
        {...problem.input('email')}
        label="Correo electrónico"
        placeholder="nombre@correo.com"
        value={typed}
        onChangeText={setTyped}
        inputMode="email"
        autoComplete="username"
        returnKeyType="send"
        submitBehavior="submit"
        onSubmitEditing={() => void submit()}
      />
      <Button label="Enviar" busy={auth.isLoading} onPress={() => void submit()} wide />
    </FormPage>
  )
})
