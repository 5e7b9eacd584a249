import { observer } from 'mobx-react-lite'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { emailProblem } from '@/core/text/isValidEmail'
import { useRouter } from '@/navigation/RouterScope'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { IconButton } from '@/ui/buttons/IconButton'
import { TextField } from '@/ui/fields/TextField'
import { Entrance } from '@/ui/layout/Entrance'
import { publicoHeadlineExtraBoldStyle } from '@/ui/text/AppTextStyles'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useIsTablet } from '@/ui/theme'
import { useAccount } from '../AccountScope'
import { PictureGround } from '../ground/PictureGround'
import { useFormProblem } from '../ground/useFormProblem'
import { useWhenBack } from '../ground/useWhenBack'
import { SocialButtons } from '../social/SocialButtons'
import { isSigningIn } from './isSigningIn'
import { usePassword } from './usePassword'

/** With both blanks, as the newspaper writes it. */
const invitation =
  'Crea una cuenta para poder guardar  tus preferencias y acceder a tus noticias desde cualquier dispositivo'

/** Signing in: first the address, then the password, or an account of Google or Apple. */
export const LoginView = observer(function LoginView() {
  const account = useAccount()
  const { auth, analytics, rememberedEmail } = account
  const router = useRouter()
  const whenBack = useWhenBack()
  const isTablet = useIsTablet()
  const [typed, setTyped] = useState(rememberedEmail.value)
  const [hasPassword, setHasPassword] = useState(false)
  const problem = useFormProblem<'email' | 'password'>()
  const email = typed.trim()
  const written = useRef(email)
  written.current = email
  const password = usePassword(email, problem)
  usePageTitle('Ingresar')

  useEffect(() => {
    auth.clearError()
    analytics.screenView('Login', 'LoginView')
  }, [auth, analytics])

  const checkEmail = async () => {
    const status = await auth.checkEmailStatus(email)
    // The reader has corrected it meanwhile: of what stands there now nobody has been asked.
    if (written.current !== email) return
    if (status === 'error') return problem.show('email', auth.errorMessage)
    whenBack(() => {
      if (status === 'exists') {
        analytics.preLogin('App')
        analytics.screenView('Login_Password', 'LoginView-PasswordField-SSO')
        setHasPassword(true)
      } else {
        analytics.preSignUp()
        router.push('/register', email)
      }
    })
  }

  const submit = () => {
    if (isSigningIn(account)) return
    problem.clear()
    const wrongEmail = emailProblem(email)
    if (wrongEmail) problem.show('email', wrongEmail)
    else void (hasPassword ? password.signIn() : checkEmail())
  }

  return (
    <PictureGround bar={<IconButton icon="back" label="Volver" size={30} onPress={router.back} />}>
      <View style={styles.words}>
        <AppTranslatableText
          role="heading"
          aria-level={1}
          style={publicoHeadlineExtraBoldStyle('#FFFFFF', isTablet ? 28 : 20, 1.16)}
        >
          {'Mantente informado \ncon nuestra aplicación móvil'}
        </AppTranslatableText>
        <AppTranslatableText variant="summary">{invitation}</AppTranslatableText>
      </View>
      <View role="form" style={styles.form}>
        <TextField
          {...problem.input('email')}
          label="Email"
          value={typed}
          onChangeText={setTyped}
          inputMode="email"
          autoComplete="username"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={submit}
        />
        {hasPassword && (
          <Entrance duration={300} rise={-12} style={styles.form}>
            {password.fields(submit)}
          </Entrance>
        )}
        <Button
          label={hasPassword ? 'Continuar' : 'Continuar con email'}
          busy={isSigningIn(account)}
          onPress={submit}
          wide
          style={isTablet && styles.tall}
        />
      </View>
      <SocialButtons email={email} />
    </PictureGround>
  )
})

const styles = StyleSheet.create({
  words: { gap: 10, marginBottom: 4 },
  form: { gap: 16 },
  tall: { minHeight: 66 },
})
