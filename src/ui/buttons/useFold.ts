import { guardTap } from '@/platform/secondTap/guardTap'
import { useRowState } from '../lists/useRowState'

/**
 * Whether something is unfolded, and what folds and unfolds it. Who taps twice wants that once. In the row of a list it
 * needs a name, by which it is found again.
 */
export function useFold(startsOpen = false, name?: string): [isOpen: boolean, toggle: () => void] {
  const [isOpen, setIsOpen] = useRowState(name, startsOpen)
  const toggle = () => {
    setIsOpen(!isOpen)
    guardTap(true)
  }
  return [isOpen, toggle]
}
