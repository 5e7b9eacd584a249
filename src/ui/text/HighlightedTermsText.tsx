import type { TextStyle } from 'react-native'
import { AppText, type AppTextProps } from './AppText'
import { font } from './fonts'
import { highlightPhrase, highlightTerms, type Stretch } from './translation/highlights'
import { useTranslations } from './translation/useTranslated'

interface HighlightedTermsTextProps extends AppTextProps {
  text: string
  terms: readonly string[]
  highlightStyle: TextStyle
}

/** A text in which some words stand out, also after it was translated. */
export function HighlightedTermsText({ text, terms, highlightStyle, ...props }: HighlightedTermsTextProps) {
  const [shown = '', ...shownTerms] = useTranslations([text, ...terms]) ?? [text, ...terms]
  return (
    <Stretches stretches={highlightTerms(shown, shownTerms)} highlightStyle={highlightStyle} {...props} />
  )
}

const phrases = ['mis noticias', 'la campanita']

/** Says that settings were saved, with the place to find them in bold. */
export function TranslatedPhraseHighlightText({ text, ...props }: AppTextProps & { text: string }) {
  const translated = useTranslations([text, ...phrases])
  const [shown = text, ...translatedPhrases] = translated ?? []
  const stretches = highlightPhrase(shown, [...phrases, ...translatedPhrases])
  return (
    <Stretches variant="label" stretches={stretches} highlightStyle={font('IBMPlexSans', 700)} {...props} />
  )
}

interface StretchesProps extends AppTextProps {
  stretches: readonly Stretch[]
  highlightStyle: TextStyle
}

function Stretches({ stretches, highlightStyle, ...props }: StretchesProps) {
  return (
    <AppText {...props}>
      {stretches.map(({ text, isHighlighted }, index) =>
        isHighlighted ? (
          <AppText key={index} {...props} style={[props.style, highlightStyle]}>
            {text}
          </AppText>
        ) : (
          text
        ),
      )}
    </AppText>
  )
}
