import { expect, it } from 'vitest'
import { placeTooltip, tooltipWidth } from './tooltipPlace'

const phone = { width: 390, height: 844 }
const bubble = { width: 290, height: 100 }
const label = (x: number, y: number) => ({ x, y, width: 60, height: 20 })

it.each([
  ['under the label', label(40, 200), { left: 32, top: 222, arrowOffset: 30, showAbove: false }],
  ['over a label at the foot of the screen', label(40, 780), { left: 32, top: 678, showAbove: true }],
  ['in sight of a label that is half scrolled away', label(40, -30), { top: 16, showAbove: true }],
  ['inside the column, its arrow at the label', label(300, 200), { left: 32, arrowOffset: 262 }],
])('stands %s', (_, anchor, place) => {
  expect(placeTooltip(anchor, bubble, phone, 20)).toMatchObject(place)
})

it('is as wide as the column lets it', () => {
  expect([390, 834, 139].map((width) => tooltipWidth(width, width > 600 ? 80 : 20))).toEqual([
    290,
    320,
    undefined,
  ])
})
