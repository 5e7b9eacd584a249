import { type ReactNode, useContext, useMemo } from 'react'
import { KeptScreenSize, useScreen } from '@/ui/theme'

/** What remains beside a bar is the whole screen for the page. */
export function Beside({ bar, children }: { bar: number; children: ReactNode }) {
  const whole = useContext(KeptScreenSize)
  const { width, height } = useScreen()
  const room = useMemo(() => ({ width: width - bar, height }), [width, height, bar])
  return <KeptScreenSize value={bar > 0 ? room : whole}>{children}</KeptScreenSize>
}
