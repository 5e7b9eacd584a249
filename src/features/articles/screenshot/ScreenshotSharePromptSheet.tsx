import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { space } from '@/ui/theme'

interface PromptProps {
  isOpen: boolean
  onShareImage: () => void
  onCopyLink: () => void
  onClose: () => void
}

/** A screenshot shows half a story: the reader may rather want to pass on the whole one. */
export function ScreenshotSharePromptSheet({ isOpen, onShareImage, onCopyLink, onClose }: PromptProps) {
  return (
    <Sheet isOpen={isOpen} onClose={onClose} title="¿Quieres compartir esta noticia?">
      <AppTranslatableText tone="textSecondary">
        Te ayudamos a compartir este contenido de Kovarelo más fácil y completo.
      </AppTranslatableText>
      <View style={styles.actions}>
        <Button label="Compartir imagen" onPress={onShareImage} wide />
        <Button label="Copiar enlace" kind="outlined" onPress={onCopyLink} wide />
        <Button label="Ahora no" kind="text" onPress={onClose} wide style={styles.last} />
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({
  actions: { marginTop: space.xl, gap: space.s },
  last: { marginTop: -space.xs },
})
