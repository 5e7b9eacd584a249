import { autorun, reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { useAudio } from '@/features/audio/AudioScope'
import { moveItem } from '@/ui/lists/carryRow'
import { ReorderList } from '@/ui/lists/ReorderList'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useTheme } from '@/ui/theme'
import type { SavedAudio } from '../data/SavedAudio'
import { usePlaylist } from '../PlaylistScope'
import { PlaylistHeader } from './PlaylistHeader'
import { PlaylistRow } from './PlaylistRow'

const keyOf = ({ id }: SavedAudio) => String(id)

/** The list itself, in the reader's order. */
export const PlaylistEntries = observer(function PlaylistEntries() {
  const { playlist, playback, events } = usePlaylist()
  const { player } = useAudio()
  const snackBars = useSnackBars()
  const { roles } = useTheme()
  const { items } = playlist

  useEffect(() => autorun(() => playback.askAhead()), [playback])
  // One sentence whatever is wrong with it: only the newspaper can tell the causes apart.
  useEffect(
    () =>
      reaction(
        () => player.missing,
        (missing) => missing && snackBars.showTimed('Este audio no está disponible'),
      ),
    [player, snackBars],
  )

  const move = (from: number, to: number) => {
    const audio = items[from]!
    playlist.setItems(moveItem(items, from, to))
    events.moved(audio, from, to)
  }
  const remove = async (audio: SavedAudio) => {
    const place = items.indexOf(audio)
    const restore = async () => {
      if (!(await playlist.addAudio(audio, place))) tellWhy()
    }
    const withdraw = snackBars.showUndo('Audio eliminado', () => void restore())
    if (await playlist.removeAudio(audio.id)) return
    withdraw()
    tellWhy()
  }
  const tellWhy = () => {
    if (playlist.errorMessage) snackBars.showTimed(playlist.errorMessage)
  }
  return (
    <ReorderList
      items={items}
      keyOf={keyOf}
      nameOf={({ title }) => title}
      label="Lista de reproducción"
      ground={roles.raised}
      header={<PlaylistHeader />}
      shownKey={playback.currentId === undefined ? undefined : String(playback.currentId)}
      onMove={move}
      renderItem={(audio, handle) => (
        <PlaylistRow audio={audio} handle={handle} onDelete={() => void remove(audio)} />
      )}
    />
  )
})
