import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { seconds } from '@/core/time/durations'
import { IconButton } from '@/ui/buttons/IconButton'
import { Icon } from '@/ui/icons/Icon'
import { Entrance } from '@/ui/layout/Entrance'
import { Spinner } from '@/ui/loading/Spinner'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { AppTranslatableText } from '@/ui/text/AppTranslatableText'
import { font } from '@/ui/text/fonts'
import { TranslatableSegmentsText } from '@/ui/text/TranslatableSegmentsText'
import { lightTheme, radius, space } from '@/ui/theme'
import { useAudio } from '../AudioScope'
import type { Track } from '../player/Track'

const confirmationTime = 5 * seconds

/** Puts the article that is heard on the reader's playlist, and says where it lies now. */
export function SaveToPlaylist({ track }: { track: Track }) {
  return track.newsId ? <Control key={track.url} track={track} newsId={track.newsId} /> : null
}

const Control = observer(function Control({ track, newsId }: { track: Track; newsId: number }) {
  const { player, playlist } = useAudio()
  const snackBars = useSnackBars()
  const [state, setState] = useState<'idle' | 'saving' | 'confirmed'>('idle')
  useEffect(() => {
    if (state !== 'confirmed') return
    const timer = setTimeout(() => setState('idle'), confirmationTime)
    return () => clearTimeout(timer)
  }, [state])

  const save = async () => {
    setState('saving')
    const outcome = await playlist.add(track)
    setState(outcome === 'added' ? 'confirmed' : 'idle')
    if (typeof outcome === 'object') snackBars.showTimed(outcome.failure)
  }
  const openPlaylist = () => {
    player.pause()
    playlist.open()
  }
  if (state === 'confirmed') return <Confirmation onOpen={openPlaylist} onClose={() => setState('idle')} />
  if (playlist.contains(newsId))
    return (
      <View style={styles.control}>
        <Icon name="playlist" size={18} color="#FFFFFF" />
        <AppTranslatableText style={styles.white}>Audio Guardado</AppTranslatableText>
        <Icon name="check" size={16} color="#FFFFFF" />
      </View>
    )
  return (
    <Pressable
      role="button"
      aria-busy={state === 'saving'}
      disabled={state === 'saving'}
      onPress={() => void save()}
      style={({ pressed }) => [styles.control, pressed && styles.pressed]}
    >
      <Icon name="playlist" size={18} color="#FFFFFF" />
      <AppTranslatableText style={styles.white}>Agregar a Lista de reproducción</AppTranslatableText>
      {state === 'saving' ? (
        <Spinner size={16} color="#FFFFFF" immediate />
      ) : (
        <Icon name="plus" size={16} color="#FFFFFF" />
      )}
    </Pressable>
  )
})

/** Takes the place of the control: below that it would lie over the slider. */
function Confirmation({ onOpen, onClose }: { onOpen: () => void; onClose: () => void }) {
  const blue = lightTheme.roles.accent
  return (
    <Entrance duration={180} rise={8}>
      <View role="status" style={styles.card}>
        <Icon name="playlist" size={18} color={blue} />
        <TranslatableSegmentsText
          variant="label"
          style={styles.words}
          segments={[
            { text: 'Agregado a' },
            { text: ' ', translate: false },
            { text: 'Lista de Reproducción', style: [styles.link, { color: blue }], onPress: onOpen },
            { text: ' ›', translate: false, style: { color: blue } },
          ]}
        />
        <IconButton icon="close" label="Cerrar" size={18} color={blue} onPress={onClose} />
      </View>
    </Entrance>
  )
}

const styles = StyleSheet.create({
  control: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: space.s,
    minHeight: 44,
    paddingHorizontal: space.m,
    marginLeft: -space.m,
    borderRadius: radius.pill,
  },
  white: { flexShrink: 1, color: '#FFFFFF' },
  pressed: { opacity: 0.6 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    minHeight: 44,
    paddingLeft: space.m,
    borderRadius: radius.m,
    backgroundColor: '#FFFFFF',
  },
  words: { flex: 1, color: '#000000' },
  link: font('IBMPlexSans', 700),
})
