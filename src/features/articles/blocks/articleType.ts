import { createContext, useContext } from 'react'
import type { TextStyle } from 'react-native'
import { font } from '@/ui/text/fonts'
import { useIsTablet } from '@/ui/theme'

const TextStepContext = createContext(0)

/** The reader's text size, in points above or below normal, for everything inside an article. */
export const TextStepScope = TextStepContext.Provider

type Voice =
  'title' | 'plain' | 'heading' | 'body' | 'quote' | 'entryTitle' | 'cardTitle' | 'sans' | 'note' | 'caption'

interface Setting {
  size: number
  /** A wide page is read from further away, and its long lines need larger letters. */
  sizeOnTablet?: number
  lineHeight: number
  font: TextStyle
  letterSpacing?: number
  /** Lines of about the same length, as a headline has them. */
  isEven?: boolean
}

const settings: Record<Voice, Setting> = {
  title: {
    size: 24,
    sizeOnTablet: 36,
    lineHeight: 1.17,
    font: font('PublicoHeadline', 800),
    letterSpacing: -0.2,
    isEven: true,
  },
  /** What is said apart from the story: under the headline, in a text of the newsroom's own. */
  plain: { size: 18, sizeOnTablet: 21, lineHeight: 1.45, font: font('IBMPlexSans', 400) },
  heading: {
    size: 18,
    sizeOnTablet: 23,
    lineHeight: 1.25,
    font: font('PublicoHeadline', 800),
    isEven: true,
  },
  body: { size: 18, sizeOnTablet: 21, lineHeight: 1.6, font: font('PublicoHeadline', 400) },
  quote: { size: 18, sizeOnTablet: 23, lineHeight: 1.3, font: font('PublicoHeadline', 800), isEven: true },
  entryTitle: {
    size: 16,
    sizeOnTablet: 20,
    lineHeight: 1.25,
    font: font('PublicoHeadline', 800),
    isEven: true,
  },
  cardTitle: { size: 15, lineHeight: 1.25, font: font('PublicoHeadline', 800) },
  sans: { size: 16, lineHeight: 1.45, font: font('IBMPlexSans', 400) },
  note: { size: 13, lineHeight: 1.45, font: font('IBMPlexSans', 400) },
  caption: { size: 12, lineHeight: 1.4, font: font('IBMPlexSans', 400) },
}

const smallestReadable = 10

/** The type of an article at the reader's text size. */
export function useArticleText(voice: Voice): TextStyle {
  const { size, sizeOnTablet = size, lineHeight, font, letterSpacing, isEven } = settings[voice]
  const step = useContext(TextStepContext)
  const fontSize = Math.max(smallestReadable, (useIsTablet() ? sizeOnTablet : size) + step)
  // For browsers: no word stands alone in the last line.
  const wrap = { textWrapStyle: isEven ? 'balance' : 'var(--pretty, pretty)' } as TextStyle
  return { ...font, ...wrap, fontSize, lineHeight: Math.round(fontSize * lineHeight), letterSpacing }
}
