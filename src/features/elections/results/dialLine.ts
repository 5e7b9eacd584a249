export interface DialProps {
  /** From 0 to 1. */
  share: number
  size: number
  /** Of its line. */
  width: number
  color: string
  track: string
}

export function dialLine(size: number, width: number) {
  const radius = (size - width) / 2
  return { radius, length: 2 * Math.PI * radius }
}
