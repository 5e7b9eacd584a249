import { observer } from 'mobx-react-lite'
import { Platform } from 'react-native'
import { type PositionQuestion, serviceIsOff } from '@/core/position/PositionQuestion'
import { Dialog } from '@/ui/sheets/Dialog'

/** Browsers open their settings to nobody, phones only those of the app. */
const help =
  Platform.OS === 'web'
    ? {
        title: 'Activa la ubicación en tu navegador',
        message:
          'Toca el ícono que está junto a la dirección de esta página, busca “Ubicación” y elige “Permitir”.',
      }
    : { title: 'Activa la ubicación', message: serviceIsOff }

export const LocationSettingsHelp = observer(function LocationSettingsHelp({
  question: { question, answer },
}: {
  question: PositionQuestion
}) {
  return <Dialog isOpen={question === 'settingsHelp'} onClose={() => answer(false)} {...help} />
})
