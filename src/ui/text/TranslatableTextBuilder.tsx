import type { ReactNode } from 'react'
import { useTranslated } from './translation/useTranslated'

interface TranslatableTextBuilderProps {
  text: string
  children: (text: string) => ReactNode
}

/** For a text that a component of its own draws: hands it over in the reader's language. */
export function TranslatableTextBuilder({ text, children }: TranslatableTextBuilderProps) {
  return children(useTranslated(text))
}
