/*
 * Draws the headphones and sound waves that the playlist pictures share. Both functions return
 * plain SVG strings: shapes are laid out around 0, 0 and then moved into place, and left and right
 * come from one drawing mirrored by a factor of 1 or -1.
 */
import { group, path, rect, stroke } from '../../../backend/pictures/kit/shapes'
import type { Interface } from '../walkthrough/Interface'

const shell = '#FDF4DF'
const cushion = '#00223F'
const amber = '#F2B33D'

/** A pair of headphones around whatever is `radius` wide at (x, y): a picture, or nothing. */
export function headphones(ui: Interface, x: number, y: number, radius: number, content: string): string {
  const band = radius + 24
  const drop = radius * 0.1
  // Up from `drop` on the left, over the top in a half circle, and down again on the right.
  const arc = (r: number) => `M${-r} ${drop}V0A${r} ${r} 0 0 1 ${r} 0V${drop}`
  // Drawn for the right side. It is mirrored around its own origin first and moved afterwards:
  // with a radius of 146 the cups sit at -162 and 162.
  const cup = (side: 1 | -1) => {
    const tall = radius * 0.86
    return group(
      [
        rect(-30, drop - tall / 2 + 12, 34, tall, cushion, 'rx="17"'),
        rect(-4, drop - tall / 2 + 4, 46, tall + 16, shell, 'rx="22"'),
        rect(14, drop - tall * 0.3 + 12, 9, tall * 0.6, amber, 'rx="4.5"'),
      ].join(''),
      `translate(${side * (band - 8)} 0) scale(${side} 1)`,
    )
  }
  // Empty content also drops the shadow. The cups come last, to lie over the edge of the content.
  return group(
    [
      content && ui.shadow(-band, -band + 30, band * 2, band * 2 - 30, band, 0.3),
      stroke(arc(band + 8), shell, 26),
      stroke(arc(band - 4), cushion, 7),
      content,
      cup(-1),
      cup(1),
    ].join(''),
    `translate(${x} ${y})`,
  )
}

/** What is heard, spreading to one side. */
export function waves(x: number, y: number, side: 1 | -1): string {
  // Wider waves start further out: reaches of 22, 42 and 62 begin 15.4, 29.4 and 43.4 from x.
  const wave = (reach: number, opacity: number) =>
    path(
      `M0 ${-reach}Q${reach * 0.72} 0 0 ${reach}`,
      'none',
      `stroke="#FFFFFF" stroke-width="9" stroke-linecap="round" stroke-opacity="${opacity}" transform="translate(${x + side * reach * 0.7} ${y}) scale(${side} 1)"`,
    )
  return wave(22, 0.95) + wave(42, 0.65) + wave(62, 0.35)
}
