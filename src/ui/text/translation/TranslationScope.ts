import { createContext, useContext } from 'react'
import type { TranslationProvider } from '@/core/translation/TranslationProvider'

const TranslationContext = createContext<TranslationProvider | undefined>(undefined)

/** Hands the reader's language down to all texts. Without it they stay in Spanish. */
export const TranslationScope = TranslationContext.Provider

export function useTranslation(): TranslationProvider | undefined {
  return useContext(TranslationContext)
}
