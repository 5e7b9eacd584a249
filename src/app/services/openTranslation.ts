import { translatorAt } from '@/core/translation/askTranslator'
import { TranslationProvider } from '@/core/translation/TranslationProvider'
import { TranslationService } from '@/core/translation/TranslationService'
import type { CoreServices } from './CoreServices'

/** For readers of other languages than Spanish. */
export function openTranslation({ config, environment, preferences }: CoreServices): TranslationProvider {
  const service = new TranslationService(translatorAt(environment.get('API_TRANSLATION') ?? ''))
  return new TranslationProvider(service, () => config.getFlag('content_translation_enabled'), preferences)
}
