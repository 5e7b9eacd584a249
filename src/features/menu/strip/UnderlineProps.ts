import type { Ref } from 'react'
import type { TabRect } from './stripGeometry'

export interface UnderlineHandle {
  /** A choice glides there; under a moving finger the bar is where the finger is. */
  place(rect: TabRect | undefined, glides?: boolean): void
}

export interface UnderlineProps {
  color: string
  ref?: Ref<UnderlineHandle>
}
