import { expect, it, vi } from 'vitest'
import { ThemeProvider } from './ThemeProvider'

function provider({ stored, systemIsDark = false }: { stored?: string; systemIsDark?: boolean } = {}) {
  const preferences = {
    ensureInitialized: async () => {},
    readThemeMode: () => stored,
    saveThemeMode: vi.fn(async () => {}),
  }
  const observer = { themeChanged: vi.fn() }
  return { preferences, observer, theme: new ThemeProvider(preferences, observer, systemIsDark) }
}

it.each([
  ['dark', 'dark'],
  ['light', 'light'],
  ['DARK', 'system'],
  ['', 'system'],
  [undefined, 'system'],
])('reads the stored mode %j as %s', async (stored, mode) => {
  const { theme } = provider({ stored })
  await theme.loadThemeMode()
  expect(theme.mode).toBe(mode)
})

it('turns light on a dark phone with the first toggle, and stores and tells it', () => {
  const { theme, preferences, observer } = provider({ systemIsDark: true })
  expect(theme.isDark).toBe(true)
  theme.toggle()
  expect(theme.mode).toBe('light')
  expect(preferences.saveThemeMode).toHaveBeenCalledWith('light')
  expect(observer.themeChanged).toHaveBeenCalledWith(false)
})

it('keeps a choice that was made before the stored one was read', async () => {
  const { theme, preferences } = provider({ stored: 'light' })
  theme.toggle()
  await theme.loadThemeMode()
  expect(theme.mode).toBe('dark')
  expect(preferences.saveThemeMode).toHaveBeenLastCalledWith('dark')
})
