import { createElement } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'
import { StyleSheet } from 'react-native'

/** A picture that comes with the app: what `require('…/picture.webp')` gives. */
export type PictureAsset = number | { uri: string }

export interface LocalPictureProps {
  source: PictureAsset
  fit?: 'cover' | 'contain'
  /** Which part stays when the picture is cut. */
  anchor?: 'center' | 'top' | 'bottom'
  style?: StyleProp<ImageStyle>
}

/** Decorates; the text beside it says what there is to know. */
export function LocalPicture({ source, fit = 'cover', anchor = 'center', style }: LocalPictureProps) {
  return createElement('img', {
    src: typeof source === 'object' ? source.uri : source,
    alt: '',
    draggable: false,
    style: { ...StyleSheet.flatten(style), objectFit: fit, objectPosition: anchor },
  })
}
