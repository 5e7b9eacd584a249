import type { Ref } from 'react'
import { Text, type TextInstance, type TextProps, type TextStyle } from 'react-native'
import { useTheme } from '@/ui/theme'
import { fixedLetters } from './fixedLetters'
import { font } from './fonts'
import { WholeWords } from './WholeWords'

/** The voices of the paper. A screen picks one and changes size or colour only where it must. */
export const textVariants = {
  /** Lead story of the front page. */
  display: { ...font('PublicoHeadline', 800), fontSize: 30, lineHeight: 34, letterSpacing: -0.2 },
  /** Headline of an opened article, of a large card. */
  headline: { ...font('PublicoHeadline', 700), fontSize: 24, lineHeight: 28, letterSpacing: -0.1 },
  /** Headline of an ordinary card. */
  title: { ...font('PublicoHeadline', 700), fontSize: 19, lineHeight: 23 },
  /** Headline in a dense list. */
  smallTitle: { ...font('PublicoHeadline', 700), fontSize: 16, lineHeight: 20 },
  /** Summary under a headline. */
  summary: { ...font('IBMPlexSans', 400), fontSize: 15, lineHeight: 22 },
  body: { ...font('IBMPlexSans', 400), fontSize: 16, lineHeight: 24 },
  label: { ...font('IBMPlexSans', 500), fontSize: 14, lineHeight: 20 },
  button: { ...font('IBMPlexSans', 600), fontSize: 16, lineHeight: 22 },
  /** Section names over a headline, small capitals by size and weight. */
  kicker: { ...font('IBMPlexSans', 600), fontSize: 12, lineHeight: 16, letterSpacing: 0.3 },
  /** Bylines, dates, captions. */
  caption: { ...font('IBMPlexSans', 400), fontSize: 12, lineHeight: 16 },
} satisfies Record<string, TextStyle>

type TextVariant = keyof typeof textVariants
type Tone = 'text' | 'textSecondary' | 'textTertiary' | 'accent' | 'onAccent' | 'error'

const toneOf: Partial<Record<TextVariant, Tone>> = {
  summary: 'textSecondary',
  button: 'accent',
  kicker: 'accent',
  caption: 'textTertiary',
}

/** How deep a heading lies in its page: readers who listen jump from one to the next. */
const headingLevels: Partial<Record<TextVariant, number>> = { display: 1, smallTitle: 3 }

export interface AppTextProps extends TextProps {
  variant?: TextVariant
  tone?: Tone
  /** Shrinks rather than that a word is broken inside, as every heading does: for names in a narrow frame. */
  keepsWords?: boolean
  ref?: Ref<TextInstance>
}

export function AppText({ variant = 'body', tone, style, keepsWords, ...props }: AppTextProps) {
  const { roles } = useTheme()
  const { allowFontScaling, maxFontSizeMultiplier: most, numberOfLines, role } = props
  // A single line ends with an ellipsis.
  const Letters = (keepsWords ?? role === 'heading') && numberOfLines !== 1 ? WholeWords : Text
  const letters = [textVariants[variant], { color: roles[tone ?? toneOf[variant] ?? 'text'] }, style]
  return (
    <Letters
      {...(role === 'heading' && { 'aria-level': headingLevels[variant] ?? 2 })}
      {...props}
      style={
        allowFontScaling === false ? fixedLetters(letters) : most ? fixedLetters(letters, most) : letters
      }
    />
  )
}
