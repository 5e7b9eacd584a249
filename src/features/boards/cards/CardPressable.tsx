import type { ReactNode } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { log } from '@/core/diagnostics/log'
import type { Article } from '@/features/articles/model/Article'
import { cardSemanticsLabel } from '../model/itemTexts'

interface CardPressableProps {
  article: Article
  onPress: (article: Article) => void
  /** Said before and after what the card says of its article. */
  leading?: string
  trailing?: string
  hint?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A card is one thing to touch and one thing to hear. */
export function CardPressable({
  article,
  onPress,
  leading,
  trailing,
  hint = 'Doble toque para abrir la noticia',
  style,
  children,
}: CardPressableProps) {
  const press = () => {
    log.debug(`[WIDGET_TAP_FLOW] Main widget tapped - ArticleId: ${article.id}, Title: ${article.title}`)
    onPress(article)
  }
  return (
    <Pressable
      role="link"
      accessibilityLabel={cardSemanticsLabel(article, leading, trailing)}
      accessibilityHint={hint}
      onPress={press}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } })
