import type { TextStyle } from 'react-native'
import { type Column, holds } from '@/ui/layout/columns'
import { font } from '@/ui/text/fonts'

const size = (fontSize: number, lineHeight: number, letterSpacing = 0): TextStyle => ({
  ...font('PublicoHeadline', fontSize > 24 ? 800 : 700),
  fontSize,
  lineHeight,
  letterSpacing,
})

/** Its lines are closer together than its letters are high: an iPad would cut off their tails and accents. */
const closeLines: TextStyle = { paddingVertical: 3, marginVertical: -3 }

/** The steps of the front page, from the lead story down to a line in a list. */
const steps = {
  wideLead: { ...size(37, 40, -0.6), ...closeLines },
  lead: size(28, 32, -0.4),
  compactLead: size(26, 30, -0.4),
  story: size(24, 28, -0.2),
  minor: size(20, 24, -0.1),
  small: size(18, 22),
  list: size(15, 19),
}

/** A headline fills its column: some twenty letters to the line, whatever the screen. */
export function storyHeadline(column: Column): TextStyle {
  if (!holds(column, 'quarter')) return steps.small
  if (!holds(column, 'slim')) return steps.minor
  return steps.story
}

/** `isCompact` is the newsroom's wish for narrow phones. */
export function leadHeadline(column: Column, isCompact = true): TextStyle {
  if (!holds(column, 'quarter')) return steps.minor
  if (!holds(column, 'phone')) return isCompact ? steps.compactLead : steps.lead
  // It has no picture: in wide columns only its letters fill the place that its neighbours' pictures take.
  return holds(column, 'wide') ? steps.wideLead : steps.lead
}

export const listHeadline = steps.list
export const posterHeadline = size(13, 17)

/** Lines of like length, for headlines that stand by themselves. */
export const balanced = { textWrapStyle: 'balance' } as TextStyle
export const centered: TextStyle = { textAlign: 'center', ...balanced }
