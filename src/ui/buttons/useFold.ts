import { useState } from 'react'
import { guardTap } from '@/platform/secondTap/guardTap'

/** Whether something is unfolded, and what folds and unfolds it. Who taps twice wants that once. */
export function useFold(startsOpen = false): [isOpen: boolean, toggle: () => void] {
  const [isOpen, setIsOpen] = useState(startsOpen)
  const toggle = () => {
    setIsOpen(!isOpen)
    guardTap(true)
  }
  return [isOpen, toggle]
}
