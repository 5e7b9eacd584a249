import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { useFold } from '@/ui/buttons/useFold'
import { Icon } from '@/ui/icons/Icon'
import { useSwipesOver } from '@/ui/pager/useSwipesOver'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { readingWidth, space } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import { PlayButton } from '../controls/PlayButton'
import { ProgressSlider } from '../controls/ProgressSlider'
import { SpeedButton } from '../controls/SpeedButton'
import { VolumeButton } from '../controls/VolumeButton'
import { VolumeSlider } from '../controls/VolumeSlider'
import { cutOffText } from '../player/cutOffText'
import { SaveToPlaylist } from './SaveToPlaylist'

const white = '#FFFFFF'
/** The paper's blue would hardly be seen down there, where the picture is darkest. */
const ground = 'rgba(255, 255, 255, 0.35)'

interface PlayerControlsProps {
  /** A swipe that began here wants the next entry, or the one before. */
  onTurn: (by: 1 | -1) => void
}

/** Everything that a listener can do with the entry that is heard. It stays where it is while the entries change. */
export const PlayerControls = observer(function PlayerControls({ onTurn }: PlayerControlsProps) {
  const { player } = useAudio()
  const swipes = useSwipesOver(onTurn)
  const [isVolumeOpen, foldVolume] = useFold()
  const { current, queue, index, isPlaying, isWaiting, isCutOff, hasFailed, nextIndex } = player
  if (!current) return null
  const hasNeighbours = queue.length > 1
  return (
    <View {...swipes} style={styles.column}>
      <SaveToPlaylist track={current} />
      {(isCutOff || hasFailed) && (
        <View role="status" style={styles.trouble}>
          <Icon name={isCutOff ? 'offline' : 'warning'} size={18} color={white} />
          <AppTranslatableText variant="label" style={styles.troubleText}>
            {cutOffText(player) || 'No pudimos reproducir este audio. Inténtalo de nuevo en un momento.'}
          </AppTranslatableText>
        </View>
      )}
      <View style={styles.progress}>
        {hasNeighbours && (
          <IconButton
            icon="skipBack"
            label="Audio anterior"
            color={white}
            filled
            disabled={index === 0}
            onPress={() => player.turn(player.previous)}
          />
        )}
        <View style={styles.slider}>
          <ProgressSlider color={white} ground={ground} timeColor="rgba(255, 255, 255, 0.82)" />
        </View>
        {hasNeighbours && (
          <IconButton
            icon="skipForward"
            label="Audio siguiente"
            color={white}
            filled
            disabled={nextIndex === undefined}
            onPress={() => player.turn(player.next)}
          />
        )}
      </View>
      {isVolumeOpen && player.hasVolume && <VolumeSlider color={white} ground={ground} />}
      <View style={styles.buttons}>
        <SpeedButton color={white} />
        <IconButton
          icon="back10"
          label="Retroceder 10 segundos"
          size={32}
          color={white}
          onPress={player.skipBack10}
        />
        <PlayButton
          size={64}
          isPlaying={isPlaying}
          isWaiting={isWaiting}
          color="#001423"
          ground={white}
          onPress={player.toggle}
        />
        <IconButton
          icon="forward10"
          label="Adelantar 10 segundos"
          size={32}
          color={white}
          onPress={player.skipForward10}
        />
        <VolumeButton color={white} isOpen={isVolumeOpen} onPress={foldVolume} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: readingWidth, alignSelf: 'center', gap: space.xs },
  trouble: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 36 },
  troubleText: { flex: 1, color: white },
  progress: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  slider: { flex: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly', minHeight: 72 },
})
