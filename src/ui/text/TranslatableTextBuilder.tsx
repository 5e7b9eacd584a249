import type { ReactNode } from 'react'
import { useTranslated } from './translation/useTranslated'

interface TranslatableTextBuilderProps {
  text: string
  /** Left out, the text itself is what there is to show: inside a text with letters of its own. */
  children?: (text: string) => ReactNode
}

/** For a text that a component of its own draws: hands it over in the reader's language. */
export function TranslatableTextBuilder({ text, children }: TranslatableTextBuilderProps) {
  const shown = useTranslated(text)
  return children ? children(shown) : shown
}
