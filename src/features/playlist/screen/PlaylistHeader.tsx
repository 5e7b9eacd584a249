import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { PlayButton } from '@/features/audio/controls/PlayButton'
import { IconButton } from '@/ui/buttons/IconButton'
import { holds, useColumn } from '@/ui/layout/columns'
import { ProfileMenuRow } from '@/ui/lists/ProfileMenuRow'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { readingWidth, space, useScreen, useTheme } from '@/ui/theme'
import { usePlaylist } from '../PlaylistScope'

/** Plays the list as a whole, and says in which way. */
export const PlaylistHeader = observer(function PlaylistHeader() {
  const { playlist, playback } = usePlaylist()
  const { roles } = useTheme()
  const hasRoomBeside = holds(useColumn(useScreen().width), 'slim')
  const { isPlaying, isShuffled, isSummaryMode } = playback
  const count = playlist.items.length
  return (
    <View style={styles.header}>
      <View style={[styles.row, !hasRoomBeside && styles.stacked]}>
        <View style={hasRoomBeside ? styles.words : styles.whole}>
          <AppTranslatableText variant="headline" role="heading">
            Reproducir Lista
          </AppTranslatableText>
          <TranslatableSegmentsText
            variant="caption"
            segments={[{ text: `${count} `, translate: false }, { text: count === 1 ? 'audio' : 'audios' }]}
          />
        </View>
        <PlayButton
          size={56}
          isPlaying={isPlaying}
          label={isPlaying ? 'Pausar la lista' : 'Reproducir la lista'}
          color={roles.onAccent}
          ground={roles.accent}
          onPress={playback.startGlobalPlayback}
        />
        <IconButton
          icon="shuffle"
          label="Reproducir en orden aleatorio"
          selected={isShuffled}
          color={isShuffled ? roles.accent : roles.textSecondary}
          onPress={playback.toggleShuffle}
          style={isShuffled && { backgroundColor: roles.accentSoft }}
        />
      </View>
      <ProfileMenuRow
        icon="sparkles"
        title="Reproducir resúmenes"
        note="Escucha resúmenes de audio en lugar del artículo completo"
        isOn={isSummaryMode}
        onPress={() => playback.changeAudioMode(!isSummaryMode)}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  header: { width: '100%', maxWidth: readingWidth, alignSelf: 'center', paddingHorizontal: space.l },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.m, paddingVertical: space.m },
  stacked: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  whole: { width: '100%' },
  words: { flex: 1 },
})
