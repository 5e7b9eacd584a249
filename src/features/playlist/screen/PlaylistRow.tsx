import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { Pressable, StyleSheet, View, type ViewInstance } from 'react-native'
import { useAudio } from '@/features/audio/AudioScope'
import { guardTap } from '@/platform/secondTap/guardTap'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { holds, useColumn } from '@/ui/layout/columns'
import { AudioLevelBars } from '@/ui/loading/LevelBars'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useShare } from '@/ui/overlays/useShare'
import { NetworkPicture } from '@/ui/pictures/NetworkPicture'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { radius, readingWidth, space, useScreen, useTheme } from '@/ui/theme'
import type { SavedAudio } from '../data/SavedAudio'
import { usePlaylist } from '../PlaylistScope'

interface PlaylistRowProps {
  audio: SavedAudio
  /** By which the reader takes the row to another place. */
  handle: ReactNode
  onDelete: () => void
}

export const PlaylistRow = observer(function PlaylistRow({ audio, handle, onDelete }: PlaylistRowProps) {
  const { playback } = usePlaylist()
  const { player } = useAudio()
  const { roles } = useTheme()
  const { width, isTablet } = useScreen()
  const hasRoomBeside = holds(useColumn(width), 'slim')
  const snackBars = useSnackBars()
  const shareButton = useRef<ViewInstance>(null)
  const { id, url, thumbnail } = audio
  const title = audio.title || 'Audio sin título'
  const isCurrent = playback.currentId === id
  const isHeard = isCurrent && player.isPlaying

  const select = () => {
    playback.selectPlaylistItem(audio)
    // A second tap would have it pause.
    guardTap(true)
  }
  const shareText = useShare()
  const share = async () => {
    if (url === '') return snackBars.showTimed('No hay URL para compartir')
    await shareText(`${title}\n${url}`, { anchor: shareButton.current })
  }
  return (
    <View
      role="listitem"
      style={[
        styles.row,
        { borderColor: roles.divider },
        isCurrent && { backgroundColor: roles.accentSoft, borderColor: 'transparent' },
        isCurrent && isTablet && styles.round,
      ]}
    >
      <View style={[styles.audio, !hasRoomBeside && styles.stacked]}>
        <Pressable
          // The title beside it is the same button, with a name.
          aria-hidden
          tabIndex={-1}
          onPress={select}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {thumbnail !== '' && <NetworkPicture url={thumbnail} alt="" width={80} style={styles.picture} />}
          <View style={[styles.sign, thumbnail === '' && styles.alone]}>
            <Icon name={isHeard ? 'pause' : 'play'} size={14} color="#FFFFFF" filled />
          </View>
        </Pressable>
        <View style={hasRoomBeside && styles.words}>
          <Pressable
            role="button"
            accessibilityLabel={useTranslatedLabel(`${isHeard ? 'Pausar' : 'Reproducir'}: ${title}`)}
            onPress={select}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <AppTranslatableText
              variant="smallTitle"
              tone={isCurrent ? 'accent' : 'text'}
              numberOfLines={hasRoomBeside ? 4 : undefined}
              style={styles.title}
            >
              {title}
            </AppTranslatableText>
          </Pressable>
          <View style={styles.actions}>
            <View style={styles.bars}>
              {isCurrent && <AudioLevelBars color={roles.accent} isActive={isHeard} />}
            </View>
            <View ref={shareButton} collapsable={false}>
              <IconButton
                icon="share"
                label={`Compartir: ${title}`}
                size={18}
                color={roles.textSecondary}
                onPress={() => void share()}
              />
            </View>
            <IconButton
              icon="trash"
              label={`Eliminar de la lista: ${title}`}
              size={18}
              color={roles.textSecondary}
              onPress={onDelete}
            />
          </View>
        </View>
      </View>
      {handle}
    </View>
  )
})

const sign = 26

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    width: '100%',
    maxWidth: readingWidth,
    alignSelf: 'center',
    gap: space.m,
    paddingTop: space.m,
    paddingBottom: space.xs,
    paddingLeft: space.l,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  /** Where the list doesn't reach the edges of the screen. */
  round: { borderRadius: radius.m },
  audio: { flex: 1, flexDirection: 'row', gap: space.m },
  /** Large letters want the whole width. */
  stacked: { flexDirection: 'column' },
  words: { flex: 1 },
  pressed: { opacity: 0.6 },
  picture: { width: 80, height: 80, borderRadius: radius.m },
  sign: {
    position: 'absolute',
    left: 6,
    top: 80 - sign - 6,
    width: sign,
    height: sign,
    borderRadius: sign / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 20, 35, 0.72)',
  },
  alone: { position: 'relative', left: 0, top: 0 },
  title: { fontSize: 15, lineHeight: 19 },
  actions: { flexDirection: 'row', alignItems: 'center', marginRight: -space.m },
  bars: { flex: 1 },
})
