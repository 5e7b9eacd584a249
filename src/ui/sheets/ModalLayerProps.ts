import type { ReactNode, RefObject } from 'react'
import type { ViewInstance } from 'react-native'

export interface ModalLayerProps {
  isOpen: boolean
  /** The reader wants it gone: Escape, the phone's back gesture, a tap beside it. */
  onClose: () => void
  /** What it is, for screen readers. */
  label: string
  placement: 'bottom' | 'center' | 'free'
  /** The control that opened it, where that is known: on iOS readers who listen find themselves there again. */
  opener?: RefObject<ViewInstance | null>
  children: ReactNode
}
