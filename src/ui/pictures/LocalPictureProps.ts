import type { ImageStyle, StyleProp } from 'react-native'

export interface LocalPictureProps {
  source: PictureAsset
  fit?: 'cover' | 'contain'
  /** Which part stays when the picture is cut. */
  anchor?: 'center' | 'top' | 'bottom'
  style?: StyleProp<ImageStyle>
}

/** A picture that comes with the app: what `require('…/picture.webp')` gives. */
export type PictureAsset = number | { uri: string }
