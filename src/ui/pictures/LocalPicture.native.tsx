import { Image } from 'expo-image'
import type { LocalPictureProps } from './LocalPictureProps'

export type { PictureAsset } from './LocalPictureProps'

/** Decorates; the text beside it says what there is to know. */
export function LocalPicture({ source, fit = 'cover', anchor = 'center', style }: LocalPictureProps) {
  return <Image source={source} accessible={false} contentFit={fit} contentPosition={anchor} style={style} />
}
