import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { useAudio } from '@/features/audio/AudioScope'
import { VolumeSlider } from '@/features/audio/controls/VolumeSlider'
import { sliderColors } from '@/ui/fields/sliderColors'
import { Icon } from '@/ui/icons/Icon'
import { Sheet } from '@/ui/sheets/Sheet'
import { AppText } from '@/ui/text/AppText'
import { space, useTheme } from '@/ui/theme'

export const VolumeSheet = observer(function VolumeSheet(sheet: { isOpen: boolean; onClose: () => void }) {
  const { player } = useAudio()
  const theme = useTheme()
  const percent = Math.round(player.volume * 100)
  return (
    <Sheet {...sheet} title="Volumen">
      <View style={styles.row}>
        <Icon name={percent > 0 ? 'volume' : 'mute'} size={22} color={theme.roles.text} />
        <View style={styles.slider}>
          <VolumeSlider {...sliderColors(theme)} />
        </View>
        <AppText variant="label" style={styles.percent}>
          {percent}%
        </AppText>
      </View>
    </Sheet>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: 56 },
  slider: { flex: 1 },
  percent: { width: 48, textAlign: 'right', fontVariant: ['tabular-nums'] },
})
