import { makeAutoObservable, runInAction } from 'mobx'
import { systemIsDark } from './systemScheme'
import { darkTheme, lightTheme, type Theme } from './theme'

export type ThemeMode = 'system' | 'light' | 'dark'

interface ThemePreferences {
  ensureInitialized(): Promise<unknown>
  readThemeMode(): string | undefined
  saveThemeMode(mode: ThemeMode): Promise<unknown>
}

/** Tells the analytics services about a change of theme. */
interface ThemeObserver {
  themeChanged(isDark: boolean): void
}

/** The reader's choice between light, dark and "as the phone". */
export class ThemeProvider {
  mode: ThemeMode = 'system'
  private wasChosen = false

  constructor(
    private readonly preferences: ThemePreferences,
    private readonly observer: ThemeObserver,
    private isSystemDark = systemIsDark(),
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false })
  }

  get isDark() {
    return this.mode === 'system' ? this.isSystemDark : this.mode === 'dark'
  }

  get theme(): Theme {
    return this.isDark ? darkTheme : lightTheme
  }

  setSystemIsDark(isDark: boolean) {
    this.isSystemDark = isDark
  }

  /** A reader who was quicker than the store keeps the newer choice. */
  async loadThemeMode() {
    await this.preferences.ensureInitialized()
    if (this.wasChosen) {
      void this.preferences.saveThemeMode(this.mode)
      return
    }
    const stored = this.preferences.readThemeMode()
    runInAction(() => {
      this.mode = stored === 'dark' || stored === 'light' ? stored : 'system'
    })
  }

  /** After a toggle the mode is light or dark, never "as the phone" again. */
  toggle() {
    this.mode = this.isDark ? 'light' : 'dark'
    this.wasChosen = true
    void this.preferences.saveThemeMode(this.mode)
    this.observer.themeChanged(this.mode === 'dark')
  }
}
