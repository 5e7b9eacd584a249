import type { TextStyle } from 'react-native'
import { type Column, holds } from '@/ui/layout/columns'
import { font } from '@/ui/text/fonts'

const size = (fontSize: number, lineHeight: number, letterSpacing = 0): TextStyle => ({
  ...font('PublicoHeadline', fontSize >= 28 ? 800 : 700),
  fontSize,
  lineHeight,
  letterSpacing,
})

/** Its lines are closer together than its letters are high: an iPad would cut off their tails and accents. */
const closeLines: TextStyle = { paddingVertical: 3, marginVertical: -3 }

/** The steps of the front page, from the lead story down to a line in a list. */
const steps = {
  banner: { ...size(46, 48, -0.8), ...closeLines },
  high: { ...size(37, 40, -0.6), ...closeLines },
  lead: size(34, 38, -0.5),
  major: size(28, 32, -0.4),
  story: size(24, 28, -0.2),
  minor: size(20, 24, -0.1),
  small: size(17, 21),
  list: size(16, 20),
}

/** A headline fills its column: some twenty letters to the line, whatever the screen. */
export function storyHeadline(column: Column): TextStyle {
  if (!holds(column, 'quarter')) return steps.small
  if (!holds(column, 'slim')) return steps.minor
  return holds(column, 'wide') ? steps.major : steps.story
}

/** `isCompact` is the newsroom's wish for narrow phones. */
export function leadHeadline(column: Column, isCompact = true): TextStyle {
  if (!holds(column, 'quarter')) return steps.minor
  if (!holds(column, 'phone')) return isCompact ? steps.major : steps.lead
  if (!holds(column, 'broad')) return steps.lead
  return holds(column, 'wide') ? steps.banner : steps.high
}

export const listHeadline = steps.list
export const posterHeadline = steps.small

/** Lines of like length, for headlines that stand by themselves. */
export const balanced = { textWrapStyle: 'balance' } as TextStyle
export const centered: TextStyle = { textAlign: 'center', ...balanced }
