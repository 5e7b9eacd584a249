import { requireOptionalNativeModule } from 'expo'
import { PixelRatio, StyleSheet } from 'react-native'

/** Ours, in `modules/line-heights`, and for Android only: on iPhones lines grow as their letters do. */
interface LineHeightsModule {
  grown(height: number): number
}

let known = new Map<number, number>()
let knownScale = 1

/** What Android must be asked for so that a line of this height grows as the letters in it do. */
export function grownLine(height: number): number {
  const scale = PixelRatio.getFontScale()
  if (scale !== knownScale) known = new Map()
  knownScale = scale
  // Once for each height: every text of every page asks, and iPhones look long for a module that they don't have.
  if (scale > 1 && !known.has(height))
    known.set(height, requireOptionalNativeModule<LineHeightsModule>('LineHeights')?.grown(height) ?? height)
  return known.get(height) ?? height
}

/** For all lines of the app, those of its libraries too. Before the first of them is drawn. */
export function growLines() {
  StyleSheet.setStyleAttributePreprocessor('lineHeight', (height: unknown) =>
    typeof height === 'number' ? grownLine(height) : height,
  )
}
