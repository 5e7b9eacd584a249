import type { TextProps } from 'react-native'
import type { Fitting } from './Fitting'

/** Phones shrink a text by themselves. */
export function useFitting({ isOn, fontSize, minimumFontSize }: Fitting): TextProps {
  if (!isOn || minimumFontSize >= fontSize) return {}
  return { adjustsFontSizeToFit: true, minimumFontScale: minimumFontSize / fontSize }
}
