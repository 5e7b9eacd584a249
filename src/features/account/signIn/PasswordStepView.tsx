import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { usePage } from '@/navigation/RouterScope'
import { accountText } from '@/navigation/screenArguments'
import { Button } from '@/ui/buttons/Button'
import { AppText } from '@/ui/text/AppText'
import { useAccount } from '../AccountScope'
import { FormPage } from '../ground/FormPage'
import { useFormProblem } from '../ground/useFormProblem'
import { isSigningIn } from './isSigningIn'
import { usePassword } from './usePassword'

/** Asks only for the password of an address that is known already. */
export const PasswordStepView = observer(function PasswordStepView() {
  const account = useAccount()
  const { auth } = account
  const email = accountText(usePage().entry)
  const problem = useFormProblem<'password'>()
  const password = usePassword(email, problem)
  useEffect(() => auth.clearError(), [auth])

  const submit = () => {
    if (isSigningIn(account)) return
    problem.clear()
    void password.signIn()
  }
  return (
    <FormPage title="Ingresa tu contraseña">
      <AppText variant="summary">{email}</AppText>
      {password.fields(submit)}
      <Button label="Continuar" busy={isSigningIn(account)} onPress={submit} wide />
    </FormPage>
  )
})
