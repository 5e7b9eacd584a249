import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { IconButton } from '@/ui/buttons/IconButton'
import { useTheme } from '@/ui/theme'
import type { BoardAudioSource } from '../BoardsScope'
import { useCardAction } from '../cards/parts/cardAction'
import { headlineId } from '../model/itemKeys'
import { useRecording } from './useRecording'

interface ListenButtonProps {
  article: Article
  source: BoardAudioSource
  color?: string
  /** At the end of a line of its own, which is there before the recording is found: the page doesn't move then. */
  isAlone?: boolean
}

/** Offers the spoken article where there is one. */
export const ListenButton = observer(function ListenButton({
  article,
  source,
  color,
  isAlone,
}: ListenButtonProps) {
  const { roles } = useTheme()
  const { audio, place } = useRecording(article)
  const action = useMemo(
    () => audio && { label: 'Reproducir audio', run: () => audio.play(article, source) },
    [audio, article, source],
  )
  useCardAction(action)
  if (!action) return isAlone && place ? <View style={styles.line}>{place}</View> : place
  return (
    <IconButton
      icon="headphones"
      label={action.label}
      belongsTo={headlineId(article)}
      hint="Doble toque para reproducir el audio"
      size={18}
      color={color ?? roles.textSecondary}
      onPress={action.run}
      style={[styles.button, isAlone && styles.alone]}
    />
  )
})

const listenWidth = 36

const styles = StyleSheet.create({
  button: { width: listenWidth, marginVertical: -14 },
  alone: { alignSelf: 'flex-end', marginEnd: -9 },
  line: { height: 16 },
})
