import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Fade } from '@/ui/layout/Fade'
import { radius, useTheme } from '@/ui/theme'
import { Moving } from './Moving'
import { shimmerGlow, shimmerSweep } from './motion'

interface SkeletonProps {
  width?: DimensionValue
  height?: DimensionValue
  aspectRatio?: number
  rounding?: number
  style?: StyleProp<ViewStyle>
}

const glow = [
  [0, { opacity: 1 }],
  [1, { opacity: 0.45 }],
] as const
const sweep = [
  [0, { shiftX: -1 }],
  [1, { shiftX: 1 }],
] as const

/** Holds the place of what is coming, breathing slowly. */
export function ShimmerGlow({
  width = '100%',
  height,
  aspectRatio,
  rounding = radius.s,
  style,
}: SkeletonProps) {
  const { roles } = useTheme()
  return (
    <Moving
      duration={shimmerGlow}
      moments={glow}
      alternates
      style={[{ width, height, aspectRatio, borderRadius: rounding, backgroundColor: roles.skeleton }, style]}
    />
  )
}

/** Holds the place of what is coming, with a light that passes over it. */
export function ShimmerSweep({
  width = '100%',
  height,
  aspectRatio,
  rounding = radius.s,
  style,
}: SkeletonProps) {
  const { roles, isDark } = useTheme()
  const light = isDark ? 'rgba(255, 255, 255, 0.08)' : 'rgba(255, 255, 255, 0.65)'
  return (
    <View
      style={[
        styles.clip,
        { width, height, aspectRatio, borderRadius: rounding, backgroundColor: roles.skeleton },
        style,
      ]}
    >
      <Moving duration={shimmerSweep} easing="linear" moments={sweep} style={StyleSheet.absoluteFill}>
        <Fade direction="right" colors={['transparent', light, 'transparent']} style={styles.fill} />
      </Moving>
    </View>
  )
}

/** Lines of a text that is coming; the last one is shorter, as last lines are. */
export function SkeletonLines({ count = 2, height = 16 }: { count?: number; height?: number }) {
  return (
    <View style={{ gap: height * 0.5 }}>
      {Array.from({ length: count }, (_, index) => (
        <ShimmerGlow key={index} height={height} width={count > 1 && index === count - 1 ? '62%' : '100%'} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  fill: { flex: 1 },
})
