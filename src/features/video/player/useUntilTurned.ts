import { useEffect, useState } from 'react'

/** As long as a phone takes to turn back and put everything in its place again. */
const turning = 1000

/** Whether a film has the screen, until the page around it stands still. */
export function useUntilTurned(hasScreen: boolean): boolean {
  const [hadScreen, setHadScreen] = useState(hasScreen)
  useEffect(() => {
    const timer = setTimeout(() => setHadScreen(hasScreen), hasScreen ? 0 : turning)
    return () => clearTimeout(timer)
  }, [hasScreen])
  return hadScreen || hasScreen
}
