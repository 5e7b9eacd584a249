import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface NetworkPictureProps {
  url: string | undefined
  /** What the picture shows. An empty text means that it only decorates. */
  alt: string
  /** Width by height, known before the picture arrives, so that nothing moves. */
  aspectRatio?: number
  fit?: 'cover' | 'contain'
  /** For portraits and logos; the frame is as high as it is wide. */
  round?: boolean
  /**
   * How wide it is drawn, in points, where `style` does not say so; `screen` for whatever width that is. Lets the picture start
   * a little earlier.
   */
  width?: number | 'screen'
  /** Sharp enough to be enlarged. */
  inDetail?: boolean
  /** The picture is among the first things on the screen. */
  eager?: boolean
  style?: StyleProp<ViewStyle>
  /** Stands where there is no picture, instead of the paper's name. */
  placeholder?: ReactNode
  onError?: () => void
  /** Told the picture's own width by height once it has come. */
  onShape?: (shape: number) => void
}
