import type { AccessibilityActionEvent } from 'react-native'
import type { Article } from '@/features/news/model/Article'
import { useTranslations } from '@/ui/text/translation/useTranslated'
import type { BoardSaving } from '../../BoardsScope'
import type { CardAction } from './cardAction'

/** What those who listen can do with a card besides opening it, in their language. For observers. */
export function useSpokenActions(article: Article, action?: CardAction, saving?: BoardSaving) {
  const actions = [
    action,
    saving && {
      label: saving.isSaved(article.id) ? 'Quitar de guardados' : 'Guardar',
      run: () => saving.toggle(article),
    },
  ].filter((each) => each !== undefined)
  const labels = actions.map(({ label }) => label)
  const said = useTranslations(labels) ?? labels
  return {
    accessibilityActions: labels.map((name, index) => ({ name, label: said[index] })),
    onAccessibilityAction: ({ nativeEvent: { actionName } }: AccessibilityActionEvent) =>
      actions.find(({ label }) => label === actionName)?.run(),
  }
}
