import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect } from 'react'
import { speakIn } from '@/platform/screenReader/speakIn'
import { TranslationScope } from '@/ui/text/translation/TranslationScope'
import { useServices } from './services/ServicesScope'

/** All texts below are in the reader's language. What translates them comes for those who have chosen another one. */
export const ReaderLanguage = observer(function ReaderLanguage({ children }: { children: ReactNode }) {
  const { connection, translation, preferences } = useServices()
  useEffect(() => {
    const load = (): unknown => translation.load().catch(() => connection.whenBack(load))
    if (preferences.getBool('translation_enabled')) load()
  }, [connection, translation, preferences])
  const language = translation.value?.isEnabled ? translation.value.target : 'es-CO'
  useEffect(() => speakIn(language), [language])
  return <TranslationScope value={translation.value}>{children}</TranslationScope>
})
