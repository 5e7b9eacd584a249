import { AppText, type AppTextProps } from './AppText'
import { isWrittenInCapitals } from './translation/capitals'
import { useTranslations } from './translation/useTranslated'

interface AppTranslatableTextProps extends AppTextProps {
  children: string
  forceCapitals?: boolean
}

/** A text of ours, in Spanish at once and in the reader's language as soon as it is there. */
export function AppTranslatableText({ children, forceCapitals = false, ...props }: AppTranslatableTextProps) {
  const translated = useTranslations([children])?.[0]
  const isTranslated = translated !== undefined
  const text = translated ?? children
  const shown = forceCapitals || (isTranslated && isWrittenInCapitals(children)) ? text.toUpperCase() : text
  return <AppText {...props}>{shown}</AppText>
}
