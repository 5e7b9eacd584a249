import type { ReactNode } from 'react'

export interface ModalLayerProps {
  isOpen: boolean
  /** The reader wants it gone: Escape, the phone's back gesture, a tap beside it. */
  onClose: () => void
  /** What it is, for screen readers. */
  label: string
  placement: 'bottom' | 'center' | 'free'
  children: ReactNode
}
