import { StyleSheet, View } from 'react-native'
import { Logo } from '@/ui/brand/Logo'
import { LocalPicture } from '@/ui/pictures/LocalPicture'
import { SoftPrompt } from '@/ui/sheets/SoftPrompt'
import { radius, space } from '@/ui/theme'
import { questionPicture } from '../mapPictures'
import { ElectionsLogo } from '../pieces/ElectionsLogo'

interface LocationExplainerDialogProps {
  isOpen: boolean
  onAnswer: (isYes: boolean) => void
}

/** What the reader gets for their position on this map. */
export function LocationExplainerDialog({ isOpen, onAnswer }: LocationExplainerDialogProps) {
  return (
    <SoftPrompt
      isOpen={isOpen}
      onAnswer={onAnswer}
      preview={
        <View aria-hidden style={styles.preview}>
          <Logo height={20} color="#FFFFFF" />
          <ElectionsLogo color="#FFFFFF" />
          <LocalPicture source={questionPicture} style={styles.map} />
        </View>
      }
      isPlain
      icon="location"
      title="Activa tu ubicación"
      body={[
        'Personaliza tu experiencia electoral.\nTe mostraremos primero los resultados de tu departamento, con datos clave del boletín local y cambios en tiempo real.',
        'Verás:',
        '• Quién va ganando donde estás\n• Avance del conteo en tu zona\n• Datos clave del boletín local',
      ]}
      agree="Activar ubicación"
      postpone="Configurar más tarde"
    />
  )
}

const styles = StyleSheet.create({
  preview: { alignItems: 'center', gap: space.m },
  map: { width: '100%', height: 170, marginTop: 6, borderRadius: radius.m },
})
