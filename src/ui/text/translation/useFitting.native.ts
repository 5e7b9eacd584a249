import type { TextProps } from 'react-native'
import type { Fitting } from './useFitting'

export type { Fitting } from './useFitting'

/** Phones shrink a text by themselves. */
export function useFitting({ isOn, fontSize, minimumFontSize }: Fitting): TextProps {
  if (!isOn || minimumFontSize >= fontSize) return {}
  return { adjustsFontSizeToFit: true, minimumFontScale: minimumFontSize / fontSize }
}
