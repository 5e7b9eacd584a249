interface Locale {
  language: string
  script?: string
  country?: string
}

/** The paper speaks to Colombia, whatever language the device is set to. */
export const appLocale: Locale = { language: 'es', country: 'CO' }

const tagOf = ({ language, script, country }: Locale) => [language, script, country].filter(Boolean).join('-')

/** Reads a locale as it is stored: "es_CO", "zh_Hant", "zh_Hant_TW". */
export function parseLocale(text: string): Locale {
  const parts = text.split('_')
  const [language = '', second = '', third] = parts
  if (parts.length === 3) return { language, script: second, country: third }
  if (parts.length !== 2) return { language }
  return second.length === 4 ? { language, script: second } : { language, country: second }
}

export function isSupportedLocale(locale: Locale): boolean {
  return tagOf(locale) === tagOf(appLocale)
}

/** The locale of the texts: the stored one as long as the app speaks it. */
export function localeOfTexts(stored: string | undefined): Locale {
  const locale = parseLocale(stored ?? '')
  return isSupportedLocale(locale) ? locale : appLocale
}

/** Where the texts of a locale lie that are not written in the screens themselves. */
export function translationsPath(locale: Locale): string {
  return `assets/translations/${tagOf(locale)}.json`
}
