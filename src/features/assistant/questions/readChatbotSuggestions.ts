import type { RemoteConfigService } from '@/core/config/RemoteConfigService'
import { parseTextList } from '@/core/text/textList'

/** Questions to begin with, as the newsroom publishes them: a list, or a text with commas. */
export function readChatbotSuggestions(
  config: Pick<RemoteConfigService, 'getString' | 'getStringList'>,
): readonly string[] {
  const text = config
    .getString('chatbot_suggestions')
    .trim()
    .replace(/^"(.*)"$/s, '$1')
  const suggestions = parseTextList(text)
  // An empty list is the newsroom's wish.
  return suggestions.length > 0 || text.startsWith('[')
    ? suggestions
    : config.getStringList('chatbot_suggestions')
}
