import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { useSwipesOver } from '@/ui/pager/useSwipesOver'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { readingWidth, space } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import { PlayButton } from '../controls/PlayButton'
import { ProgressSlider } from '../controls/ProgressSlider'
import { SpeedButton } from '../controls/SpeedButton'
import { VolumeControl } from '../controls/VolumeControl'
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
      <ProgressSlider color={white} ground={ground} timeColor="rgba(255, 255, 255, 0.82)" />
      <View style={[styles.buttons, !hasNeighbours && styles.fewButtons]}>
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
        <IconButton
          icon="back10"
          label="Retroceder 10 segundos"
          size={32}
          color={white}
          onPress={player.skipBack10}
        />
        <PlayButton
          size={72}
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
      <View style={styles.settings}>
        <SpeedButton color={white} />
        <VolumeControl color={white} ground={ground} />
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: readingWidth, alignSelf: 'center', gap: space.xs },
  trouble: { flexDirection: 'row', alignItems: 'center', gap: space.s, minHeight: 36 },
  troubleText: { flex: 1, color: white },
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    maxWidth: 400,
    minHeight: 80,
    alignSelf: 'center',
  },
  /** As close to each other as between their neighbours. */
  fewButtons: { maxWidth: 240 },
  settings: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -space.s,
  },
})
