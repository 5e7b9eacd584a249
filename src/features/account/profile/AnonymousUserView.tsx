import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRouter } from '@/navigation/RouterScope'
import { useIsVisit } from '@/navigation/useIsVisit'
import { usePageTitle } from '@/navigation/usePageTitle'
import { Button } from '@/ui/buttons/Button'
import { Icon } from '@/ui/icons/Icon'
import type { IconName } from '@/ui/icons/IconName'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { useAccount } from '../AccountScope'
import { PictureGround } from '../ground/PictureGround'

const benefits: readonly [icon: IconName, text: string][] = [
  ['settings', 'Configura tus intereses'],
  ['bookmark', 'Guarda noticias'],
  ['filter', 'Filtros personalizados'],
  ['volume', 'Escucha las noticias'],
]

/** What an account is good for, and the way to one. */
export const AnonymousUserView = observer(function AnonymousUserView() {
  const { auth, analytics } = useAccount()
  const router = useRouter()
  const isVisit = useIsVisit()
  usePageTitle('Iniciar sesión')
  useEffect(() => {
    if (isVisit) analytics.screenView('Preferences_Registration', 'AnonymousUserView')
  }, [isVisit, analytics])
  const signIn = () => router.pushNamed('login')
  return (
    <PictureGround>
      <Button label="Regístrate gratis" busy={auth.isLoading} onPress={signIn} wide style={styles.register} />
      <AppTranslatableText variant="headline" role="heading" aria-level={1}>
        Accede a tus herramientas
      </AppTranslatableText>
      <View style={styles.benefits}>
        {benefits.map(([icon, text]) => (
          <View key={text} style={styles.benefit}>
            <Icon name={icon} size={20} color="#FFFFFF" />
            <AppTranslatableText style={styles.words}>{text}</AppTranslatableText>
          </View>
        ))}
      </View>
      <View style={styles.known}>
        <AppTranslatableText variant="label">Eres suscriptor o usuario registrado?</AppTranslatableText>
        <Button label="Ingresar" kind="link" onPress={signIn} />
      </View>
    </PictureGround>
  )
})

const styles = StyleSheet.create({
  register: { marginBottom: space.s },
  benefits: { gap: space.m, marginBottom: space.s },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  words: { flexShrink: 1 },
  known: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
})
