import { StyleSheet } from 'react-native'
import { Dialog } from '@/ui/sheets/Dialog'
import { AppText } from '@/ui/text/AppText'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'

/** To whom a letter goes. */
export function Recipient({ email }: { email: string | undefined }) {
  return (
    <>
      <AppText style={styles.email}>{email}</AppText>
      <AppTranslatableText variant="caption">
        Recuérdale a tu invitado revisar su correo electrónico.
      </AppTranslatableText>
    </>
  )
}

interface InvitationSentProps {
  /** Closed without one. */
  email: string | undefined
  isAgain?: boolean
  onClose: () => void
}

export function InvitationSent({ email, isAgain = false, onClose }: InvitationSentProps) {
  return (
    <Dialog
      isOpen={email !== undefined}
      onClose={onClose}
      icon="mail"
      title="Mensaje enviado"
      message={`Hemos ${isAgain ? 'reenviado' : 'enviado'} la invitación a tu beneficiario al siguiente correo:`}
    >
      <Recipient email={email} />
    </Dialog>
  )
}

const styles = StyleSheet.create({ email: font('IBMPlexSans', 600) })
