import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, type ViewInstance } from 'react-native'
import { useSafeInsets } from '@/ui/layout/SafeArea'
import { ModalLayer } from '@/ui/sheets/ModalLayer'
import { radius, space, useTheme } from '@/ui/theme'

interface AnchoredMenuProps {
  isOpen: boolean
  onClose: () => void
  label: string
  /** The control from which it hangs. */
  anchor: RefObject<ViewInstance | null>
  /** From the top of the control to the top of the menu. */
  drop?: number
  width?: number
  children: ReactNode
}

/** So much of it is always in sight. */
const leastHeight = 160

/** A list that hangs from the control that opened it. */
export function AnchoredMenu({
  isOpen,
  onClose,
  label,
  anchor,
  drop = 44,
  width = 300,
  children,
}: AnchoredMenuProps) {
  const { roles } = useTheme()
  // It lies over the bars as well.
  const screen = useWindowDimensions()
  // Held sideways, a phone may have its own buttons at that edge.
  const { right } = useSafeInsets()
  const [place, setPlace] = useState<{ left: number; top: number }>()

  // biome-ignore lint/correctness/useExhaustiveDependencies: another size of the screen moves the control
  useLayoutEffect(() => {
    if (isOpen) anchor.current?.measureInWindow((left, top) => setPlace({ left, top }))
    else setPlace(undefined)
  }, [isOpen, anchor, screen.width, screen.height])

  // On its way out it stays where it was.
  const last = useRef({ left: 0, top: 0 })
  if (place) last.current = place
  // At the foot of the screen it comes up over its control.
  const top = Math.min(last.current.top + drop, screen.height - space.l - leastHeight)
  return (
    <ModalLayer isOpen={isOpen && place !== undefined} onClose={onClose} label={label} placement="free">
      <ScrollView
        style={[
          styles.menu,
          {
            top,
            left: Math.max(space.s, Math.min(last.current.left, screen.width - right - width - space.s)),
            width: Math.min(width, screen.width - 2 * space.s),
            maxHeight: screen.height - top - space.l,
            backgroundColor: roles.raised,
            borderColor: roles.divider,
          },
        ]}
      >
        {children}
      </ScrollView>
    </ModalLayer>
  )
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    flexGrow: 0,
    borderRadius: radius.m,
    borderWidth: 1,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.15)',
  },
})
