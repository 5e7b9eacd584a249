import { createElement } from 'react'
import { StyleSheet } from 'react-native'
import type { LocalPictureProps } from './LocalPictureProps'

export type { PictureAsset } from './LocalPictureProps'

/** Decorates; the text beside it says what there is to know. */
export function LocalPicture({ source, fit = 'cover', anchor = 'center', style }: LocalPictureProps) {
  return createElement('img', {
    ...(typeof source === 'object' ? { srcSet: source.srcSet, src: source.uri } : { src: source }),
    alt: '',
    draggable: false,
    style: { ...StyleSheet.flatten(style), objectFit: fit, objectPosition: anchor },
  })
}
