import { translatorAt } from '@/core/translation/askTranslator'
import { FirstTexts } from '@/core/translation/FirstTexts'
import { TranslationProvider } from '@/core/translation/TranslationProvider'
import { TranslationService } from '@/core/translation/TranslationService'
import { openKeptText } from '@/platform/keptText/openKeptText'
import type { CoreServices } from './CoreServices'

/** For readers of other languages than Spanish. */
export function openTranslation({ config, environment, preferences }: CoreServices): TranslationProvider {
  const service = new TranslationService(
    translatorAt(environment.get('API_TRANSLATION') ?? ''),
    new FirstTexts(openKeptText('translations')),
  )
  return new TranslationProvider(service, () => config.getFlag('content_translation_enabled'), preferences)
}
