import { StyleSheet } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Dialog } from '@/ui/sheets/Dialog'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'

interface TermsDialogProps {
  isOpen: boolean
  /** The whole text, on a page of its own; the dialog is there again afterwards. */
  onRead: () => void
  onAccept: () => void
  onClose: () => void
}

export function TermsDialog({ isOpen, onRead, onAccept, onClose }: TermsDialogProps) {
  return (
    <Dialog
      isOpen={isOpen}
      onClose={onClose}
      title="Términos de uso"
      confirm={{ label: 'Aceptar', onPress: onAccept }}
      cancel={{ label: 'Ahora no', onPress: onClose }}
    >
      <Button kind="link" label="Términos y Condiciones del Chat" onPress={onRead} style={styles.link} />
      <AppTranslatableText tone="textSecondary">
        Con el envío de tus consultas, aceptas los Términos y Condiciones del Chat disponibles en la parte
        superior. Recuerda que las respuestas generadas pueden presentar inexactitudes o bloqueos, de acuerdo
        con las políticas de filtros de contenido o el estado del modelo. Este Chat tiene finalidades
        únicamente informativas.
      </AppTranslatableText>
      <AppTranslatableText tone="textSecondary" style={styles.further}>
        De acuerdo con las políticas de la IA que usa KOVARELO, no es posible responder a las preguntas
        relacionadas con los siguientes temas: odio, sexual, violencia y autolesiones.
      </AppTranslatableText>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
  further: { marginTop: space.s },
})
