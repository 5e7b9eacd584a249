import { StyleSheet } from 'react-native'
import type { Article } from '@/features/articles/model/Article'
import { IconButton } from '@/ui/buttons/IconButton'
import { useTheme } from '@/ui/theme'
import { useRecording } from './useRecording'

interface ListenButtonProps {
  article: Article
  source: 'home_footer' | 'home_columnist' | 'home_editorial'
  color?: string
}

/** Offers the spoken article where there is one. */
export function ListenButton({ article, source, color }: ListenButtonProps) {
  const { roles } = useTheme()
  const audio = useRecording(article)
  if (!audio) return null
  return (
    <IconButton
      icon="headphones"
      label="Reproducir audio"
      size={18}
      color={color ?? roles.text}
      onPress={() => audio.play(article, source)}
      style={styles.button}
    />
  )
}

const styles = StyleSheet.create({ button: { marginVertical: -14 } })
