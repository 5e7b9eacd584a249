import { type ReactNode, useEffect, useState } from 'react'
import { crossFade } from './pageColors'
import type { Theme } from './theme'

/** The theme that the screen has by now, and what lies over it while it changes. */
export function useShownTheme(theme: Theme): readonly [Theme, ReactNode?] {
  const [shown, setShown] = useState(theme)
  useEffect(() => {
    if (theme !== shown) crossFade(() => setShown(theme))
  }, [theme, shown])
  return [shown]
}
