import type { ImageStyle, StyleProp } from 'react-native'

export interface LocalPictureProps {
  source: PictureAsset
  fit?: 'cover' | 'contain'
  /** Which part stays when the picture is cut. */
  anchor?: 'center' | 'top' | 'bottom'
  style?: StyleProp<ImageStyle>
}

/**
 * A picture that comes with the app: what `require('…/picture.webp')` gives. Browsers, which fetch it, may have a
 * `srcSet` to choose from.
 */
export type PictureAsset = number | { uri: string; srcSet?: string }
