import { useTranslations } from '@/ui/text/translation/useTranslated'
import { spokenTime, timeWords } from '../player/clockTime'

/** "3 minutos 7 segundos" in the reader's language. No translator is asked for the figures: they change every second. */
export function useSpokenTime(): (time: number) => string {
  const words = useTranslations(timeWords) ?? timeWords
  return (time) => spokenTime(time, words)
}
