import type { ReactNode } from 'react'
import type { Late } from '@/core/async/Late'
import type { Environment } from '@/core/config/environment'
import type { SharedPreferencesService } from '@/core/storage/SharedPreferencesService'
import type { TranslationProvider } from '@/core/translation/TranslationProvider'
import { serviceScope } from '@/ui/serviceScope'
import type { ThemeProvider } from '@/ui/theme'
import type { Account } from './Account'
import type { DeveloperOptionsStore } from './profile/DeveloperOptionsStore'
import type { ProfileMenuProvider } from './profile/ProfileMenuProvider'

/** The account itself, and what its screens need of the rest of the app. */
export interface AccountServices extends Account {
  environment: Pick<Environment, 'get'>
  preferences: Pick<SharedPreferencesService, 'getText'>
  theme: Pick<ThemeProvider, 'isDark' | 'toggle'>
  menu: ProfileMenuProvider
  developerOptions: DeveloperOptionsStore
  /** "1.0.0", as the device knows it. */
  version: string
  /** The sheet for the size of the letters in articles. */
  renderTextSize: (isOpen: boolean, onClose: () => void) => ReactNode
  /** Comes with the first reader who wants another language. */
  translation: Pick<Late<TranslationProvider>, 'load'>
  /** Opens a page of the newspaper's site inside the app; `extra` says where "back" leads from it. */
  openWebPage: (address: string, extra?: Readonly<Record<string, unknown>>) => void
}

export const [AccountScope, useAccount] = serviceScope<AccountServices>('Account')
