import { observer } from 'mobx-react-lite'
import { Pressable, StyleSheet } from 'react-native'
import { AppText } from '@/ui/text/AppText'
import { font } from '@/ui/text/fonts'
import { useTranslation } from '@/ui/text/translation/TranslationScope'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { radius } from '@/ui/theme'
import { useAudio } from '../AudioScope'

/** Each tap goes on to the next speed, and after the fastest to the slowest. */
export const SpeedButton = observer(function SpeedButton({ color }: { color: string }) {
  const { player } = useAudio()
  const speed = player.speed.toFixed(1)
  // A comma is Spanish, the point below it is understood everywhere.
  const heard = useTranslation()?.isEnabled ? speed : speed.replace('.', ',')
  return (
    <Pressable
      role="button"
      accessibilityLabel={`${useTranslated('Velocidad')} ${heard}`}
      accessibilityHint={useTranslated('Cambia a la siguiente velocidad')}
      onPress={player.cycleSpeed}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <AppText allowFontScaling={false} style={[styles.text, { color }]}>
        {speed}x
      </AppText>
    </Pressable>
  )
})

const styles = StyleSheet.create({
  button: {
    minWidth: 52,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  text: { ...font('IBMPlexSans', 600), fontSize: 15, lineHeight: 20, fontVariant: ['tabular-nums'] },
  pressed: { opacity: 0.6 },
})
