import type { TextProps } from 'react-native'

/** Phones shrink a text by themselves. */
export const useFitting = (_text: string, fontSize: number, smallest: number): TextProps => ({
  adjustsFontSizeToFit: true,
  minimumFontScale: smallest / fontSize,
})
