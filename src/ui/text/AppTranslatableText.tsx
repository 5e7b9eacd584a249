import { StyleSheet } from 'react-native'
import { AppText, type AppTextProps, textVariants } from './AppText'
import { isWrittenInCapitals } from './translation/capitals'
import { useFitting } from './translation/useFitting'
import { useTranslations } from './translation/useTranslated'

interface AppTranslatableTextProps extends AppTextProps {
  children: string
  forceCapitals?: boolean
  /** Translations are often longer: these let them have all the lines they need, or make their letters smaller. */
  dropLimitsWhenTranslated?: boolean
  shrinkWhenTranslated?: boolean
  minimumFontSize?: number
}

/** A text of ours, in Spanish at once and in the reader's language as soon as it is there. */
export function AppTranslatableText({
  children,
  forceCapitals = false,
  dropLimitsWhenTranslated = false,
  shrinkWhenTranslated = false,
  minimumFontSize = 10,
  numberOfLines,
  ...props
}: AppTranslatableTextProps) {
  const translated = useTranslations([children])?.[0]
  const isTranslated = translated !== undefined
  const text = translated ?? children
  const shown = forceCapitals || (isTranslated && isWrittenInCapitals(children)) ? text.toUpperCase() : text
  const lines = isTranslated && dropLimitsWhenTranslated ? undefined : numberOfLines
  const fontSize = StyleSheet.flatten(props.style)?.fontSize ?? textVariants[props.variant ?? 'body'].fontSize
  const fitting = useFitting({
    isOn: isTranslated && shrinkWhenTranslated && lines !== undefined,
    text: shown,
    fontSize,
    minimumFontSize,
  })
  return (
    <AppText {...fitting} {...props} numberOfLines={lines}>
      {shown}
    </AppText>
  )
}
