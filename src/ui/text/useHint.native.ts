import { useTranslated } from './translation/useTranslated'

/** What is said of a control after a pause, in the reader's language. */
export const useHint = (text?: string): string | undefined => useTranslated(text)
