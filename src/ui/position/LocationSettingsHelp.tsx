import { Dialog } from '@/ui/sheets/Dialog'

interface LocationSettingsHelpProps {
  isOpen: boolean
  onClose: () => void
}

/** Browsers open their settings to nobody. */
export function LocationSettingsHelp({ isOpen, onClose }: LocationSettingsHelpProps) {
  return (
    <Dialog
      isOpen={isOpen}
      onClose={onClose}
      title="Activa la ubicación en tu navegador"
      message="Toca el ícono que está junto a la dirección de esta página, busca “Ubicación” y elige “Permitir”."
      confirm={{ label: 'Entendido', onPress: onClose }}
    />
  )
}
