import type { TextStyle } from 'react-native'
import { font } from '@/ui/text/fonts'

const size = (fontSize: number, lineHeight: number, letterSpacing = 0): TextStyle => ({
  ...font('PublicoHeadline', fontSize >= 28 ? 800 : 700),
  fontSize,
  lineHeight,
  letterSpacing,
})

/** The steps of the front page, from the lead story down to a line in a list. */
const steps = {
  banner: size(46, 48, -0.8),
  high: size(37, 40, -0.6),
  lead: size(34, 38, -0.5),
  major: size(28, 32, -0.4),
  story: size(24, 28, -0.2),
  minor: size(20, 24, -0.1),
  small: size(17, 21),
  list: size(16, 20),
}

/** The column of a phone less than 380 points wide. */
export const narrow = 340

/** A headline fills its column: some twenty letters to the line, whatever the screen. */
export function storyHeadline(width: number): TextStyle {
  if (width < 200) return steps.small
  if (width < 300) return steps.minor
  return width < 420 ? steps.story : steps.major
}

/** `isCompact` is the newsroom's wish for narrow phones. */
export function leadHeadline(width: number, isCompact = true): TextStyle {
  if (width < narrow) return isCompact ? steps.major : steps.lead
  if (width < 360) return steps.lead
  return width < 440 ? steps.high : steps.banner
}

export const listHeadline = steps.list
export const posterHeadline = steps.small

/** Lines of like length, for headlines that stand by themselves. */
export const balanced = { textWrapStyle: 'balance' } as TextStyle
export const centered: TextStyle = { textAlign: 'center', ...balanced }
