import { useEffect, useRef, useState } from 'react'
import {
  type GestureResponderEvent,
  type PointerEvent,
  StyleSheet,
  View,
  type ViewInstance,
  type ViewStyle,
} from 'react-native'
import { Icon } from '@/ui/icons/Icon'
import { AnchoredMenu } from '@/ui/menus/AnchoredMenu'
import { MenuEntry } from '@/ui/menus/MenuEntry'
import { useTranslated, useTranslatedLabel } from '@/ui/text/translation/useTranslated'
import { useTheme } from '@/ui/theme'

interface CarryHandleProps {
  /** Of the row that it moves. */
  name: string
  isFirst: boolean
  isLast: boolean
  onTake: (pageY: number) => void
  onCarry: (pageY: number) => void
  onLetGo: () => void
  /** One place up or down, without dragging. */
  onStep: (step: -1 | 1) => void
}

/** A finger that shakes still taps. */
const slack = 6

/** Carries a row along under a finger or a mouse. Whoever only presses it chooses from a menu, and keys know the way too. */
export function CarryHandle(props: CarryHandleProps) {
  const { name, isFirst, isLast, onTake, onCarry, onLetGo, onStep } = props
  const { roles } = useTheme()
  const handle = useRef<ViewInstance>(null)
  const keepsFocus = useRef(false)
  /** Where it was taken, until it has moved away from there. */
  const takenAt = useRef<number>(undefined)
  const [isOpen, setOpen] = useState(false)

  // A browser forgets the focus of what is put into another place.
  useEffect(() => {
    if (!keepsFocus.current) return
    keepsFocus.current = false
    handle.current?.focus()
  })

  const step = (by: -1 | 1) => {
    if (by < 0 ? isFirst : isLast) return
    keepsFocus.current = true
    onStep(by)
  }
  const choose = (by: -1 | 1) => () => {
    setOpen(false)
    step(by)
  }
  return (
    <>
      <View
        ref={handle}
        accessible
        role="button"
        tabIndex={0}
        aria-label={useTranslatedLabel(`Cambiar de lugar: ${name}`)}
        accessibilityHint={useTranslated('Arrastra, o toca para subir o bajar')}
        accessibilityActions={[
          { name: 'up', label: useTranslated('Subir') },
          { name: 'down', label: useTranslated('Bajar') },
        ]}
        onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'up' ? -1 : 1)}
        onKeyDown={(event) => {
          const by = event.nativeEvent.key === 'ArrowUp' ? -1 : event.nativeEvent.key === 'ArrowDown' ? 1 : 0
          if (by === 0) return
          event.preventDefault()
          step(by)
        }}
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={({ nativeEvent }) => {
          takenAt.current = nativeEvent.pageY
          onTake(nativeEvent.pageY)
          // Android's own scrolling must leave this finger alone.
          return true
        }}
        onResponderMove={({ nativeEvent: { pageY } }) => {
          if (takenAt.current !== undefined && Math.abs(pageY - takenAt.current) <= slack) return
          takenAt.current = undefined
          onCarry(pageY)
        }}
        onResponderRelease={(event) => {
          onLetGo()
          if (takenAt.current === undefined) return
          // A browser would go on to click on what has just opened.
          event.preventDefault()
          setOpen(true)
        }}
        onResponderTerminate={onLetGo}
        // Keys and screen readers press without a finger.
        onClick={({ nativeEvent }: GestureResponderEvent | PointerEvent) => {
          if (!('detail' in nativeEvent && nativeEvent.detail)) setOpen(true)
        }}
        style={[styles.handle, browserStyle]}
      >
        <Icon name="menu" size={20} color={roles.text} />
      </View>
      <AnchoredMenu
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        label="Cambiar de lugar"
        anchor={handle}
        width={180}
      >
        <View role="menu">
          <MenuEntry label="Subir" icon="chevronUp" disabled={isFirst} onPress={choose(-1)} />
          <MenuEntry label="Bajar" icon="chevronDown" disabled={isLast} onPress={choose(1)} />
        </View>
      </AnchoredMenu>
    </>
  )
}

/** What a browser would do with the same movement. */
const browserStyle = { touchAction: 'none', userSelect: 'none', cursor: 'grab' } as unknown as ViewStyle

const styles = StyleSheet.create({
  handle: { width: 44, minHeight: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
})
