import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { Animated, Easing, Keyboard, KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { useIsTyping } from '@/platform/keyboard/useIsTyping'
import { isListening } from '@/platform/screenReader/isListening'
import { forgetTap, guardTap } from '@/platform/secondTap/guardTap.native'
import { InnerInsets, useSafeInsets } from '@/ui/layout/SafeArea'
import { CoveredSnackBars } from '@/ui/overlays/SnackBarScope'
import { useTranslated } from '@/ui/text/translation/useTranslated'
import { space, useTheme } from '@/ui/theme'
import { useIsCovered } from './LayerRoom'
import { LayerWindow } from './LayerWindow'
import { LayerMotionContext } from './layerMotion'
import type { ModalLayerProps } from './ModalLayerProps'
import { useListenersPlace } from './useListenersPlace.native'

const wayIn = { duration: 300, easing: Easing.out(Easing.cubic) }
const wayOut = { duration: 200, easing: Easing.in(Easing.quad) }

/** The one layer over everything. */
export function ModalLayer({ isOpen: isWanted, onClose, ...layer }: ModalLayerProps) {
  const isCovered = useIsCovered(isWanted)
  const isOpen = isWanted && !isCovered
  const [isThere, setIsThere] = useState(isOpen)
  // Each opening begins anew, also when the last one is still on its way out.
  const [opening, setOpening] = useState({ isOpen, count: 0 })
  if (isOpen !== opening.isOpen) setOpening({ isOpen, count: opening.count + (isOpen ? 1 : 0) })
  if (isOpen && !isThere) setIsThere(true)
  // A page that is covered may rest at once, and could not take its layer away later.
  if (isCovered && isThere) setIsThere(false)

  useListenersPlace(isWanted, isCovered)
  useLayoutEffect(() => {
    if (!isOpen) return
    guardTap()
    return guardTap
  }, [isOpen])

  useEffect(() => {
    if (isOpen || !isThere) return
    Keyboard.dismiss()
    const timer = setTimeout(() => setIsThere(false), wayOut.duration)
    return () => clearTimeout(timer)
  }, [isOpen, isThere])

  if (!isThere) return null
  const close = () => isOpen && onClose()
  const goBack = () => {
    forgetTap()
    close()
  }
  return (
    <LayerWindow onClose={goBack}>
      <Layer key={opening.count} isOpen={isOpen} onClose={close} {...layer} />
    </LayerWindow>
  )
}

/** Moves in and out, and makes room for the keyboard. */
function Layer({ isOpen, onClose, label, placement, children }: ModalLayerProps) {
  const { roles } = useTheme()
  const closing = useTranslated('Cerrar')
  const insets = useSafeInsets()
  /** From 0, in its place, to 1, out of sight. */
  const away = useRef(new Animated.Value(1)).current
  const [height, setHeight] = useState<number>()
  const isTyping = useIsTyping()
  const isLaidOut = height !== undefined

  // Whatever was being written below is not what the reader writes now.
  useEffect(() => Keyboard.dismiss(), [])

  useEffect(() => {
    if (!isLaidOut) return
    const { duration, easing } = isOpen ? wayIn : wayOut
    const movement = Animated.timing(away, {
      toValue: isOpen ? 0 : 1,
      duration: prefersCalm() ? 0 : duration,
      easing,
      useNativeDriver: true,
    })
    movement.start()
    return () => movement.stop()
  }, [away, isOpen, isLaidOut])

  const seen = away.interpolate({ inputRange: [0, 1], outputRange: [1, 0], extrapolate: 'clamp' })
  const [shift, scale] = [(height ?? 0) * (placement === 'bottom' ? 1 : 0), placement === 'center' ? 0.04 : 0]
  const moves = {
    opacity: placement !== 'bottom' ? seen : isLaidOut ? 1 : 0,
    transform: [
      { translateY: away.interpolate({ inputRange: [0, 1], outputRange: [0, shift] }) },
      { scale: away.interpolate({ inputRange: [0, 1], outputRange: [1, 1 - scale] }) },
    ],
  }
  return (
    <View
      accessibilityViewIsModal
      aria-hidden={!isOpen}
      onAccessibilityEscape={onClose}
      // A touch inside is none for what lies around the layer in the code.
      onStartShouldSetResponder={() => true}
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={styles.fill}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { opacity: seen },
          placement !== 'free' && { backgroundColor: roles.scrim },
        ]}
      >
        {/* Readers who listen would meet it before anything else; they leave by buttons after it. */}
        <Pressable accessible={false} style={styles.fill} onPress={onClose} testID="beside" />
      </Animated.View>
      <KeyboardAvoidingView
        behavior={placement === 'free' ? undefined : 'padding'}
        pointerEvents="box-none"
        style={[styles.fill, styles[placement], placement !== 'free' && { paddingTop: insets.top + space.s }]}
      >
        <Animated.View
          accessibilityLabel={useTranslated(label)}
          pointerEvents="box-none"
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          style={[placement === 'free' ? StyleSheet.absoluteFill : styles.content, moves]}
        >
          <LayerMotionContext value={{ away, height: height ?? 0 }}>
            {/* The keyboard covers the phone's own edge. */}
            <InnerInsets covered={isTyping ? { bottom: 0 } : {}}>{children}</InnerInsets>
          </LayerMotionContext>
          {placement === 'free' && isListening() && (
            <Pressable role="button" accessibilityLabel={closing} onPress={onClose} style={styles.closing} />
          )}
        </Animated.View>
      </KeyboardAvoidingView>
      {isOpen && <CoveredSnackBars hasBar={placement === 'free'} />}
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bottom: { justifyContent: 'flex-end' },
  center: { justifyContent: 'center', paddingHorizontal: space.xl },
  free: {},
  // Heard, not seen: menus have no button of their own to leave them.
  closing: { position: 'absolute', bottom: 0, right: 0, width: 1, height: 1 },
  // Gives way to the keyboard.
  content: { width: '100%', flexShrink: 1, alignItems: 'center' },
})
