import { observer } from 'mobx-react-lite'
import { ScrollView, StyleSheet, View } from 'react-native'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { accountText } from '@/navigation/screenArguments'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import { BackArrowAppBar } from '@/ui/layout/BackArrowAppBar'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableTextBuilder } from '@/ui/text/TranslatableTextBuilder'
import { radius, space, useTheme } from '@/ui/theme'
import { useAccount } from '../AccountScope'

/** The letter is on its way. */
export const RecoveryConfirmationView = observer(function RecoveryConfirmationView() {
  const { auth } = useAccount()
  const email = accountText(usePage().entry)
  const router = useRouter()
  const snackBars = useSnackBars()
  const { roles } = useTheme()
  usePageTitle('Revisa tu correo')

  const sendAgain = async () => {
    if (await auth.recoverPassword(email)) snackBars.show('Te enviamos el correo de nuevo')
    else snackBars.show(auth.errorMessage, { isError: true })
  }
  const backToLogin = () => {
    const login = router.stack.find(({ route }) => route.name === 'login')
    if (login) router.returnTo(login)
    else router.replace('/login')
  }

  return (
    <View style={[styles.page, { backgroundColor: roles.background }]}>
      <BackArrowAppBar onBack={router.back} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.sent}>
          <View style={[styles.sign, { backgroundColor: roles.accentSoft }]}>
            <Icon name="mail" size={24} color={roles.accent} />
          </View>
          <AppText role="heading" aria-level={1} style={styles.words}>
            <TranslatableTextBuilder text="Hemos enviado un correo a" />
            {'\n'}
            <AppText style={font('IBMPlexSans', 700)}>{email.replace(pauses, '$&\u200B')}</AppText>{' '}
            <TranslatableTextBuilder text="para que puedas recuperar tu contraseña." />
          </AppText>
        </View>
        <AppTranslatableText variant="summary">
          Revisa en tu bandeja de entrada o en tu carpeta de correo no deseado.
        </AppTranslatableText>
        <View style={styles.actions}>
          <Button
            label="Reenviar correo"
            kind="outlined"
            busy={auth.isLoading}
            onPress={() => void sendAgain()}
            wide
          />
          <Button label="Volver a iniciar sesión" kind="text" onPress={backToLogin} wide />
        </View>
      </ScrollView>
    </View>
  )
})

/** After these a long address may go on in the next line. */
const pauses = /[@.]/g

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 448,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    paddingBottom: 64,
    gap: space.l,
  },
  sent: { flexDirection: 'row', gap: space.l },
  sign: { width: 48, height: 48, borderRadius: radius.pill, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  actions: { gap: space.s, marginTop: space.l },
})
