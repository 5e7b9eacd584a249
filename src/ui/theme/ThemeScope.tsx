import { observer } from 'mobx-react-lite'
import { createContext, type ReactNode, useContext, useEffect, useLayoutEffect } from 'react'
import { paintPage } from './pageColors'
import { chooseScheme, followSystemScheme } from './systemScheme'
import type { ThemeProvider } from './ThemeProvider'
import { lightTheme, type Theme } from './theme'
import { useShownTheme } from './useShownTheme'

const ThemeContext = createContext<Theme>(lightTheme)

export const ThemeScope = observer(function ThemeScope({
  provider,
  children,
}: {
  provider: ThemeProvider
  children: ReactNode
}) {
  const { theme, mode } = provider
  const [shown, cover] = useShownTheme(theme)

  useEffect(() => chooseScheme(mode), [mode])
  useEffect(() => followSystemScheme(provider.setSystemIsDark), [provider])
  useLayoutEffect(() => paintPage(shown), [shown])

  return (
    <ThemeContext.Provider value={shown}>
      {children}
      {cover}
    </ThemeContext.Provider>
  )
})

/** A part of the screen that keeps one theme: such as a dark player. */
export const FixedTheme = ThemeContext.Provider

/** The theme in force: `roles` for what a colour is for, `colors` for the paper's own palette. */
export function useTheme(): Theme {
  return useContext(ThemeContext)
}
