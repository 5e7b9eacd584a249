import { useEffect, useRef } from 'react'
import { StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native'
import { Icon } from '@/ui/icons/Icon'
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

export function CarryHandle(props: CarryHandleProps) {
  const { name, isFirst, isLast, onTake, onCarry, onLetGo, onStep } = props
  const { roles } = useTheme()
  const handle = useRef<ViewInstance>(null)
  const keepsFocus = useRef(false)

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
  return (
    <View
      ref={handle}
      accessible
      role="button"
      tabIndex={0}
      aria-label={useTranslatedLabel(`Cambiar de lugar: ${name}`)}
      accessibilityHint={useTranslated('Arrastra, o usa las flechas')}
      accessibilityActions={[
        { name: 'up', label: 'Subir' },
        { name: 'down', label: 'Bajar' },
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
        onTake(nativeEvent.pageY)
        // Android's own scrolling must leave this finger alone.
        return true
      }}
      onResponderMove={({ nativeEvent }) => onCarry(nativeEvent.pageY)}
      onResponderRelease={onLetGo}
      onResponderTerminate={onLetGo}
      style={[styles.handle, browserStyle]}
    >
      <Icon name="grip" size={20} color={roles.textTertiary} />
    </View>
  )
}

/** What a browser would do with the same movement. */
const browserStyle = { touchAction: 'none', userSelect: 'none', cursor: 'grab' } as unknown as ViewStyle

const styles = StyleSheet.create({
  handle: { width: 44, minHeight: 44, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
})
