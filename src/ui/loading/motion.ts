/** When each moving sign of the app moves. Times in milliseconds; every bar starts a little after the one before. */
export interface BarTiming {
  duration: number
  delay: number
}

const bars = (count: number, step: number): readonly BarTiming[] =>
  Array.from({ length: count }, (_, index) => ({ duration: 300 + step * index, delay: 100 * index }))

export const voiceLevelBars = bars(5, 100)
export const audioLevelBars = bars(20, 50)
/** A bar swings between these shares of its height. */
export const barRange = { low: 0.3, high: 1 }

/** Each dot has its own part of one cycle. */
export const typingDots = {
  duration: 1500,
  parts: [
    [0, 0.7],
    [0.2, 0.9],
    [0.4, 1],
  ],
} as const

/** There and back. */
export const shimmerGlow = 2200
/** Across, and again from the start. */
export const shimmerSweep = 2600
