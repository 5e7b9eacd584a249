import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import type { Theme } from './theme'

/** Of 200 milliseconds in all. */
const half = 100

/** Phones can't fade from one look of the screen to the other: it goes by way of the new one's ground. */
export function useShownTheme(theme: Theme): readonly [Theme, ReactNode?] {
  const [shown, setShown] = useState(theme)
  const cover = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const isShown = theme === shown
    const duration = prefersCalm() ? 0 : half
    const movement = Animated.timing(cover, {
      toValue: isShown ? 0 : 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    })
    movement.start(({ finished }) => finished && setShown(theme))
    return () => movement.stop()
  }, [theme, shown, cover])
  const backgroundColor = theme.roles.background
  return [
    shown,
    <Animated.View
      key="cover"
      aria-hidden
      style={[StyleSheet.absoluteFill, { backgroundColor, opacity: cover, pointerEvents: 'none' }]}
    />,
  ]
}
