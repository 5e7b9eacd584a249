import type { RemoteConfigService } from '@/core/config/RemoteConfigService'

const examples = [
  '¿Cuáles son las noticias más importantes de hoy?',
  '¿Cómo amaneció el dólar?',
  '¿Cuánta agua hay en los embalses?',
  '¿Qué planes hay para este fin de semana?',
]

/** Questions to begin with, as the newsroom publishes them: a list, or a text with commas. */
export function readChatbotSuggestions(config: Pick<RemoteConfigService, 'getString'>): readonly string[] {
  const text = config
    .getString('chatbot_suggestions')
    .trim()
    .replace(/^"(.*)"$/s, '$1')
  if (text === '') return examples
  try {
    const list: unknown = JSON.parse(text)
    if (Array.isArray(list)) return list.map(String)
  } catch {
    // Then it has commas.
  }
  const pieces = text
    .split(',')
    .map((piece) => piece.trim())
    .filter(Boolean)
  return pieces.length > 0 ? pieces : examples
}
