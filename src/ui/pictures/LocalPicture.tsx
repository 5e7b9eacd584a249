import { createElement } from 'react'
import { StyleSheet } from 'react-native'
import type { LocalPictureProps } from './LocalPictureProps'

export type { PictureAsset } from './LocalPictureProps'

/** Decorates; the text beside it says what there is to know. */
export function LocalPicture({ source, fit = 'cover', anchor = 'center', style }: LocalPictureProps) {
  return createElement('img', {
    src: typeof source === 'object' ? source.uri : source,
    alt: '',
    draggable: false,
    style: { ...StyleSheet.flatten(style), objectFit: fit, objectPosition: anchor },
  })
}
