import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { accountText } from '@/navigation/screenArguments'
import { Button } from '@/ui/buttons/Button'
import { TextField } from '@/ui/fields/TextField'
import { useAccount } from '../AccountScope'
import { FormPage } from '../ground/FormPage'
import { useFormProblem } from '../ground/useFormProblem'
import { useWhenBack } from '../ground/useWhenBack'
import { isSigningIn } from './isSigningIn'
import { PasswordOptions } from './PasswordOptions'

/** Asks only for the password of an address that is known already. */
export const PasswordStepView = observer(function PasswordStepView() {
  const account = useAccount()
  const { auth, pages, rememberedEmail } = account
  const email = accountText(usePage().entry)
  const problem = useFormProblem<'password'>()
  const whenBack = useWhenBack()
  const [password, setPassword] = useState('')
  const [isRemembered, setIsRemembered] = useState(false)
  useEffect(() => auth.clearError(), [auth])

  const submit = async () => {
    if (isSigningIn(account)) return
    problem.clear()
    if (password === '') return problem.show('password', 'La contraseña es requerida')
    if (await auth.loginWithPassword(email, password)) {
      rememberedEmail.keep(isRemembered ? email : '')
      await pages.completeLogin('LEGACY_LOGIN')
    } else {
      const trouble = auth.errorMessage ?? 'Error'
      whenBack(() => problem.show('password', trouble))
    }
  }

  return (
    <FormPage title="Ingresa tu contraseña" words={email}>
      <TextField
        {...problem.input('password')}
        label="Contraseña"
        value={password}
        onChangeText={setPassword}
        secureTextEntry
        autoFocus
        autoCapitalize="none"
        autoComplete="current-password"
        textContentType="password"
        returnKeyType="go"
        submitBehavior="submit"
        onSubmitEditing={() => void submit()}
      />
      <PasswordOptions email={email} isRemembered={isRemembered} onRemember={setIsRemembered} />
      <Button label="Continuar" busy={isSigningIn(account)} onPress={() => void submit()} wide />
    </FormPage>
  )
})
