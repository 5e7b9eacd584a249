import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsUncovered } from '@/navigation/RouterScope'
import { guardTap } from '@/platform/secondTap/guardTap'
import { IconButton } from '@/ui/buttons/IconButton'
import { VoiceLevelBars } from '@/ui/loading/LevelBars'
import { Dialog } from '@/ui/sheets/Dialog'
import { space, useTheme } from '@/ui/theme'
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
    <View style={styles.control}>
      {speech.state === 'listening' && <VoiceLevelBars color={roles.accent} height={22} />}
      <IconButton
        icon={isOn ? 'stop' : 'microphone'}
        label={isOn ? 'Dejar de escuchar' : 'Preguntar con la voz'}
        size={isOn ? 18 : 22}
        color={isOn ? roles.accent : roles.textSecondary}
        onPress={press}
      />
      <Dialog
        isOpen={speech.problem !== undefined && isUncovered}
        onClose={speech.closeProblem}
        title="Error"
        message={speech.problem}
        confirm={{ label: 'Cerrar', onPress: speech.closeProblem }}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', gap: space.xs, padding: 2 },
})
