import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'
import { Sheet } from './Sheet'

interface RegistrationInvitationSheetProps {
  isOpen: boolean
  /** There whoever has no account yet makes one. */
  onSignIn: () => void
  onClose: () => void
}

/** For whatever needs an account: what one is good for, and both ways to it. */
export function RegistrationInvitationSheet({ isOpen, onSignIn, onClose }: RegistrationInvitationSheetProps) {
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title="Obtén estos beneficios registrándote" icon="userAdd">
      <View>
        <AppTranslatableText variant="summary">
          Suscríbete a boletines exclusivos con noticias y análisis de los columnistas más influyentes.
        </AppTranslatableText>
        <Button label="Regístrate" onPress={onSignIn} wide style={styles.register} />
        <View style={styles.known}>
          <AppTranslatableText variant="summary">Si ya estás registrado</AppTranslatableText>
          <Button label="Inicia sesión" kind="link" onPress={onSignIn} />
        </View>
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  register: { marginTop: 24 },
  // The way in is as high as a finger needs it, and brings most of the distance with it.
  known: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: space.xs,
  },
})
