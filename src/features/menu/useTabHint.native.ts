import { useTranslated } from '@/ui/text/translation/useTranslated'
import { tabAccessibilityText } from './frame/bottomTabs'

/** What is said of a tab after its name; those of the bar below name the place. */
export function useTabHint(isSelected: boolean, label?: string): string {
  const text = isSelected ? 'Seleccionado' : 'Doble toque para abrir'
  return useTranslated(label === undefined ? text : tabAccessibilityText(label, isSelected))
}
