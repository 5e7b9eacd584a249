import { useMemo } from 'react'
import { Animated, StyleSheet, useAnimatedValue } from 'react-native'
import type { CollapsingPageProps } from './CollapsingPageProps'

/** A page whose head gives way to what is read, down to a strip that stays. */
export function CollapsingPage({ head, height, strip, style, children }: CollapsingPageProps) {
  const scrolled = useAnimatedValue(0)
  const follow = useMemo(
    () => Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], { useNativeDriver: true }),
    [scrolled],
  )
  const way = height - strip
  // From there on it moves along with the page, and so stands still.
  const translateY = scrolled.interpolate({
    inputRange: [way, way + 1],
    outputRange: [0, 1],
    extrapolateLeft: 'clamp',
  })
  return (
    <Animated.ScrollView contentContainerStyle={style} onScroll={follow} scrollEventThrottle={1}>
      <Animated.View style={[styles.head, { height, transform: [{ translateY }] }]}>{head}</Animated.View>
      {children}
    </Animated.ScrollView>
  )
}

const styles = StyleSheet.create({ head: { zIndex: 1 } })
