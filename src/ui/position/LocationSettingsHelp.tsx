import { observer } from 'mobx-react-lite'
import type { PositionQuestion } from '@/core/position/PositionQuestion'
import { Dialog } from '@/ui/sheets/Dialog'

/** Browsers open their settings to nobody. */
export const LocationSettingsHelp = observer(function LocationSettingsHelp({
  question: { question, answer },
}: {
  question: PositionQuestion
}) {
  return (
    <Dialog
      isOpen={question === 'settingsHelp'}
      onClose={() => answer(false)}
      title="Activa la ubicación en tu navegador"
      message="Toca el ícono que está junto a la dirección de esta página, busca “Ubicación” y elige “Permitir”."
    />
  )
})
