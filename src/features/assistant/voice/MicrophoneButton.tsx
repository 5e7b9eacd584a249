import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useIsUncovered } from '@/navigation/RouterScope'
import { guardTap } from '@/platform/secondTap/guardTap'
import { IconButton } from '@/ui/buttons/IconButton'
import { Dialog } from '@/ui/sheets/Dialog'
import { useTheme } from '@/ui/theme'
import type { ChatSpeechToText } from './ChatSpeechToText'

interface MicrophoneButtonProps {
  speech: ChatSpeechToText
  onWords: (words: string) => void
}

/** The reader says their question instead of writing it. */
export const MicrophoneButton = observer(function MicrophoneButton({
  speech,
  onWords,
}: MicrophoneButtonProps) {
  const { roles } = useTheme()
  const isUncovered = useIsUncovered()
  const isOn = speech.state !== 'idle'
  // It belongs to the page that the reader sees.
  useEffect(() => (isUncovered ? speech.cancel : undefined), [isUncovered, speech])
  // A notification may lead away from what the reader is being told: on their next visit that is over.
  useEffect(() => speech.closeProblem, [speech])
  const press = () => {
    if (isOn) speech.stop()
    else void speech.listen(onWords)
    // Who taps twice wants to be heard, or to have finished, and not both.
    guardTap(true)
  }
  return (
    <>
      <IconButton
        icon={isOn ? 'stop' : 'microphone'}
        label={isOn ? 'Dejar de escuchar' : 'Preguntar con la voz'}
        size={isOn ? 18 : 22}
        color={isOn ? roles.accent : roles.textSecondary}
        onPress={press}
        style={air}
      />
      <Dialog
        isOpen={speech.problem !== undefined && isUncovered}
        onClose={speech.closeProblem}
        title="Error"
        message={speech.problem}
        confirm={{ label: 'Cerrar', onPress: speech.closeProblem }}
      />
    </>
  )
})

/** Around it, in a field as high as one line. */
const air = { margin: 2 }
