import { audioPolicyDefaults } from '@/core/config/audioPolicyDefaults'
import { isJsonObject, lenientBoolean, parseJsonLeniently, trimmedText } from '@/core/text/json'
import { parseTextList } from '@/core/text/textList'

type Defaults = ReturnType<typeof audioPolicyDefaults>

/** Which articles may be heard, as the newsroom publishes it. */
export type AudioPolicyRules = {
  readonly [Key in keyof Defaults]: Defaults[Key] extends boolean ? boolean : readonly string[]
}

/** What can't be read holds the built-in rules; a single list that is no list is an empty one. */
export function parseAudioPolicyRules(text: string, siteDomain: string): AudioPolicyRules {
  const defaults = audioPolicyDefaults(siteDomain)
  const published = parseJsonLeniently(text)
  if (!isJsonObject(published)) return defaults
  return Object.fromEntries(
    Object.entries(defaults).map(([key, fallback]) => {
      const value = published[key]
      if (typeof fallback === 'boolean') return [key, lenientBoolean(value, fallback)]
      return [key, value === undefined ? fallback : parsePolicyList(value)]
    }),
  ) as AudioPolicyRules
}

function parsePolicyList(value: unknown): string[] {
  if (typeof value === 'string') return parseTextList(value)
  return Array.isArray(value) ? value.map(trimmedText).filter(Boolean) : []
}
