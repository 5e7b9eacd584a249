import { useTranslated } from './translation/useTranslated'

/** Inside a text with letters of its own: the words in the reader's language. */
export const TranslatableTextBuilder = ({ text }: { text: string }) => useTranslated(text)
