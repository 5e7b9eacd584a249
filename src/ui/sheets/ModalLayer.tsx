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
import { history } from '@/platform/history/history'
import { guardTap } from '@/platform/secondTap/guardTap'
import { SafeAreaRoot } from '@/ui/layout/SafeArea'
import { CoveredSnackBars } from '@/ui/overlays/SnackBarScope'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { useIsCovered } from './LayerRoom'
import type { ModalLayerProps } from './ModalLayerProps'
import { openLayers } from './openLayers'
import { useVisibleRoom } from './useVisibleRoom'

/** As long as the way out in the page's style sheet. */
const wayOut = 200

/**
 * The one layer over everything. The browser keeps the focus inside, gives it back afterwards and lets nothing
 * behind the layer be reached; the page's style sheet moves it in and out (`.layer`). The browser's back button takes
 * it away before it leaves the page.
 */
export function ModalLayer({ isOpen: isWanted, onClose, label, placement, children }: ModalLayerProps) {
  const isCovered = useIsCovered(isWanted)
  const isOpen = isWanted && !isCovered
  const layer = useRef<HTMLDialogElement>(null)
  const name = useTranslated(label)
  const [isThere, setIsThere] = useState(isWanted)
  // Each opening begins anew, also when the last one is still on its way out.
  const [opening, setOpening] = useState({ isWanted, count: 0 })
  if (isWanted !== opening.isWanted) setOpening({ isWanted, count: opening.count + (isWanted ? 1 : 0) })
  if (isWanted && !isThere) setIsThere(true)

  useLayoutEffect(() => {
    const dialog = layer.current
    if (!isOpen || !dialog) return
    dialog.showModal()
    openLayers.count++
    guardTap()
    return () => {
      openLayers.count--
      dialog.close()
      guardTap()
    }
  }, [isOpen])

  const close = useRef(onClose)
  close.current = onClose
  useEffect(() => (isOpen ? history.cover(() => close.current()) : undefined), [isOpen])
  useVisibleRoom(layer, isOpen)

  useEffect(() => {
    if (isWanted || !isThere) return
    const timer = setTimeout(() => setIsThere(false), wayOut)
    return () => clearTimeout(timer)
  }, [isWanted, isThere])

  if (!isThere) return null
  const dialog = createElement(
    'dialog',
    {
      key: opening.count,
      ref: layer,
      className: `layer layer-${placement}`,
      'aria-label': name,
      // In Safari the whole layer would be a stop after the last one in it.
      tabIndex: -1,
      // React gives the focus back to whatever had it before a change: in Safari also to what is on its way out.
      inert: !isOpen,
      // React also brings what happens to a layer inside this one.
      onCancel: (event: SyntheticEvent) => {
        if (event.target !== event.currentTarget) return
        event.preventDefault()
        onClose()
      },
      // Some browsers close at a second Escape whatever the page says.
      onClose: (event: SyntheticEvent) => event.target === event.currentTarget && isOpen && onClose(),
      onClick: (event: MouseEvent) => {
        event.stopPropagation()
        if (event.target === event.currentTarget) onClose()
      },
    },
    // What bars of the app cover on the page below is not covered here.
    <SafeAreaRoot>
      {children}
      {isOpen && <CoveredSnackBars hasBar={placement === 'free'} />}
    </SafeAreaRoot>,
  )
  return createPortal(dialog, document.body)
}
