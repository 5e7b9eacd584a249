import { log } from '@/core/diagnostics/log'
import type { Box, Size } from '@/ui/layout/geometry'
import { distance, gap, narrowest, type TooltipPlace, tooltipArrow, widest } from './tooltipPlace'

interface Tooltip {
  label: string
  text: string
  anchor: Box
  /** Without a width, there is no room for it. */
  bubble: Size
  place: TooltipPlace
  screen: { width: number }
  margin: number
}

const one = (value: number) => value.toFixed(1)

/** Why an explanation stands where it does: for whoever hears that one is cut off. */
export function logTooltip({ label, text, anchor, bubble, place, screen, margin }: Tooltip) {
  const say = (line: string) => log.debug(`[TRUST_TOOLTIP] ${line}`)
  const column = screen.width - 2 * margin
  const [left, right] = [margin + gap.left, screen.width - margin - gap.right]
  const { width, height } = bubble
  say('-'.repeat(48))
  say(`label="${label}" desc_len=${text.length}`)
  say(`screenW=${one(screen.width)} isTablet=${margin > 20}`)
  say(`contentMargin=${one(margin)} bubbleMaxW=${one(column)} -> capped=${widest}`)
  say(`anchor dx=${one(anchor.x)} dy=${one(anchor.y)} sizeW=${one(anchor.width)} sizeH=${one(anchor.height)}`)
  say(`bounds L=${one(left)} R=${one(right)} centerX=${one(anchor.x + anchor.width / 2)}`)
  const room = Math.max(0, Math.min(column, widest, right - left))
  if (width === 0) return say(`skip: insufficient width bubbleW=${one(room)} min=${one(narrowest)}`)
  const gaps = `gaps L=${one(gap.left)} R=${one(gap.right)}`
  say(
    `base bubbleWidth=${one(width)} (max=${one(Math.min(column, widest))}) span=${one(right - left)} ${gaps}`,
  )
  say(`adjusted bubbleWidth=${one(width)} (maxLeft=${one(right - width)})`)
  say(`pos left(anchorLeft)=${one(anchor.x)} -> left=${one(place.left)}`)
  const measures = `(gap=${one(distance)} arrowH=${one(tooltipArrow.height)})`
  say(
    `vertical dy=${one(place.top - anchor.y)} showAbove=${place.showAbove} globalTop=${one(place.top)} ${measures}`,
  )
  say(`arrowOffset=${one(place.arrowOffset)} bubbleW=${one(width)} bubbleH=${one(height)}`)
  say(`final left=${one(place.left)} right=${one(place.left + width)} boundsR=${one(right)}`)
}
