import { guardTap } from '@/platform/secondTap/guardTap'
import { useRowState } from '../lists/useRowState'

/** Whether something is unfolded, and what folds and unfolds it. Who taps twice wants that once. The row of a list has one. */
export function useFold(startsOpen = false): [isOpen: boolean, toggle: () => void] {
  const [isOpen, setIsOpen] = useRowState('fold', startsOpen)
  const toggle = () => {
    setIsOpen(!isOpen)
    guardTap(true)
  }
  return [isOpen, toggle]
}
