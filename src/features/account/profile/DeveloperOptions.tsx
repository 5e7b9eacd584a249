import { useState } from 'react'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { Dialog } from '@/ui/sheets/Dialog'
import { AppText } from '@/ui/text/AppText'
import { useAccount } from '../AccountScope'

/** Mounted while it is open, so it shows the state of that moment. */
export function DeveloperOptions({ onClose }: { onClose: () => void }) {
  const { developerOptions } = useAccount()
  const snackBars = useSnackBars()
  const [isOn] = useState(developerOptions.isFirebaseDebugMode)

  const apply = async () => {
    const isDone = await developerOptions.applyFirebaseDebugMode(!isOn)
    if (!isDone) snackBars.show('❌ Error configurando el modo debug', { isError: true })
    else if (isOn) snackBars.show('❌ Firebase Debug desactivado. Reinicia la app.')
    else snackBars.show('✅ Firebase Debug activado. Reinicia la app.')
    onClose()
  }

  return (
    <Dialog
      isOpen
      onClose={onClose}
      title="🔧 Configuración de Desarrollo"
      message="Opciones de desarrollador activadas."
      confirm={{ label: isOn ? 'Desactivar Debug' : 'Activar Debug', onPress: () => void apply() }}
      cancel={{ label: 'Cancelar', onPress: onClose }}
    >
      <AppText>{`Estado actual de Firebase Debug: ${isOn ? 'ACTIVADO' : 'DESACTIVADO'}`}</AppText>
      <AppText variant="caption">Nota: Los cambios requieren reiniciar la app.</AppText>
    </Dialog>
  )
}
