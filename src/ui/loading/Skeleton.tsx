import { type DimensionValue, View } from 'react-native'
import { radius, useTheme } from '@/ui/theme'
import { Moving } from './Moving'

interface SkeletonProps {
  width?: DimensionValue
  height?: DimensionValue
  aspectRatio?: number
  rounding?: number
}

/** One way, in milliseconds. */
export const shimmerGlow = 2200

const glow = [
  [0, { opacity: 1 }],
  [1, { opacity: 0.45 }],
] as const

/** Holds the place of what is coming, breathing slowly. */
export function ShimmerGlow({ width = '100%', height, aspectRatio, rounding = radius.s }: SkeletonProps) {
  const { roles } = useTheme()
  return (
    <Moving
      duration={shimmerGlow}
      moments={glow}
      alternates
      style={{ width, height, aspectRatio, borderRadius: rounding, backgroundColor: roles.skeleton }}
    />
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
