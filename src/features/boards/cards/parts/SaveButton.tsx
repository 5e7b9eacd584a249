import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'
import { isArticleDetailType } from '@/features/news/detail/articleKind'
import type { Article } from '@/features/news/model/Article'
import { IconButton } from '@/ui/buttons/IconButton'
import { useTheme } from '@/ui/theme'
import { type BoardSaving, useBoards } from '../../BoardsScope'

/** For articles of our own; nothing for all other items. */
export function useSaving({ id, type }: Article): BoardSaving | undefined {
  const { saving } = useBoards()
  return id > 0 && isArticleDetailType(type) ? saving : undefined
}

/** Keeps the article of a card to read later, and shows whether it is kept. */
export const SaveButton = observer(function SaveButton({
  article,
  color,
}: {
  article: Article
  color?: string
}) {
  const { roles } = useTheme()
  const saving = useSaving(article)
  if (!saving) return null
  const isSaved = saving.isSaved(article.id)
  return (
    <IconButton
      icon="bookmark"
      filled={isSaved}
      selected={isSaved}
      label={`Guardar: ${article.title}`}
      size={18}
      color={color ?? (isSaved ? roles.accent : roles.textSecondary)}
      onPress={() => saving.toggle(article)}
      style={styles.button}
    />
  )
})

const styles = StyleSheet.create({ button: { width: 36, marginVertical: -14 } })
