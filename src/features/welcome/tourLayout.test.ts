import { expect, it } from 'vitest'
import { tourLayout } from './tourLayout'

it.each([
  ['phone', 390, 844],
  ['small phone', 360, 640],
  ['smallest phone', 320, 568],
  ['tablet', 834, 1112],
  ['tablet on its side', 1112, 834],
  ['low window', 1280, 600],
  ['phone on its side', 844, 390],
])('keeps the texts of the tour above its buttons on a %s', (_, width, height) => {
  const isTablet = width >= 600
  const layout = tourLayout({
    width,
    height,
    isTablet,
    isLandscapeTablet: isTablet && width > height,
    growth: 1,
  })
  const buttons = layout.buttonsInRow ? layout.buttonHeight : layout.buttonHeight * 2 + 20
  const controls = layout.spaceUnderButtons + buttons + layout.spaceUnderDots + 10
  expect(layout.textBottom).toBeGreaterThanOrEqual(controls + 16)
  expect(height - layout.textBottom).toBeGreaterThan(250)
})
