import type { TextStyle } from 'react-native'
import { font } from './fonts'

const grey = '#969696'

interface StyleOptions {
  size?: number
  color?: string
}

const sized = (size: number, lineHeight?: number): TextStyle =>
  lineHeight ? { fontSize: size, lineHeight: Math.round(size * lineHeight) } : { fontSize: size }

/** The text styles that the screens share. Sizes are points, line heights multiples of them. */
export const AppTextStyles = {
  ibmPlexSansRegular: ({ size = 14, color = grey }: StyleOptions = {}): TextStyle => ({
    ...font('IBMPlexSans', 400),
    ...sized(size, 1.4),
    color,
  }),
}

export const ibmPlexSansMediumStyle = ({ size = 14, color = grey }: StyleOptions = {}): TextStyle => ({
  ...font('IBMPlexSans', 500),
  ...sized(size),
  color,
})

export const ibmPlexSansSemiBoldStyle = (color: string, size = 14): TextStyle => ({
  ...font('IBMPlexSans', 600),
  ...sized(size),
  color,
})

export const ibmPlexSansBoldStyle = ({ size = 14, color = grey }: StyleOptions = {}): TextStyle => ({
  ...font('IBMPlexSans', 700),
  ...sized(size),
  color,
})

export const publicoHeadlineBoldStyle = (color: string, size: number): TextStyle => ({
  ...font('PublicoHeadline', 700),
  ...sized(size),
  color,
})

export const publicoHeadlineExtraBoldStyle = (color: string, size: number, lineHeight = 1.2): TextStyle => ({
  ...font('PublicoHeadline', 800),
  ...sized(size, lineHeight),
  letterSpacing: 0.3,
  color,
})
