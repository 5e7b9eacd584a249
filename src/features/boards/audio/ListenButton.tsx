import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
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
}

/** Offers the spoken article where there is one. */
export const ListenButton = observer(function ListenButton({ article, source, color }: ListenButtonProps) {
  const { roles } = useTheme()
  const { audio, place } = useRecording(article)
  const action = useMemo(
    () => audio && { label: 'Reproducir audio', run: () => audio.play(article, source) },
    [audio, article, source],
  )
  useCardAction(action)
  if (!action) return place
  return (
    <IconButton
      icon="headphones"
      label={action.label}
      belongsTo={headlineId(article)}
      hint="Doble toque para reproducir el audio"
      size={18}
      color={color ?? roles.textSecondary}
      onPress={action.run}
      style={styles.button}
    />
  )
})

const listenWidth = 36

const styles = StyleSheet.create({ button: { width: listenWidth, marginVertical: -14 } })
