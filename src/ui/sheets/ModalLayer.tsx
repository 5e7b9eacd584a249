import {
  createElement,
  type MouseEvent,
  type SyntheticEvent,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { createPortal } from 'react-dom'
import type { ModalLayerProps } from './ModalLayerProps'

/** As long as the way out in the page's style sheet. */
const wayOut = 200

/**
 * The one layer over everything. The browser keeps the focus inside, gives it back afterwards and lets nothing
 * behind the layer be reached; the page's style sheet moves it in and out (`.layer`).
 */
export function ModalLayer({ isOpen, onClose, label, placement, children }: ModalLayerProps) {
  const layer = useRef<HTMLDialogElement>(null)
  const [isThere, setIsThere] = useState(isOpen)
  // Each opening begins anew, also when the last one is still on its way out.
  const [opening, setOpening] = useState({ isOpen, count: 0 })
  if (isOpen !== opening.isOpen) setOpening({ isOpen, count: opening.count + (isOpen ? 1 : 0) })
  if (isOpen && !isThere) setIsThere(true)

  useLayoutEffect(() => {
    const dialog = layer.current
    if (!isOpen || !dialog) return
    dialog.showModal()
    return () => dialog.close()
  }, [isOpen])

  useEffect(() => {
    if (isOpen || !isThere) return
    const timer = setTimeout(() => setIsThere(false), wayOut)
    return () => clearTimeout(timer)
  }, [isOpen, isThere])

  if (!isThere) return null
  const dialog = createElement(
    'dialog',
    {
      key: opening.count,
      ref: layer,
      className: `layer layer-${placement}`,
      'aria-label': label,
      onCancel: (event: SyntheticEvent) => {
        event.preventDefault()
        onClose()
      },
      // Some browsers close at a second Escape whatever the page says.
      onClose: () => isOpen && onClose(),
      onClick: (event: MouseEvent) => {
        event.stopPropagation()
        if (event.target === event.currentTarget) onClose()
      },
    },
    children,
  )
  return createPortal(dialog, document.body)
}
