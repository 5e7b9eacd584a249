import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { useIsOnTop } from '@/navigation/useIsOnTop'
import { Button } from '@/ui/buttons/Button'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space, useTheme } from '@/ui/theme'
import { useAccount } from '../AccountScope'
import { isSigningIn } from '../signIn/isSigningIn'
import { companyNames, type SocialLoginProvider } from './SocialAuthProvider'

/** The ways in that this build and this device have besides the password; nothing where there are none. */
export const SocialButtons = observer(function SocialButtons({ email }: { email: string }) {
  const account = useAccount()
  const { analytics, pages, rememberedEmail, social } = account
  const router = useRouter()
  const snackBars = useSnackBars()
  const isOnTop = useIsOnTop()
  const { roles } = useTheme()
  const offered = social.offered

  const signIn = async (provider: SocialLoginProvider) => {
    if (isSigningIn(account)) return
    // Whoever is back from the browser has been counted before the phone ended the app.
    if (!social.interrupted) analytics.preLogin(companyNames[provider])
    const outcome = await social.signIn(provider)
    if (outcome.kind === 'success') {
      // The address that this device remembers may be somebody else's.
      rememberedEmail.keep('')
      return pages.completeLogin('SOCIAL_LOGIN_LEGACY')
    }
    if (outcome.kind === 'cancelled' || !isOnTop()) return
    snackBars.show(outcome.message, { isError: true })
    // A new account is no way out of either: this one opens otherwise, or nothing can be reached.
    if (outcome.kind !== 'failed') return
    snackBars.show('No pudimos completar el inicio de sesión. Te llevaremos al registro.', { isError: true })
    router.push('/register', provider === 'google' ? email : '')
  }

  const { interrupted } = social
  // biome-ignore lint/correctness/useExhaustiveDependencies: only once for each
  useEffect(() => {
    if (interrupted) void signIn(interrupted)
  }, [interrupted])

  if (offered.length === 0) return null
  return (
    <View style={styles.ways}>
      <View style={styles.divider}>
        <View style={[styles.line, { backgroundColor: roles.divider }]} />
        <AppTranslatableText variant="label" tone="textSecondary">
          O Ingresa con
        </AppTranslatableText>
        <View style={[styles.line, { backgroundColor: roles.divider }]} />
      </View>
      {offered.map((provider) => (
        <Button
          key={provider}
          label={companyNames[provider]}
          icon={provider}
          kind="outlined"
          color="#FFFFFF"
          disabled={isSigningIn(account)}
          onPress={() => void signIn(provider)}
          wide
        />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  ways: { gap: space.l },
  divider: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  line: { flex: 1, height: 1 },
})
